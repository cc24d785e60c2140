/*
 * Lays out the hero part of the shop: a row of hero chests with the hero offers beside them, the
 * player's coins, then a grid of sticker cards for each rarity on sale. Pressing a card puts its
 * hero into the one piece of state held here, and that opens a single dialog shared by the whole
 * shelf. The cards and the dialog read the player for themselves, so only the hero's key is handed
 * down.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import {
  BUNDLES,
  HERO_COINS,
  HERO_RARITIES,
  HEROES,
  RARITY_INFO,
  type HeroKey,
  type HeroRarity,
} from "@/rules";
import { ItemMedal } from "@/ui/popups/medals";
import { formatCompact } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { ChestRow } from "../chests/ChestRow";
import { Grid } from "../store/Grid";
import { StoreSection } from "../store/StoreSection";
import { storeStyles } from "../store/storeStyles";
import { HeroStickerCard } from "./HeroStickerCard";
import { HeroStickerDialog } from "./HeroStickerDialog";
import { OfferChestCard } from "./OfferChestCard";
import { coinNote } from "./stickerOffer";

/**
 * Keeps the order in which HEROES lists its keys, which is also the order of the cards in a grid.
 */
const heroesOf = (rarity: HeroRarity) =>
  (Object.keys(HEROES) as HeroKey[]).filter((hero) => HEROES[hero].rarity === rarity);

/** Hero chests, and the stickers that hero coins buy. */
export function HeroShelf() {
  // Null means that no dialog is mounted. Closing sets it back to null, so the dialog's own state
  // starts afresh next time.
  const [open, setOpen] = useState<HeroKey | null>(null);
  // A rarity is kept only if it has both a coin and at least one hero. The non-null marks on
  // HERO_COINS further down rest on this filter, and without it a rarity with no heroes would show
  // an empty section.
  const rarities = HERO_RARITIES.filter((rarity) => HERO_COINS[rarity] && heroesOf(rarity).length);
  return (
    <>
      <StoreSection title="Hero chests" color="yellow">
        <ChestRow
          row="hero"
          extra={(width) =>
            BUNDLES.filter(({ shelf }) => shelf === "hero").map((pack) => (
              <OfferChestCard key={pack.id} pack={pack} width={width} />
            ))
          }
        />
        <T center size={13} style={storeStyles.note}>
          Free once a day · Golden for sparkles, as often as you like · Royal always holds exactly
          what it shows
        </T>
      </StoreSection>
      <StoreSection title="Your hero coins" color="purple">
        <View style={s.coins}>
          {rarities.map((rarity) => (
            <Coins key={rarity} coin={HERO_COINS[rarity]!} />
          ))}
        </View>
        <T center size={13} style={storeStyles.note}>
          Every next buy of the same hero costs more and gives far more stickers. Prices start over
          at the daily reset.
        </T>
      </StoreSection>
      {rarities.map((rarity) => (
        <StoreSection key={rarity} title={`${RARITY_INFO[rarity].name} heroes`}>
          <Grid>
            {(width) =>
              heroesOf(rarity).map((hero) => (
                <HeroStickerCard
                  key={hero}
                  hero={hero}
                  width={width}
                  onPress={() => setOpen(hero)}
                />
              ))
            }
          </Grid>
          <View style={s.note}>
            <ItemMedal item={HERO_COINS[rarity]!} size={34} label="" />
            <T size={13} style={s.source}>
              {coinNote(rarity)}
            </T>
          </View>
        </StoreSection>
      ))}
      {open && <HeroStickerDialog hero={open} onClose={() => setOpen(null)} />}
    </>
  );
}

/**
 * Subscribes to one coin's count by itself, so the shelf need not read the player.
 */
function Coins({ coin }: { coin: string }) {
  // Reads 0 both before a player is there and for a coin that was never held.
  const held = useGame(({ me }) => me?.items[coin] ?? 0);
  return (
    <View style={s.coin}>
      <ItemMedal item={coin} size={46} />
      <T display light size={14} numberOfLines={1}>
        {formatCompact(held)}
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  coins: { alignSelf: "stretch", flexDirection: "row", justifyContent: "space-evenly" },
  coin: { alignItems: "center", gap: 6 },
  note: { flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 8 },
  source: { flexShrink: 1, color: "#aab4cc" },
});
