/*
 * Lists the shields in the player's bag and raises the one that is pressed. The kinds are picked
 * once from the item rules, and each render narrows them to those owned. The clock decides whether
 * a lock still holds and whether a shield makes sense now. A press goes through raise, which
 * blocks all the buttons until the answer is there and calls onDone after a success.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import { ITEM_TYPES, ITEMS, longerShieldOn, type ItemType } from "@/rules";
import { Chunky } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { formatDuration } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { useOwnClose } from "@/ui/windows/useOwnClose";

/**
 * An item counts as a shield if it has shieldHours; a missing value and 0 both drop out. The order
 * of ITEM_TYPES is kept on the screen.
 */
const SHIELDS = ITEM_TYPES.filter((item) => ITEMS[item].shieldHours);

/**
 * From 72 hours on the length is given in days: 72 becomes "3 days", while 48 stays "48h".
 */
const lengthOf = (hours: number) => (hours >= 72 ? `${hours / 24} days` : `${hours}h`);

/** The shields that the player has, to raise one over the own Playhouse. */
export function ShieldPicker({ onDone }: { onDone: () => void }) {
  const me = useGame((game) => game.me);
  const now = useNow();
  const [busy, run] = useBusy();
  const done = useOwnClose(onDone);
  // Remembers the pressed item, because busy alone doesn't say which button should show the dots.
  // It isn't reset, so it is read only together with busy.
  const [used, setUsed] = useState<ItemType | null>(null);
  // Comes after the hooks, whose order must not change between renders.
  if (!me) return null;
  // A missing or past lock gives 0, which hides the notice and leaves the buttons free.
  const lockMs = Math.max(0, (me.shieldLockUntil ?? 0) - now);
  const owned = SHIELDS.filter((item) => (me.items[item] ?? 0) > 0);

  // The item is noted before the wait, so its count turns into "…" while the request runs. If
  // useItem fails, the picker stays open and the count returns.
  const raise = (item: ItemType) =>
    run(async () => {
      setUsed(item);
      if (await useGame.getState().useItem(item)) done();
    });
  return (
    <View style={s.picker}>
      <T display light center size={18}>
        🛡️ RAISE A SHIELD
      </T>
      {lockMs > 0 && (
        <T bold center size={14} style={s.lock}>
          {`⛔ You started a pillow fight: no shields for ${formatDuration(lockMs / 1000)}`}
        </T>
      )}
      {owned.length === 0 && (
        <T light center size={14}>
          You have no shields. They drop from monsters and come from daily quests.
        </T>
      )}
      <View style={s.shields}>
        {owned.map((item) => {
          // A dimmed shield can't be pressed: either the lock still runs, or longerShieldOn holds
          // for this item against the present shield. While busy the buttons are disabled too, but
          // not dimmed.
          const dim = lockMs > 0 || longerShieldOn(item, me.shieldUntil ?? 0, now);
          return (
            <Chunky
              key={item}
              variant="info"
              dim={dim}
              disabled={busy || dim}
              label={ITEMS[item].name}
              testID={`shield:${item}`}
              faceStyle={s.face}
              onPress={() => raise(item)}
            >
              <Glyph icon="🛡️" size={30} />
              <T display light size={14}>
                {lengthOf(ITEMS[item].shieldHours ?? 0)}
              </T>
              <T light size={12}>
                {busy && used === item ? "…" : `×${me.items[item]}`}
              </T>
            </Chunky>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The shields wrap onto further rows when they don't fit side by side.
 */
const s = StyleSheet.create({
  picker: { gap: space.sm, padding: space.sm },
  lock: {
    padding: 6,
    borderRadius: 10,
    color: colors.redDark,
    backgroundColor: "#ffe1d6",
    overflow: "hidden",
  },
  shields: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: space.sm },
  face: { minWidth: 74, paddingHorizontal: space.sm, paddingVertical: 6 },
});
