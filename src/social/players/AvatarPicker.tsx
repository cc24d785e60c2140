/*
 * Lets the player try on faces before wearing one. The grid shows what wearableAvatars returns,
 * and a tap changes only the local choice, which the sheet then shows large with its name and
 * rarity. Nothing is saved until the footer's button sends the choice through updateProfile. While
 * the choice equals the worn face from the store, that button is disabled.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useTables } from "@/client/live";
import { AVATARS, ownRow } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { Pressy } from "@/ui/motion/anim";
import { Avatar, RarityTag } from "@/ui/pictures/Avatar";
import { avatarRarity, RARITY } from "@/ui/pictures/avatarFrame";
import { Disc } from "@/ui/pictures/Disc";
import { useScaled } from "@/ui/scale";
import { Mark } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, radius, space } from "@/ui/theme";
import { Sheet } from "@/ui/windows/Sheet";
import { useOwnClose } from "@/ui/windows/useOwnClose";

/**
 * Shared, so that the selector below returns the same array while the player has none. A new [] on
 * each call would look like a change to the store and cause needless renders.
 */
const NONE: string[] = [];

/** The faces that a player can wear: the newest won ones first, then those that all may wear. */
export function wearableAvatars(owned: readonly string[]): string[] {
  // ownRow comes first, because reading free from a key outside the catalog would throw. Free
  // faces are left out, as the next line adds them all, and would otherwise stand there twice.
  // filter has made a new array, so reverse leaves the store's own untouched: won faces a, b come
  // out as b, a.
  const won = owned.filter((key) => ownRow(AVATARS, key) && !AVATARS[key].free).reverse();
  return [...won, ...Object.keys(AVATARS).filter((key) => AVATARS[key].free)];
}

export function AvatarPicker({ onClose }: { onClose: () => void }) {
  const worn = useGame(({ me }) => me?.avatar ?? "");
  const owned = useGame(({ me }) => me?.avatars ?? NONE);
  useTables();
  // worn counts for the first render alone; if it changes while the sheet is open, the choice
  // stays.
  const [chosen, setChosen] = useState(worn);
  const [busy, run] = useBusy();
  const closeThis = useOwnClose(onClose);

  // a season may have taken the worn face out of the catalog
  const name = ownRow(AVATARS, chosen)?.name ?? "";
  const wear = () =>
    run(async () => {
      // If the update fails, the sheet stays open and keeps the choice.
      if (await useGame.getState().updateProfile({ avatar: chosen })) closeThis();
    });
  const footer = (
    <>
      <View style={s.chosenName}>
        <T display size={20}>
          {name}
        </T>
        <RarityTag rarity={avatarRarity(chosen)} />
      </View>
      <Button
        icon="✔️"
        title={chosen === worn ? "Wearing it" : `Wear ${name}`}
        disabled={chosen === worn}
        busy={busy}
        onPress={wear}
      />
    </>
  );
  return (
    <Sheet
      visible
      bareIcon
      icon={<Avatar avatar={chosen} size={100} />}
      title="My Avatars"
      footer={footer}
      onClose={onClose}
    >
      <View role="radiogroup" style={s.grid}>
        {wearableAvatars(owned).map((key) => (
          <Face
            key={key}
            avatar={key}
            worn={key === worn}
            chosen={key === chosen}
            onPress={() => setChosen(key)}
          />
        ))}
      </View>
      <T dim center size={13}>
        🎁 Win quests and events to collect more!
      </T>
    </Sheet>
  );
}

type FaceProps = { avatar: string; worn: boolean; chosen: boolean; onPress: () => void };

function Face({ avatar, worn, chosen, onPress }: FaceProps) {
  // Read without ownRow, since wearableAvatars lets through only keys that are in the catalog. Any
  // other key would throw here.
  const { name } = AVATARS[avatar];
  const scaled = useScaled();
  return (
    <Pressy
      role="radio"
      aria-checked={chosen}
      aria-label={name}
      testID={`avatar:${avatar}`}
      style={[
        s.face,
        { width: scaled(80) },
        chosen && { ...s.chosen, borderColor: RARITY[avatarRarity(avatar)].color },
      ]}
      onPress={onPress}
    >
      <Avatar avatar={avatar} size={60} />
      {worn && (
        <Disc size={22} color={colors.green} style={s.worn}>
          <Mark mark="check" size={14} />
        </Disc>
      )}
      <T bold center size={12} numberOfLines={1}>
        {name}
      </T>
    </Pressy>
  );
}

/**
 * Each face has its 3 point border from the start, transparent until chosen. Choosing one just
 * colours it, so the grid doesn't shift.
 */
const s = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 4 },
  face: {
    alignItems: "center",
    gap: 4,
    paddingTop: space.sm,
    paddingBottom: 4,
    borderRadius: radius.md,
    borderWidth: 3,
    borderColor: "transparent",
  },
  chosen: { backgroundColor: "rgba(255,255,255,0.55)" },
  worn: { position: "absolute", top: 4, right: 4 },
  chosenName: { alignItems: "center", gap: 2 },
});
