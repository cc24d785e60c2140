/*
 * Fills the shared target sheet for a monster. The world object gives name, picture and meter at
 * once, while milk cost and lesson lock come from the target card. Until that card is there both
 * are undefined, so the sheet opens with the attack button and without a milk bubble. A lock
 * replaces the button altogether.
 */
import type { WorldObject } from "@/client/records/world";
import { isTitan, monsterName } from "@/rules";
import { monsterSprite } from "@/ui/pictures/sprites";
import { colors } from "@/ui/theme";
import { Meter } from "./Meter";
import { MilkBubble, TripBubble } from "./StatBubble";
import { LessonLock, TargetAction } from "./TargetAction";
import { TargetSheet } from "./TargetSheet";
import { useTargetCard } from "./useTargetCard";

type Props = { monster: WorldObject; onAttack: () => void; onClose: () => void };

export function MonsterModal({ monster, onAttack, onClose }: Props) {
  // For a monster the amount is a percentage: 37.5 reads "37.5%" and fills 0.375 of the bar.
  const { subtype, amount } = monster;
  const giant = isTitan(subtype);
  const news = useTargetCard(monster);
  // A milk cost of 0 still gets its bubble, as only undefined hides it.
  const { milk, lock } = news.card ?? {};
  return (
    <TargetSheet
      title={monsterName(subtype).toUpperCase()}
      target={monster}
      sprite={monsterSprite(subtype)}
      spriteHeight={giant ? 190 : 160}
      color={giant ? colors.purple : colors.red}
      news={news}
      meter={
        <Meter
          label="AWAKE"
          value={`${amount.toFixed(1)}%`}
          fraction={amount / 100}
          color="#ff7aa8"
        />
      }
      bubbles={
        <>
          <TripBubble target={monster} />
          {milk !== undefined && <MilkBubble cost={milk} />}
        </>
      }
      action={
        lock ? (
          <LessonLock text={lock} target={monster} />
        ) : (
          <TargetAction verb="TICKLE!" variant="danger" milk={milk} onPress={onAttack} />
        )
      }
      onClose={onClose}
    />
  );
}
