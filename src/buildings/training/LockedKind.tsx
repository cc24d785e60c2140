/*
 * Fills the training panel's frame for a kind that is still locked, using the texts that the lock
 * brings. A lock with a lesson gets a live button that leads to the university, and one without
 * gets a disabled button that just shows its text.
 */
import { StyleSheet } from "react-native";
import { TROOPS, type TroopType } from "@/rules";
import { Chunky } from "@/ui/controls/buttons";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { openPlace } from "@/ui/ways/places";
import { BUTTON_WIDTH, ButtonText, PanelRows, Sub } from "./PanelRows";
import type { TrainLock } from "./trainRules";

type Props = { troop: TroopType; lock: TrainLock; onDone: () => void };

/** Why a kind cannot be trained yet. */
export function LockedKind({ troop, lock: { text, button, lesson }, onDone }: Props) {
  // Calls onDone before openPlace, so the training window is told to close before the university
  // opens; the window's tests check this order.
  const learn = () => {
    onDone();
    openPlace("university", { lesson });
  };
  return (
    <PanelRows
      title="LOCKED"
      sub={<Sub name={TROOPS[troop].name} />}
      middle={
        <T bold center size={14} numberOfLines={2} style={s.lock}>
          {text}
        </T>
      }
      button={
        lesson ? (
          <Chunky variant="primary" label="RESEARCH" style={BUTTON_WIDTH} onPress={learn}>
            <ButtonText text={button} />
          </Chunky>
        ) : (
          <Chunky disabled dim={false} variant="white" label="LOCKED" style={BUTTON_WIDTH}>
            <ButtonText dark text={button} />
          </Chunky>
        )
      }
    />
  );
}

const s = StyleSheet.create({
  lock: { color: colors.redDark },
});
