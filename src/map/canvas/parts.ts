/*
 * Translates the parts of a thing into entries of a run list: pictures that stay are put, while
 * turning lights, loops and fires are added as acts at a point. Steps of loops are recorded
 * through `studio.once`, so things with the same key share them and differ in place and delay
 * alone.
 */
import { RAYS_MS, RIVER_MS, ROYAL_RAYS_MS } from "@/quests/crib/cribMotion";
import type { CribLight, Hopper, Part } from "../things/placement";
import type { Box } from "../world/geometry";
import { hops } from "./moving/hops";
import { beam, cribStars, fire, ripples, snores } from "./moving/lights";
import type { RunList } from "./moving/runs";
import { recordMotion, together } from "./moving/steps";
import { stampPictures } from "./sheets/looks";
import { still } from "./sheets/stamps";
import type { Studio } from "./sheets/studio";

/** Something as wide as a box that turns round the box's middle. */
export function turn(
  { looks }: Studio,
  list: RunList,
  picture: string,
  box: Box,
  ms: number,
  flat: boolean,
) {
  // The box's height sets only the middle, the picture is a square round (0, 0). A box of 100 by
  // 60 at (10, 20) gives a square from -50 to 50, turning round (60, 50).
  const { width } = box;
  const side = { left: -width / 2, top: -width / 2, width, height: width };
  const look = still(stampPictures(looks, [{ picture, ...side }]));
  list.act(box.left + width / 2, box.top + box.height / 2, {
    kind: "turn",
    picture: look,
    ms,
    flat,
  });
}

function addLight(studio: Studio, list: RunList, light: CribLight, box: Box) {
  const { looks, once } = studio;
  const { left, top, width, height } = box;
  const middle = left + width / 2;
  const loop = (x: number, y: number, name: string, make: typeof beam) => {
    // The name alone is the key: `make` sees the first box, and later lights of that name reuse
    // its steps at their own x and y.
    const steps = once(name, () => recordMotion(looks, make(box)));
    list.act(x, y, { kind: "loop", steps, delay: 0 });
  };
  switch (light) {
    case "river":
      turn(studio, list, "river0", box, RIVER_MS, true);
      // Opposite sign and a longer time: 6000 would become -10000.
      turn(studio, list, "river1", box, -RIVER_MS / 0.6, true);
      break;
    case "rays":
      list.put(stampPictures(looks, [{ picture: "halo", ...box }]));
      turn(studio, list, "rays", box, RAYS_MS, false);
      break;
    case "royalRays":
      list.put(stampPictures(looks, [{ picture: "royalHalo", ...box }]));
      turn(studio, list, "royalRays", box, ROYAL_RAYS_MS, false);
      break;
    case "beam":
      loop(middle, top + height, "beam", beam);
      break;
    case "ripples":
      loop(middle, top + height / 2, "ripples", ripples);
      break;
    case "won":
      loop(left, top, "cribStars", cribStars);
      loop(left, top, "snores", snores);
  }
}

/** Who hops in the same place hops in one movement. */
function addHoppers({ looks, once }: Studio, list: RunList, hoppers: Hopper[], seed: number) {
  // The first hopper gives the place for all, so the list must not be empty.
  const [{ picture, left, top, width, height }] = hoppers;
  const [x, y] = [left + width / 2, top + height];
  const name = [picture, hoppers.length, width].join();
  const steps = once(name, () => recordMotion(looks, hops(hoppers, x, y)));
  list.act(x, y, { kind: "loop", steps, delay: 7919 * seed });
}

const isHopper = (part: Part): part is Hopper => "hop" in part;

/** What a thing is drawn of. `seed` gives those who hop times of their own. */
export function addParts(studio: Studio, list: RunList, parts: Part[], seed: number) {
  for (const part of parts) {
    // Must come before the test for `picture`, since hoppers have one too and would be put as
    // still pictures. They are gathered after the loop to share one movement.
    if (isHopper(part)) continue;
    if ("picture" in part) list.put(stampPictures(studio.looks, [part]));
    else if ("light" in part) addLight(studio, list, part.light, part.box);
    else {
      const { left, top, width, height } = part.fire;
      const burn = () => recordMotion(studio.looks, together(fire({ width, height })));
      // Fires of equal height share the steps of the first one recorded.
      const steps = studio.once(`fire${height}`, burn);
      list.act(left, top, { kind: "loop", steps, delay: 7919 * seed, until: part.until });
    }
  }
  const hoppers = parts.filter(isHopper);
  if (hoppers.length > 0) addHoppers(studio, list, hoppers, seed);
}
