/*
 * Shows the hero house: one hero on a stage that can be swiped, a panel beneath, and a strip or a
 * grid to change hero. Which hero, which section, the last cheer and a running unveil live as
 * state in HeroHouse, while the hero record itself is looked up in the player's state on each
 * render. Picks from the swipe, the strip and the grid go through one function that also leaves an
 * open section. The feed, rank and relic panels send a cheer up through a callback, and it travels
 * down again to the stage.
 */
import { LinearGradient } from "expo-linear-gradient";
import { useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useGame } from "@/client/game";
import { useResearch } from "@/client/live";
import type { PlayerState } from "@/client/records/player";
import { HEROES, type HeroKey } from "@/rules";
import { Swipe } from "@/ui/controls/Swipe";
import { useLow } from "@/ui/scale";
import { HeroUnveil } from "@/ui/rewards/HeroUnveil";
import { space } from "@/ui/theme";
import { useBackKey } from "@/ui/windows/backKey";
import { HeroGrid } from "./collection/HeroGrid";
import { HeroStrip } from "./collection/HeroStrip";
import { FeedPanel } from "./feeding/FeedPanel";
import { RankPanel } from "./growth/RankPanel";
import { RelicPanel } from "./growth/RelicPanel";
import { Overview } from "./overview/Overview";
import { embers } from "./parts/look";
import { heroBeside, openingHero, ownedHero, strengthOf } from "./roster";
import type { Cheer } from "./stage/cheer";
import { HeroHead, RarityLine } from "./stage/HeroHead";
import { HeroStage } from "./stage/HeroStage";
import { UnlockPanel } from "./UnlockPanel";

export function HeroScreen() {
  const me = useGame((game) => game.me);
  // Waits for the player, so that HeroHouse can take its first hero from me.heroes when it mounts.
  return me && <HeroHouse me={me} />;
}

/**
 * Keeps the hero that was on the stage at the press together with the request already on its way,
 * and HeroUnveil receives both.
 */
type Unveil = { template: HeroKey; unlocking: Promise<boolean> };

/** One hero at a time on a stage, and below it what can be done with them. */
function HeroHouse({ me }: { me: PlayerState }) {
  const asked = useLocalSearchParams<{ template?: string; section?: string }>();
  // The route is read for the first value only; afterwards the hero changes through pick, even if
  // the parameters change while the screen stays mounted.
  const [template, setTemplate] = useState(() => openingHero(asked.template, me.heroes));
  const [section, setSection] = useState(asked.section ?? "main");
  const [cheer, setCheer] = useState<Cheer | null>(null);
  const [grid, setGrid] = useState(false);
  const [unveil, setUnveil] = useState<Unveil | null>(null);
  const { top, bottom } = useSafeAreaInsets();
  const { leadership } = useResearch();
  const main = section === "main";
  const low = useLow();
  const toMain = () => setSection("main");
  // An open section turns the back key into a step to the overview; on the overview there is no
  // handler to give.
  useBackKey(main ? undefined : toMain);

  // Missing while the hero has yet to join. As it is derived on each render, the unlock panel
  // gives way to the overview as soon as the new hero is in me.heroes.
  const hero = ownedHero(me.heroes, template);
  // A new hero starts at the overview, since the open section may not exist for them: a hero who
  // is not owned gets the unlock panel whatever the section.
  const pick = (next: HeroKey) => {
    setTemplate(next);
    toMain();
  };
  const unlock = () => {
    // A second press does nothing until the unveil reports that it is done, so one unveil goes
    // with one unlock request.
    if (!unveil) setUnveil({ template, unlocking: useGame.getState().unlockHero(template) });
  };
  const panel = { me, onBack: toMain, onCheer: setCheer };
  return (
    <View style={s.screen}>
      <LinearGradient {...embers} style={StyleSheet.absoluteFill} />
      <View style={[s.column, { paddingTop: top + space.sm }]}>
        <HeroHead strength={strengthOf(template, hero, leadership)} onGrid={() => setGrid(true)} />
        {!low && <RarityLine rarity={HEROES[template].rarity} />}
        <Swipe
          style={[s.stage, main && s.yielding, low && !main && s.covered]}
          onNext={() => pick(heroBeside(me.heroes, template, 1))}
          onPrev={() => pick(heroBeside(me.heroes, template, -1))}
        >
          <HeroStage template={template} hero={hero} veiled={!!unveil} cheer={cheer} />
        </Swipe>
        <View style={!main && [s.panel, { paddingBottom: bottom + space.sm }]}>
          {!hero ? (
            <UnlockPanel template={template} me={me} onUnlock={unlock} />
          ) : section === "feed" ? (
            <FeedPanel hero={hero} {...panel} />
          ) : section === "rank" ? (
            <RankPanel hero={hero} {...panel} />
          ) : section === "relics" ? (
            <RelicPanel hero={hero} {...panel} />
          ) : (
            <Overview hero={hero} me={me} onOpen={setSection} />
          )}
        </View>
        {main && <HeroStrip me={me} selected={template} bottom={bottom} onPick={pick} />}
      </View>
      {grid && (
        <HeroGrid
          me={me}
          onPick={(next) => {
            pick(next);
            setGrid(false);
          }}
          onClose={() => setGrid(false)}
        />
      )}
      {unveil && <HeroUnveil {...unveil} onDone={() => setUnveil(null)} />}
    </View>
  );
}

/**
 * On the overview the stage may shrink; with a section open it keeps its size and the panel
 * shrinks instead. Hiding by display keeps the stage mounted, so it returns without being built
 * anew.
 */
const s = StyleSheet.create({
  // the light of the stage reaches further
  screen: { flex: 1, overflow: "hidden" },
  column: { flex: 1, gap: 6 },
  // on low screens an open panel scrolls, and the overview takes its room from the stage
  stage: { flexGrow: 1, flexShrink: 0 },
  yielding: { flexShrink: 1 },
  covered: { display: "none" },
  panel: { flexShrink: 1 },
});
