/*
 * The shop section for chests that are opened with keys. The game day gives each size its theme,
 * each size becomes a card, and pressing one opens the KeyChestDialog for that size. The shelf and
 * its cards read the same player record from the store, so prices and marks change as soon as that
 * record does.
 */
import { useState } from "react";
import { useGame } from "@/client/game";
import {
  KEY_CHEST_COST,
  KEY_CHEST_SIZES,
  KEY_CHEST_THEME_INFO,
  keyChestsForDay,
  type KeyChestSize,
  type KeyChestTheme,
} from "@/rules";
import { CountBadge } from "@/ui/CountBadge";
import { Tag } from "@/ui/Tag";
import { formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { Grid } from "../store/Grid";
import { artSize, isSmall, ShelfCard } from "../store/ShelfCard";
import { StoreSection } from "../store/StoreSection";
import { storeStyles } from "../store/storeStyles";
import { useGameDay } from "../useGameDay";
import { KEY_CHEST_LOOKS, KeyChestArt } from "./KeyChestArt";
import { KeyChestDialog } from "./KeyChestDialog";
import { keyChestOffer } from "./keyChestOffer";

/** The chests that Quest Keys open, of other themes each day. */
export function KeyChestShelf() {
  const me = useGame((game) => game.me);
  const { today } = useGameDay();
  // Holds the size alone. The theme is looked up on each render, so an open dialog follows the
  // themes of the current day.
  const [open, setOpen] = useState<KeyChestSize | null>(null);
  // Nothing is drawn without a player or while key chests are closed to them. It comes after the
  // hooks, whose order must not change.
  if (!me?.keyChestsOpen) return null;
  const themes = keyChestsForDay(today);
  // A player who never held a key may have no entry for it, which counts as 0.
  const keys = formatNumber(me.items.eventKey ?? 0);
  return (
    <StoreSection title="Key chests" color="purple">
      <T bold center size={13} style={storeStyles.note}>
        {`🔑 ${keys} Quest Keys · quest stars give 3, 7 and 11 · new chests every day`}
      </T>
      <Grid>
        {(width) =>
          KEY_CHEST_SIZES.map((size) => (
            <KeyChestCard
              key={size}
              size={size}
              theme={themes[size]}
              width={width}
              onPress={() => setOpen(size)}
            />
          ))
        }
      </Grid>
      {open && <KeyChestDialog size={open} theme={themes[open]} onClose={() => setOpen(null)} />}
    </StoreSection>
  );
}

type CardProps = { size: KeyChestSize; theme: KeyChestTheme; width: number; onPress: () => void };

/**
 * One card of the shelf. It reads the player itself, and the offer is worked out by the same
 * function as in the dialog, so the two agree on what is free, boosted or affordable.
 */
function KeyChestCard({ size, theme, width, onPress }: CardProps) {
  const me = useGame((game) => game.me);
  if (!me) return null;
  const { free, boost, affordable } = keyChestOffer(size, me);
  const small = isSmall(width);
  // A free chest shows the count badge and a boosted one "+50%". They never compete, since
  // keyChestOffer gives no boost to a free opening. A card the player cannot afford is dimmed but
  // can still be pressed to see the contents.
  return (
    <ShelfCard
      width={width}
      paint={KEY_CHEST_LOOKS[theme]}
      title={KEY_CHEST_THEME_INFO[theme].short}
      titleSize={small ? 11 : 13}
      tag={size.toUpperCase()}
      mark={
        free ? (
          <CountBadge inline count={1} style={{ borderColor: colors.white }} />
        ) : (
          boost && <Tag text="+50%" color="#2fbf3a" style={{ borderColor: colors.white }} />
        )
      }
      opacity={affordable ? 1 : 0.7}
      testID={`key-chest:${size}`}
      foot={
        <T display light size={small ? 15 : 18}>
          {free ? "FREE" : `${KEY_CHEST_COST[size]} 🔑`}
        </T>
      }
      onPress={onPress}
    >
      <KeyChestArt theme={theme} size={size} px={artSize(width)} />
    </ShelfCard>
  );
}
