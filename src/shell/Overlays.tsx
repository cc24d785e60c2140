import { QuestPoints } from "@/quests/hud/QuestPoints";
import { StarPopup } from "@/quests/hud/StarPopup";
import { TutorialRoot } from "@/tutorial/TutorialRoot";
import { RewardPops } from "@/ui/rewards/RewardPops";
import { AttackGlow } from "./AttackGlow";
import { DeviceEffects } from "./DeviceEffects";

/** What stays above every screen; most of it only once the game is loaded. */
export function Overlays({ playing }: { playing: boolean }) {
  return (
    <>
      {playing && (
        <>
          <DeviceEffects />
          <AttackGlow />
          <StarPopup />
          <QuestPoints />
          <TutorialRoot />
        </>
      )}
      <RewardPops />
    </>
  );
}
