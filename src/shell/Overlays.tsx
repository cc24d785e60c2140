import { QuestPoints } from "@/quests/hud/QuestPoints";
import { StarPopup } from "@/quests/hud/StarPopup";
import { TutorialRoot } from "@/tutorial/TutorialRoot";
import { RewardPops } from "@/ui/rewards/RewardPops";
import { Mishap } from "@/ui/windows/Mishap";
import { AttackGlow } from "./AttackGlow";
import { DeviceEffects } from "./DeviceEffects";

const PLAYING = [DeviceEffects, AttackGlow, StarPopup, QuestPoints, TutorialRoot];

/** What stays above every screen; most of it only once the game is loaded. None of it takes another along. */
export function Overlays({ playing }: { playing: boolean }) {
  return (
    <>
      {playing &&
        PLAYING.map((Overlay, index) => (
          <Mishap key={index} silent>
            <Overlay />
          </Mishap>
        ))}
      <Mishap silent>
        <RewardPops />
      </Mishap>
    </>
  );
}
