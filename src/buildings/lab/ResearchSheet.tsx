/*
 * Opens one lesson in a window and lets the player start it, speed it up or refill what is short.
 * The outer component draws the frame and medal from the player's level; the body derives the job,
 * the needs and the state of the button from the player record and the live resources. Its list
 * switches between the next level and all levels, and both the list and the start button can open
 * the same refill popup.
 */
import { useCallback, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useLiveResources, useResearch } from "@/client/live";
import type { PlayerState } from "@/client/records/player";
import { RESEARCH, researchCost, researchTimeSec, tutorialJobSec } from "@/rules";
import { CoachScrollView, CoachSpot } from "@/ui/coach";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { Pressy } from "@/ui/motion/anim";
import { Disc } from "@/ui/pictures/Disc";
import { type NeedKey } from "@/ui/popups/needs";
import { RefillPopup } from "@/ui/popups/refill";
import { useShort } from "@/ui/scale";
import { formatDuration } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { GameWindow } from "@/ui/windows/GameWindow";
import { WindowCard } from "@/ui/windows/WindowCard";
import { SpeedupButton } from "../jobs/speedups";
import { lessonNeeds, lessonStart } from "./lessonNeeds";
import { MasteryPrize } from "./MasteryPrize";
import { NextLevel } from "./NextLevel";
import { ResearchLevels } from "./ResearchLevels";
import { SkillMedal } from "./SkillIcon";

type Props = { skill: string; onClose: () => void };

/** One lesson: what its next level gives and takes, and the way to learn it. */
export function ResearchSheet({ skill, onClose }: Props) {
  // The player may still be missing: the frame then shows level 0 and the body is left out, so the
  // body can count on `me`.
  const me = useGame((game) => game.me);
  const size = useShort() ? 76 : 104;
  // `skill` must be a key of RESEARCH, because its row is taken apart here without a check.
  const { name, maxLevel } = RESEARCH[skill];
  const level = me?.research[skill] ?? 0;
  // `>=` rather than `===`, so a stored level above the maximum also counts as finished.
  const max = level >= maxLevel;
  return (
    <GameWindow onClose={onClose}>
      <WindowCard
        dark
        title={name.toUpperCase()}
        subtitle={
          <T bold size={14} style={s.level}>
            {max ? "MAX LEVEL" : `Level ${level} / ${maxLevel}`}
          </T>
        }
        medal={
          <Disc
            size={size}
            color={max ? "#ffd84a" : "#e8b64c"}
            rim={max ? colors.goldDark : "#a8741f"}
            rimWidth={4}
          >
            <SkillMedal skill={skill} size={0.82 * size} />
          </Disc>
        }
        medalSize={size}
        maxWidth={420}
        style={s.card}
        onClose={onClose}
      >
        {me && <Body skill={skill} me={me} />}
      </WindowCard>
    </GameWindow>
  );
}

/**
 * Holds the state that lives as long as the sheet's content: which list is shown, which resource
 * is being refilled and whether a start is under way.
 */
