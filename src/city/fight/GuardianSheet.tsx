/*
 * Shows what a plot's guardian needs, what the player can bring and what a win leaves behind, and
 * sends the tickle to the game store. All figures and the reason that blocks a tickle come from
 * the rules; this code only picks the wording and colours. A win goes up through onWon, and the
 * parent then closes the sheet and plays the fight. If the plot turns out to be cleared already,
 * the sheet closes itself instead.
 */
import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useResearch } from "@/client/live";
import { haptic } from "@/client/phone/haptics";
import type { GuardianWin, Hero, PlayerState } from "@/client/records/player";
import {
  countBabies,
  guardianAt,
  guardianBiome,
  guardianBlocker,
  guardianBring,
  guardianHeroXp,
  guardianItems,
  guardianLoot,
  guardianName,
  guardianRows,
  guardianTeam,
  heroCanLearn,
  HEROES,
  titanHero,
  type Guardian,
  type HeroKey,
} from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { useHeld } from "@/ui/controls/useHeld";
import { CostList } from "@/ui/meters";
import { Picture } from "@/ui/pictures/Picture";
import { monsterSprite } from "@/ui/pictures/sprites";
import { RewardTiles } from "@/ui/rewards/RewardTiles";
import { formatExact } from "@/ui/text/format";
import { oneLineSize } from "@/ui/text/oneLine";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { Sheet } from "@/ui/windows/Sheet";

type Props = {
  me: PlayerState;
  /** The plot; with none, the sheet still remembers whether a tickle is under way. */
  spot: number | null;
  onClose: () => void;
  onWon: (win: GuardianWin) => void;
};

/** Weighs a plot's guardian against everybody at home, and sends them to tickle it. */
export function GuardianSheet({ me: latest, spot, onClose, onWon }: Props) {
  // Locks the button during a tickle and also decides when the player's state is held. It outlives
  // a closed sheet, because the parent keeps this component mounted with a null spot.
  const [busy, run] = useBusy();
  // the news of a won plot may overtake the win itself
  const me = useHeld(latest, busy);
  const fx = useResearch();
  // Spot 0 is a real plot, so only null means that there is none.
  const left = spot !== null && isLeft(spot, me);
  // Calls the newest onClose without making it a dependency. The parent passes a new function on
  // each render, and the effect should run only when left changes.
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (left) close();
  }, [left]);
  // Stands below the hooks, so that opening and closing the sheet doesn't change their order.
  if (spot === null) return null;
  const guardian = guardianAt(spot);
  // Decides two things: which story is told, and whether the prizes name a hero. A giant with no
  // hero left to keep gets the plain story.
  const kept = keptHero(guardian, me);
  const prizes = heroPrizes(guardian, guardianTeam(me, fx), kept).join(" · ");
  // Doubles as the button's title: any text here replaces "Tickle!" and disables the button, and
  // it also holds back the coach's pointer.
  const blocker = guardianBlocker(spot, me, fx);

  const tickle = () =>
    run(async () => {
      const win = await useGame.getState().tickleGuardian(spot);
      // Without a win the sheet stays open and the button is freed again, so the player can have
      // another go.
      if (!win) return;
      haptic("tap");
      onWon(win);
    });

  const { source, aspect } = monsterSprite(guardian.kind);
  return (
    <Sheet
      visible
      title={guardianName(guardian)}
      icon={<Picture source={source} style={{ width: 64, height: 64 / aspect }} />}
      footer={
        <CoachSpot id="guardian:tickle" when={!blocker} busy={busy}>
          <Button
            icon="🤗"
            title={blocker ?? "Tickle!"}
            testID="tickle"
            disabled={!!blocker || busy}
            onPress={tickle}
          />
        </CoachSpot>
      }
      onClose={onClose}
    >
      <T center size={15}>
        {`${kept ? GIANT_STORY : STORY} Tickle it to sleep in one go and the plot is yours to build on.`}
      </T>
      <Duel guardian={guardian} bring={guardianBring(guardian, me, fx)} />
      <T bold center size={13}>
        {hint(guardian, me)}
      </T>
      <T display center size={15} style={s.heading}>
        It leaves behind
      </T>
      <CostList center cost={guardianLoot(guardian)} />
      <RewardTiles small reward={{ items: guardianItems(guardian) }} />
      {!!prizes && (
        <T bold center size={13}>
          {prizes}
        </T>
      )}
    </Sheet>
  );
}

