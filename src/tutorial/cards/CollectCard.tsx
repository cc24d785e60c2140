import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { haptic } from "@/client/phone/haptics";
import { TROOP_TYPES, TROOPS, TUTORIAL_STEPS, type TroopType, type TutorialStep } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { Picture } from "@/ui/pictures/Picture";
import { TROOP_SPRITES } from "@/ui/pictures/sprites";
import { RewardTiles } from "@/ui/rewards/RewardTiles";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { GUIDE_INK } from "../colors";
import { useTutorial } from "../store";
import { CenterCard } from "./CenterCard";

const CHEER_MS = 1100;

/**
 * Collects a step's present and cheers. The snapshot that it brings takes the card away, so nothing here
 * may depend on the card.
 */
async function collect(number: number) {
  if (useTutorial.getState().claiming) return;
  const last = number === TUTORIAL_STEPS.length;
  useTutorial.setState({ claiming: true });
  const done = await useGame.getState().claimTutorial(number);
  useTutorial.setState({ claiming: false });
  if (!done) return;
  haptic("success");
  const cheer = last ? "That was the last lesson!" : "On to the next lesson!";
  useTutorial.setState({ cheer });
  setTimeout(() => {
    // gone with the session, if that has ended
    if (useTutorial.getState().cheer) useTutorial.setState({ cheer: null, farewell: last });
  }, CHEER_MS);
}

/** The present for a lesson that is done. */
export function CollectCard({ step, number }: { step: TutorialStep; number: number }) {
  // the back key may close the window under the card, which then stands anew in the next one
  const busy = useTutorial((tutorial) => tutorial.claiming);
  return (
    <CenterCard>
      <T display center size={26} style={s.title}>
        WELL DONE!
      </T>
      <T bold center size={16} style={s.ink}>
        {`${step.cheer} Here's a present for you!`}
      </T>
      <RewardTiles light reward={step.reward} />
      {TROOP_TYPES.filter((kind) => step.troops?.[kind]).map((kind) => (
        <Babies key={kind} kind={kind} count={step.troops?.[kind] ?? 0} />
      ))}
      <Button
        variant="go"
        icon="🎁"
        title="COLLECT MY PRESENT"
        testID="present"
        busy={busy}
        onPress={() => collect(number)}
      />
    </CenterCard>
  );
}

function Babies({ kind, count }: { kind: TroopType; count: number }) {
  const { source, aspect } = TROOP_SPRITES[kind];
  return (
    <View style={s.babies}>
      <Picture source={source} style={{ height: 56, width: 56 * aspect }} />
      <T display size={20} style={s.ink}>
        {`+${count} ${TROOPS[kind].name}s`}
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  title: { color: colors.greenDark },
  ink: { color: GUIDE_INK },
  babies: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 10 },
});