function Body({ skill, me }: { skill: string; me: PlayerState }) {
  const fx = useResearch();
  // Falls back to the amounts in the player record while there are no live ones.
  const have = useLiveResources()?.resources ?? me.resources;
  const [levelsShown, setLevelsShown] = useState(false);
  const [refill, setRefill] = useState<NeedKey | null>(null);
  const [busy, run] = useBusy();
  const list = useRef<ScrollView>(null);
  // The empty dependency list keeps this function the same between renders, so the memoised
  // ResearchLevels is not drawn again for a new `onNext`. The jump is not animated, so the list
  // opens at the next level at once.
  const scrollTo = useCallback((y: number) => list.current?.scrollTo({ y, animated: false }), []);

  const { maxLevel } = RESEARCH[skill];
  const level = me.research[skill] ?? 0;
  // At the highest level this is one past the end, for example 11 of 10. Code that looks up the
  // cost or time of `next` must therefore stay behind the `max` check.
  const next = level + 1;
  const max = level >= maxLevel;
  // Only a job for this very lesson counts. While another lesson is being learned `job` is null,
  // and the sheet still shows needs and the start button.
  const job = me.researchQueue?.research === skill ? me.researchQueue : null;
  // A finished or running lesson has nothing to ask for, so its needs stay empty.
  const needs = max || job ? [] : lessonNeeds(skill, me, have);
  const { can, short } = lessonStart(needs);

  // The button is live when the lesson can start or when a resource is short. In the second case
  // the press opens the refill popup for that resource and returns before any request is made.
  const start = () => {
    if (short) return setRefill(short);
    // The action is taken from the store at the moment of the press, so the component need not
    // subscribe to it. `run` ties `busy` to the request, and a second press meanwhile starts no
    // second one.
    run(() => useGame.getState().research(skill));
  };
  // A function and not a value, so the time of `next` is worked out only where the lesson is
  // neither finished nor running.
  const seconds = () =>
    tutorialJobSec(researchTimeSec(skill, next, me.gameSpeed, fx), me.tutorial?.step);

  // The key on the scroll view changes with the toggle, which mounts a new one: neither list
  // inherits the scroll position of the other.
  return (
    <View style={s.body}>
      <MasteryPrize skill={skill} />
      <CoachScrollView
        key={String(levelsShown)}
        ref={list}
        style={s.list}
        contentContainerStyle={s.lines}
      >
        {levelsShown ? (
          <ResearchLevels skill={skill} level={level} onNext={scrollTo} />
        ) : (
          <NextLevel skill={skill} level={level} job={job} needs={needs} onRefill={setRefill} />
        )}
      </CoachScrollView>
      {!max && !job && (
        <T display center size={18} style={s.ink}>
          {`⏳ ${formatDuration(seconds())}`}
        </T>
      )}
      <View style={s.footer}>
        <View style={s.corner} />
        <View style={s.main}>
          {max ? (
            <T display center size={18} style={s.done}>
              Fully researched!
            </T>
          ) : job ? (
            <SpeedupButton queue="research" style={s.button} />
          ) : (
            <CoachSpot id="research:start" when={can || !!short} short={!!short} style={s.button}>
              <Button
                variant="purple"
                icon="📚"
                title="RESEARCH"
                testID="research"
                disabled={!can && !short}
                busy={busy}
                onPress={start}
              />
            </CoachSpot>
          )}
        </View>
        <View style={s.corner}>
          {maxLevel > 1 && (
            <LevelsToggle on={levelsShown} onPress={() => setLevelsShown(!levelsShown)} />
          )}
        </View>
      </View>
      {refill && (
        <RefillPopup
          resource={refill}
          needs={researchCost(skill, next)}
          onClose={() => setRefill(null)}
        />
      )}
    </View>
  );
}

/**
 * Keeps no state of its own: `on` comes from the body, which flips it on each press. It is left
 * out for lessons with a single level, where the full list would add nothing.
 */
function LevelsToggle({ on, onPress }: { on: boolean; onPress: () => void }) {
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel="Every level"
      aria-selected={on}
      style={[s.toggle, on && s.toggleOn]}
      onPress={onPress}
    >
      <T display size={22} style={on ? s.white : s.ink}>
        ?
      </T>
    </Pressy>
  );
}

/**
 * Both footer corners have the same width, the left one being empty, so the button stays in the
 * middle with or without the toggle on the right.
 */
const s = StyleSheet.create({
  card: { backgroundColor: "#f7ecc9" },
  level: { color: colors.pale },
  body: { flexShrink: 1, padding: 10, gap: space.sm },
  // ends amid a row, which shows that there is more
  list: { flexGrow: 0, flexShrink: 1, maxHeight: 320 },
  lines: { gap: 6 },
  footer: { flexDirection: "row", alignItems: "center" },
  corner: { width: 52, alignItems: "flex-end" },
  main: { flex: 1, alignItems: "center" },
  button: { width: 210, maxWidth: "100%" },
  toggle: {
    width: 46,
    height: 46,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
    borderWidth: 2.5,
    borderBottomWidth: 5,
    borderColor: "#9aa7bb",
    backgroundColor: "#eef1f7",
  },
  toggleOn: { borderColor: colors.greenDark, backgroundColor: colors.green },
  ink: { color: colors.heading },
  white: { color: colors.white },
  done: { color: colors.greenDark },
});