/** By a tickle whose answer got lost. Old cities have cleared plots too whose row still sleeps. */
function isLeft(spot: number, { guardians, buildings }: PlayerState): boolean {
  // A row is awake if its number is below the count of rows: with a count of 2, rows 0 and 1 are
  // awake and row 2 sleeps. Looking at the cleared list alone would close the sheet of a sleeping
  // row before the player could read when it wakes.
  const awake = guardianAt(spot).row < guardianRows(guardians, 0, buildings.keep ?? 0);
  return awake && guardians.includes(spot);
}

const STORY = "A grumpy monster has camped on this plot.";
const GIANT_STORY = "A Giant has camped on this plot, and it’s keeping a hero all to itself!";

function hint({ heroOnly }: Guardian, me: PlayerState): string {
  // The part about babies appears only if the player has some; without any, the sentence ends
  // after "this one".
  const only = `Only heroes at home can tickle this one${countBabies(me) > 0 ? "" : ": you have no babies yet"}.`;
  const line = heroOnly
    ? only
    : "Every hero and baby at home tickles together; heroes make the babies stronger.";
  // The loose comparison covers both null and undefined, so a hero counts as home either way. One
  // hero at home is enough to drop the last sentence.
  const home = me.heroes.some(({ marchId }) => marchId == null);
  return home ? line : `${line} Your heroes are all out on trips!`;
}

/** Whom a giant keeps, as long as there is a hero whom the player lacks. */
function keptHero(guardian: Guardian, { heroes }: PlayerState): HeroKey | undefined {
  // Other guardians keep nobody, and undefined then leaves the hero out of both story and prizes.
  if (!guardian.titan) return undefined;
  const owned = heroes.map(({ template }) => template);
  return titanHero(owned, guardianBiome(guardian));
}

/**
 * XP comes first, if at least one hero of the team can still learn. A titan then adds either the
 * hero it frees or, with none left, stickers, but not both: "+60 XP for each hero" and "hero
 * stickers", say. An empty list hides the whole line in the sheet.
 */
function heroPrizes(guardian: Guardian, team: Hero[], kept?: HeroKey): string[] {
  const prizes = team.some(heroCanLearn)
    ? [`+${formatExact(guardianHeroXp(guardian))} XP for each hero`]
    : [];
  if (kept) prizes.push(`frees ${HEROES[kept].emoji} ${HEROES[kept].name}`);
  else if (guardian.titan) prizes.push("hero stickers");
  return prizes;
}

function Duel({ guardian: { power }, bring }: { guardian: Guardian; bring: number }) {
  // Equal is enough: needing 500 and bringing 500 shows green, 499 red. The colour is only a sign;
  // whether the button works depends on the blocker.
  const color = bring >= power ? colors.greenDark : colors.redDark;
  return (
    <View style={s.duel}>
      <Stat label="It needs" value={power} color={colors.ink} />
      <Stat label="You bring" value={bring} color={color} />
    </View>
  );
}

function Stat({ label, value, color }: { label: string; value: number; color: string }) {
  // The exact number is written out and can get long, so the font size is worked out from this
  // very text to fit one line.
  const text = `⚡ ${formatExact(value)}`;
  return (
    <View style={s.stat}>
      <T bold size={13}>
        {label}
      </T>
      <T display size={oneLineSize(text, 110, 22)} numberOfLines={1} style={{ color }}>
        {text}
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  duel: { flexDirection: "row", gap: space.sm },
  stat: {
    flex: 1,
    alignItems: "center",
    paddingVertical: space.xs,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: colors.parchmentDeep,
    backgroundColor: colors.parchmentDark,
  },
  heading: { marginTop: space.xs },
});
