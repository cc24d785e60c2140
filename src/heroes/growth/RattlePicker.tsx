/*
 * Opens a sheet for one rattle slot that says what the slot waits for and lists each kind the hero
 * can wear, with the number held. The choice goes back through `onPick`; the parent sends the
 * request and decides when the sheet closes.
 */
import { StyleSheet } from "react-native";
import type { Hero, PlayerState } from "@/client/records/player";
import { ITEMS } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { ItemFrame } from "@/ui/pictures/ItemFrame";
import { RowCard } from "@/ui/RowCard";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { Sheet } from "@/ui/windows/Sheet";
import { rattleBonus, rattleKinds, slotStatus } from "./rattles";

type Props = {
  hero: Hero;
  me: PlayerState;
  slot: number;
  busy: boolean;
  onPick: (kind: string) => void;
  onClose: () => void;
};

/** What a rattle slot takes, and the rattles that the hero can wear there. */
export function RattlePicker({ hero, me, slot, busy, onPick, onClose }: Props) {
  // `reached` looks at the level alone and only picks the text colour. `open` also demands that
  // this is the next slot to fill, so it is the one that guards the buttons.
  const { text, reached, open, cost } = slotStatus(hero, slot);
  return (
    <Sheet visible title={`RATTLE SLOT ${slot + 1}`} icon="🪇" onClose={onClose}>
      <T bold center style={reached ? s.reached : s.missing}>
        {text}
      </T>
      <T center size={13}>{`${rattleBonus()} strength as soon as it's on`}</T>
      {rattleKinds(hero.template).map((kind) => {
        // Each pile is measured against the cost alone, as kinds don't add up: at a cost of 3, two
        // of one and two of another leave both buttons disabled.
        const held = me.items[kind] ?? 0;
        return (
          <RowCard
            key={kind}
            testID={`rattle:${kind}`}
            picture={
              <ItemFrame item={kind} size={52}>
                <Glyph icon="🪇" size={28} />
              </ItemFrame>
            }
            title={ITEMS[kind].name}
            note={`You have ${held}`}
            right={
              <Button
                small
                title="CLIP ON"
                disabled={!open || held < cost}
                busy={busy}
                onPress={() => onPick(kind)}
              />
            }
          />
        );
      })}
    </Sheet>
  );
}

const s = StyleSheet.create({
  reached: { color: colors.greenDark },
  missing: { color: colors.red },
});
