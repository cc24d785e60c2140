/*
 * Sorts the things of the map into runs: stretches of still stamps, each closed by the living
 * picture in front of them. `standingOf` fills separate lists for shadows, bodies and vanishing
 * castles, and `labelsOf` one for the signs above. The order of `things` becomes the order of
 * drawing, so it has to go from back to front. Recordings are asked from the studio by name, which
 * lets equal figures share one.
 */
import type { March } from "@/client/records/trips";
import { posed, type Piece } from "@/marches/figures/piece";
import { castleSprite } from "@/ui/pictures/sprites";
import { arriving, vanishing } from "../balloon/moveMotion";
import { castleBox } from "../things/bodies";
import type { Move } from "../things/moves";
import { nodeMeter } from "../things/nodeMeter";
import { pictureName, type Part, type Placement, type Tag } from "../things/placement";
import { standOn, type Box, type ContentPoint } from "../world/geometry";
import { dome } from "./moving/lights";
import { runList, type Run, type RunList } from "./moving/runs";
import { recordMotion, together } from "./moving/steps";
import { addParts } from "./parts";
import { stampPictures } from "./sheets/looks";
import type { Studio } from "./sheets/studio";
import {
  drawNewLabels,
  isSign,
  recordMeter,
  stampBar,
  stampSigns,
  stampTrack,
} from "./signs/labels";

/** Equal things move at different times. */
const seedOf = ({ tile }: Placement) => 31 * tile.x + tile.y;

/** A still figure as pieces that stand round a point. */
const piecesOf = (parts: Part[], { x, y }: ContentPoint): Piece[] =>
  parts.flatMap((part) => {
    if (!("picture" in part)) return [];
    const { picture, left, top, width, height } = part;
    // A piece is placed by the middle of its lower edge: left 10 and width 20, seen from x 15,
    // give x 5.
    return [posed({ picture, height }, { x: left + width / 2 - x, y: top + height - y })];
  });

const castleAt = (parts: Part[], { top, height }: Box, at: ContentPoint) => ({
  figure: piecesOf(parts, at),
  feet: top + height - at.y,
  height,
});

export type Standing = {
  shadows: Run[];
  bodies: Run[];
  /** Playhouses that vanish where they stood. */
  partings: Run[];
};

/** All that stands on the map, as runs of still and living pictures. */
export function standingOf(studio: Studio, things: Placement[], moves: readonly Move[]): Standing {
  const [shadows, bodies, partings] = [runList(), runList(), runList()];
  for (const thing of things) {
    addParts(studio, shadows, thing.shadow, seedOf(thing));
    // A move with id 7 belongs to the thing with key `o7`. Its shadow is already in the list and
    // stays still while the body arrives.
    const move = moves.find(({ id }) => thing.key === `o${id}`);
    if (!move) {
      addParts(studio, bodies, thing.node, seedOf(thing));
      continue;
    }
    const at = standOn(thing.tile);
    const motion = arriving(castleAt(thing.node, thing.box, at));
    // `act` closes the run, so all that was put before lies behind the arriving figure. The time
    // in the name keeps two moves of one id apart.
    bodies.act(at.x, at.y, studio.show(`arrival${move.id},${move.at}`, move.at, motion));
  }
  // Goes by the moves alone, so a castle also parts when no thing here matches it. Its box and
  // picture come from the old tile and the level in the move.
  for (const { id, from, level, at: since } of moves) {
    const at = standOn(from);
    const box = castleBox(from, level);
    const picture = { picture: pictureName(castleSprite(level)), ...box };
    const motion = vanishing(castleAt([picture], box, at));
    partings.act(at.x, at.y, studio.show(`parting${id},${since}`, since, motion));
  }
  return { shadows: shadows.done(), bodies: bodies.done(), partings: partings.done() };
}

type Bar = Extract<Tag, { bar: unknown }>;

function addBar({ looks, once }: Studio, list: RunList, bar: Bar, trips: Map<number, March>) {
  // The track goes in first, so that the filling lies over it.
  list.put([stampTrack(looks, bar)]);
  if (typeof bar.bar === "number") return list.put(stampBar(looks, bar, bar.bar));
  const meter = nodeMeter(bar.bar, trips.get(bar.bar.occupiedBy ?? NaN));
  // A meter that does not change is stamped like a plain number and needs no recording.
  if (meter.from === meter.to) return list.put(stampBar(looks, bar, meter.from));
  // Bars of one width share the recording, and `meter` picks the step while drawing: a share of
  // 0.5 in 20 steps shows step 10.
  const steps = once(`meter${bar.width}`, () => recordMeter(looks, bar));
  list.act(bar.left, bar.bottom, { kind: "meter", steps, meter });
}

/** The signs over all that stands on the map. `trips` tell how fast nodes are emptied. */
export function labelsOf(studio: Studio, things: Placement[], trips: Map<number, March>): Run[] {
  const { looks, once } = studio;
  const list = runList();
  const tags = things.flatMap(({ label }) => label ?? []);
  drawNewLabels(looks, tags);
  for (const tag of tags) {
    if (isSign(tag)) list.put(stampSigns(looks, [tag]));
    else if ("picture" in tag) list.put(stampPictures(looks, [tag]));
    else if ("bar" in tag) addBar(studio, list, tag, trips);
    else {
      const { left, top, width, height } = tag.dome;
      // Domes of one size share their steps and, with no delay, breathe in time. `until` ends each
      // by itself.
      const steps = once(`dome${width},${height}`, () =>
        recordMotion(looks, together(dome({ width, height }))),
      );
      list.act(left, top, { kind: "loop", steps, delay: 0, until: tag.until });
    }
  }
  return list.done();
}
