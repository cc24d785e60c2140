/*
 * Plays the replay of one won guardian fight over its plot. The fighters are chosen once from the
 * player's state, get their places around the guardian from fightPlaces, and run there from the
 * keep, while the loot springs up as treats. One clock is shared by all figures, so that they keep
 * step, and the timers for the phone's buzzes follow the same table of beats. Sizes are shares of
 * the layout's sprite, so the fight grows with the City.
 */
import { memo, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { haptic } from "@/client/phone/haptics";
import type { GuardianWin } from "@/client/records/player";
import { guardianAt, RESOURCE_TYPES } from "@/rules";
import { useClock } from "@/ui/motion/clock";
import { monsterSprite } from "@/ui/pictures/sprites";
import { formatCompact } from "@/ui/text/format";
import type { CityLayout } from "../plan/cityLayout";
import { groupOf } from "../plots/groups";
import { fightersOf, fightPlaces, treatSpread } from "./fighters";
import { BEATS, BITS } from "./fightMotion";
import { Bit, FightingBaby, TickledGuardian, Treat } from "./figures";

/** Treats spring so high over the fighters' heads that their worth can be read. */
const OVER_HEADS = 80;

type Props = {
  win: GuardianWin;
  /** Won as well, and seen later. */
  waiting: GuardianWin[];
  layout: CityLayout;
};

/** Replays on its plot how a guardian was tickled to sleep. Of what happens meanwhile, only a new win draws it anew. */
export const FightScene = memo(function FightScene({ win, waiting, layout }: Props) {
  const clock = useClock(true);
  // The waiting wins are passed along too, since the store already contains their outcome although
  // the player hasn't seen them yet.
  const [fighters] = useState(() => {
    // once: who is at home may change while they fight
    const { me } = useGame.getState();
    return me ? fightersOf(me, win, waiting) : [];
  });
  // Set once for each mount. The scene above keys this component by plot, so the next win on
  // another plot mounts it anew and starts its own timers.
  useEffect(() => {
    const timers = [
      ...BEATS.bumps.map((ms) => setTimeout(() => haptic("tap"), ms)),
      setTimeout(() => haptic("success"), BEATS.fall),
    ];
    // Without this, a fight that is taken off the screen early would go on buzzing.
    return () => timers.forEach(clearTimeout);
  }, []);

  const { kind, titan } = guardianAt(win.spot);
  const { x, base } = layout.plot(win.spot);
  const { sprite, keepX, keepBase } = layout;
  // With a sprite of 200, a titan is 100 wide and any other guardian 38.
  const figure = { width: (titan ? 0.5 : 0.19) * sprite, sprite: monsterSprite(kind) };
  // The group's width is counted in figures: if across is 2 and a figure is 38 wide, the group
  // takes 76. Each place is in figure widths as well, and an x of 0.5 means the middle of the
  // group.
  const { places, across } = groupOf(titan);
  const width = across * figure.width;
  // The aspect is width over height, so dividing by it gives the height.
  const height = figure.width / figure.sprite.aspect;
  const at = { x, base: base + 0.12 * sprite };
  const fighter = (titan ? 0.3 : 0.22) * sprite;
  const runners = fightPlaces(fighters, {
    at,
    from: { x: keepX, base: keepBase },
    width,
    height: fighter,
  });
  // Called twice: those behind are drawn before the guardian and the others after it, since later
  // siblings cover earlier ones.
  const run = (behind: boolean) =>
    runners
      .filter((runner) => runner.behind === behind)
      .map((runner) => <FightingBaby key={runner.id} clock={clock} {...runner} />);
  // Loot that is missing or 0 gets no treat, which is also why the next line may take the amount
  // as given. Treats, worth and aside share one order and are matched by index, so none of them
  // may be filtered or sorted alone.
  const treats = RESOURCE_TYPES.filter((type) => (win.loot[type] ?? 0) > 0);
  const worth = treats.map((type) => `+${formatCompact(win.loot[type]!)}`);
  const aside = treatSpread(worth, x, width, layout.W);

  return (
    <View style={s.scene} testID="fight">
      {run(true)}
      <View style={[s.group, { left: x - width / 2, top: at.base - height, width, height }]}>
        {places.map((place, order) => (
          <TickledGuardian
            key={order}
            clock={clock}
            {...figure}
            height={height}
            giant={titan}
            order={order}
            left={width / 2 + (place.x - 0.5) * figure.width}
            up={place.up * figure.width}
            mirrored={place.mirrored}
            giggles={order === places.length - 1}
          />
        ))}
        {BITS.map((_, i) => (
          <Bit key={i} clock={clock} i={i} width={width} height={height} />
        ))}
        {treats.map((type, i) => (
          <Treat
            key={type}
            clock={clock}
            type={type}
            worth={worth[i]}
            aside={aside[i]}
            high={fighter + OVER_HEADS - 0.55 * height}
            top={0.45 * height}
          />
        ))}
      </View>
      {run(false)}
    </View>
  );
});

/**
 * The scene fills its parent, so it must let touches through to the buildings and plots below.
 */
const s = StyleSheet.create({
  scene: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  group: { position: "absolute" },
});
