/*
 * Draws the one card, bubble or spotlight that belongs to the current guide mode. The mode's kind
 * picks the component, and the mode's own fields become its props. The farewell is the one drawn
 * here that writes to the tutorial store itself; the cheer has no button and stays as long as its
 * mode does.
 */
import { StyleSheet } from "react-native";
import { Button } from "@/ui/controls/buttons";
import { Bob, PopIn } from "@/ui/motion/anim";
import { Confetti } from "@/ui/rewards/Confetti";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { CardIn, CenterCard, FACE, Middle } from "./cards/CenterCard";
import { CollectCard } from "./cards/CollectCard";
import { WaitCard } from "./cards/WaitCard";
import { GUIDE_INK, GUIDE_MUTED } from "./colors";
import type { GuideMode, Saying } from "./decideGuide";
import { Spotlight } from "./spotlight/Spotlight";
import { useTutorial } from "./store";
import { Rodivaru } from "./words/Rodivaru";
import { bubbleRow, SpeechBubble } from "./words/SpeechBubble";

/** Draws what the guide wants. */
export function Guide({ mode }: { mode: GuideMode }) {
  // The switch narrows the mode, so each case can read just the fields of its own kind. A kind
  // without a case, such as "none", draws nothing.
  switch (mode.kind) {
    case "tap":
      return <Spotlight {...mode} />;
    case "hint":
      return <HintCard {...mode} />;
    case "collect":
      return <CollectCard step={mode.step} number={mode.number} />;
    case "wait":
      return <WaitCard what={mode.what} />;
    case "cheer":
      return <CheerCard text={mode.text} />;
    case "farewell":
      return <FarewellCard />;
    default:
      return null;
  }
}

/** The guide talks, and the player moves about meanwhile. */
function HintCard({ say, number, task }: Saying) {
  return (
    <PopIn style={[bubbleRow, s.hint]}>
      <SpeechBubble say={say} size={16} number={number} task={task} />
    </PopIn>
  );
}

/**
 * The face is handed to CardIn as a prop, while the words are its children. The confetti comes
 * after the card, so it is painted over it.
 */
function CheerCard({ text }: { text: string }) {
  const face = (
    <Bob amount={12} duration={420} squash={false}>
      <Rodivaru size={FACE} />
    </Bob>
  );
  return (
    <Middle>
      <CardIn face={face}>
        <T display center size={34} style={s.yay}>
          YAY!
        </T>
        <T bold center size={17} style={s.ink}>
          {text}
        </T>
        <T center size={13} style={s.muted}>
          Your present is in your bag 🎒
        </T>
      </CardIn>
      <Confetti />
    </Middle>
  );
}

/**
 * Clearing the flag is what ends the farewell; until the button is pressed, nothing in this card
 * takes it away.
 */
function FarewellCard() {
  return (
    <CenterCard>
      <T display center size={24} style={s.ink}>
        {"YOU'RE READY, LITTLE ONE!"}
      </T>
      <T bold center size={15} style={s.ink}>
        {
          "That's all the basics! Keep your builders busy, train babies and tickle monsters. Whenever you wonder what to do next, tap my bubble: I've got little tasks for you, each with a present. Have fun!"
        }
      </T>
      <Button
        variant="purple"
        title="BYE-BYE, RODIVARU!"
        onPress={() => useTutorial.setState({ farewell: false })}
      />
    </CenterCard>
  );
}

/**
 * The hint sits 110 from the top by its own style, on top of the row layout it shares through
 * bubbleRow.
 */
const s = StyleSheet.create({
  hint: { top: 110 },
  yay: { color: colors.greenDark },
  ink: { color: GUIDE_INK },
  muted: { color: GUIDE_MUTED },
});
