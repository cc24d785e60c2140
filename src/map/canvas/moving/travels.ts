/*
 * Turns trips into what the canvas plays: runs for what stays in its place, travellers for what
 * moves along a leg. A teleport becomes a balloon flight, any other trip a walker with its dashed
 * way, and a returning march with a battle adds a fight at its target. The inner functions all
 * fill the same lists, so the order of trips and of calls decides what covers what. `now` goes
 * only into the start of fights; places on the way are worked out while drawing.
 */
import type { March } from "@/client/records/trips";
import { fight, fightStartsAt } from "@/marches/figures/fight";
import { targetRing } from "@/marches/figures/targetRing";
import { colors } from "@/ui/theme";
import {
  flightDots,
  flightShadow,
  liftOf,
  runeGlow,
  sparkle,
  sparkleLag,
  SPARKLES,
  wizard,
} from "../../balloon/flight";
import { endOf, legOf, startOf, targetOf } from "../../trips/legs";
import { DASH, pathIn } from "../../trips/paths";
import type { ShownTrip } from "../../trips/shownTrips";
import { tripFigure } from "../../trips/tripFigure";
import { TW, type ContentPoint, type Window } from "../../world/geometry";
import { turn } from "../parts";
import { stampPictures } from "../sheets/looks";
import type { Studio } from "../sheets/studio";
import { runList, type Run } from "./runs";
import { recordMotion, together } from "./steps";
import type { Traveller } from "./travellers";

export type Travels = {
  /** Ways, rings and rune circles. */
  ground: Run[];
  /**
   * Only flights put shadows here.
   */
  shadows: Traveller[];
  walkers: Traveller[];
  fights: Run[];
  /** The ways of balloons. */
  dots: Run[];
  flyers: Traveller[];
};

/** All trips of a window. */
export function travelsOf(
  studio: Studio,
  trips: ShownTrip[],
  windows: Window[],
  now: number,
): Travels {
  const { looks, once } = studio;
  const [ground, fights, dots] = [runList(), runList(), runList()];
  const [shadows, walkers, flyers]: Traveller[][] = [[], [], []];

  function addPath({ march, color, mine }: ShownTrip) {
    const paths = windows.flatMap((win) => pathIn(win, march, mine) ?? []);
    if (paths.length === 0) return;
    // One march has one direction, so the first path gives the angle for the dashes of all
    // windows.
    const [{ cos, sin }] = paths;
    const dashes = paths.flatMap((path) => path.dashes);
    const look = { picture: `dash${color}`, left: 0, top: 0, width: DASH + 2, height: 6 };
    // One stamp is made and copied for each dash; only tilt and place differ.
    const [dash] = stampPictures(looks, [look]);
    // a dash hangs on the middle of its lower edge
    const [x, y] = [(DASH / 2) * cos - 2 * sin, (DASH / 2) * sin + 2 * cos];
    const tilt = (Math.atan2(sin, cos) * 180) / Math.PI;
    ground.put(dashes.map((from) => ({ ...dash, tilt, x: from.x + x, y: from.y + y })));
  }

  function addWalker(trip: ShownTrip) {
    const { march, color, resource } = trip;
    const leg = legOf(march);
    addPath(trip);
    // Only monsters and castles get a ring, and only on the way out. It is recorded once for each
    // colour.
    if (march.phase === "outbound" && (march.kind === "monster" || march.kind === "castle")) {
      const ring = march.kind === "castle" ? colors.red : color;
      const pulse = once(`ring${ring}`, () => recordMotion(looks, targetRing(ring)));
      ground.act(leg.to.x, leg.to.y, { kind: "loop", steps: pulse, delay: 0 });
    }
    const { name, motions } = tripFigure(march, color, resource);
    // The name alone decides which recording is used, so figures that differ must have different
    // names.
    const figure = once(name, () => recordMotion(looks, together(motions)));
    // The delay sets ids 1 and 2 apart by 97 ms. A leg that starts later than its phase keeps the
    // walker unseen until then.
    walkers.push({
      leg,
      steps: figure,
      delay: 97 * march.id,
      appears: leg.startsAt > march.phaseStartedAt,
    });
  }

  function addFight(march: March) {
    if (march.phase !== "returning" || !march.battle) return;
    const { at } = march.battle;
    // On the way back the march ends at home, so the fight gets home as seen from the target,
    // where it is played.
    const [target, home] = [targetOf(march), endOf(march)];
    const motion = fight(march, { x: home.x - target.x, y: home.y - target.y }, TW);
    const show = studio.show(`fight${march.id},${at}`, fightStartsAt(at, now), motion);
    // There may be no show to play; the fight is then left out.
    if (show) fights.act(target.x, target.y, show);
  }

  function addRunes({ x, y }: ContentPoint, size: number) {
    const glow = once(`runeGlow${size}`, () => recordMotion(looks, runeGlow(size)));
    // The glow goes in before the circle, so it lies beneath it.
    ground.act(x, y, { kind: "loop", steps: glow, delay: 0 });
    const box = { left: x - size / 2, top: y - size / 2, width: size, height: size };
    turn(studio, ground, "runes", box, 6000, true);
  }

  function addFlight(march: March) {
    const [from, to] = [startOf(march), endOf(march)];
    const leg = legOf(march);
    const lift = liftOf(from, to);
    addRunes(from, 1.9 * TW);
    addRunes(to, 1.5 * TW);
    // These steps follow the way, not the time: with 32 of them, half way shows step 16. Without a
    // lift the shadow stays on the ground.
    const shadow = once("flightShadow", () => recordMotion(looks, flightShadow, 32));
    shadows.push({ leg, steps: shadow, rounds: 1 });
    const places = windows.flatMap((win) => flightDots(from, to, win));
    const dot = { picture: "flightDot", width: 6, height: 4 };
    dots.put(
      stampPictures(
        looks,
        places.map(({ x, y }) => ({ ...dot, left: x - 3, top: y - 2 })),
      ),
    );

    const way = Math.hypot(to.x - from.x, to.y - from.y);
    for (const i of SPARKLES) {
      // The lag is a share of the flight: 0.1 of 10000 ms sets a sparkle off 1000 ms late. It
      // still vanishes when the flight itself ends, before its own leg is over.
      const late = sparkleLag(i, way, lift) * (leg.endsAt - leg.startsAt);
      flyers.push({
        leg: { ...leg, startsAt: leg.startsAt + late, endsAt: leg.endsAt + late },
        steps: once(`sparkle${i}`, () => recordMotion(looks, sparkle(i), 16)),
        lift,
        rounds: 2000 / 90,
        appears: true,
        until: leg.endsAt,
      });
    }
    const right = to.x > from.x;
    const flying = once(`wizard${right}`, () => recordMotion(looks, wizard(right)));
    // Comes after the sparkles, so the wizard is drawn over them. A flight straight up or down
    // counts as not going right.
    flyers.push({ leg, steps: flying, lift });
  }

  for (const trip of trips) {
    if (trip.march.kind === "teleport") addFlight(trip.march);
    else addWalker(trip);
    addFight(trip.march);
  }
  // `done` also closes the still stamps that no living picture followed; without it they would be
  // lost.
  return {
    ground: ground.done(),
    shadows,
    walkers,
    fights: fights.done(),
    dots: dots.done(),
    flyers,
  };
}
