import { colors } from "@/ui/theme";
import type { Tag } from "../../things/placement";
import { PLATES } from "../../things/plates";
import { recordSteps, type Steps } from "../moving/steps";
import type { Looks, Wanted } from "../sheets/looks";
import { cut, type Cut } from "../sheets/sheet";
import { UNMOVED, type Stamp } from "../sheets/stamps";
import { BAR_BORDER, barFill, barTrack, TIP } from "./signs";

type Badge = Extract<Tag, { badge: string }>;
type Plate = Extract<Tag, { plate: string }>;
type Bar = Extract<Tag, { bar: unknown }>;

export const isSign = (tag: Tag): tag is Badge | Plate => "badge" in tag || "plate" in tag;

function lookOf({ signs }: Looks, sign: Badge | Plate): Wanted {
  if ("badge" in sign) {
    const { badge, color } = sign;
    return { name: `badge${color}${badge}`, sketch: () => signs.badge(badge, color) };
  }
  const { plate, text } = sign;
  return { name: `plate${plate}${text}`, sketch: () => signs.plate(plate, text) };
}

const trackLook = (width: number): Wanted => ({
  name: `track${width}`,
  sketch: () => barTrack(width),
});

/** Monsters are red, what lies in a node is green. */
function fillLook({ bar, width }: Bar): Wanted {
  const color = typeof bar === "number" ? colors.red : "#5fd35f";
  return { name: `bar${color}${width}`, sketch: () => barFill(width, color) };
}

/** Draws all signs and bars that are new on one sheet. */
export function drawNewLabels(looks: Looks, tags: Tag[]) {
  looks.find(
    tags.flatMap((tag) => {
      if (isSign(tag)) return lookOf(looks, tag);
      return "bar" in tag ? [trackLook(tag.width), fillLook(tag)] : [];
    }),
  );
}

/** Badges and names at their places. */
export function stampSigns(looks: Looks, signs: (Badge | Plate)[]): Stamp[] {
  const found = looks.find(signs.map((sign) => lookOf(looks, sign)));
  return signs.map((sign, i) => {
    const look = found[i];
    if ("badge" in sign) {
      const width = 22 * look.aspect;
      return { ...UNMOVED, look, width, x: sign.left + width / 2, y: sign.bottom };
    }
    const tip = "tip" in PLATES[sign.plate] ? TIP : 0;
    const width = (PLATES[sign.plate].height + tip) * look.aspect;
    return { ...UNMOVED, look, width, x: sign.x, y: sign.bottom + tip };
  });
}

/** The left part of a picture. */
const part = ({ image, x, y, width, height }: Cut, share: number): Cut =>
  cut(image, x, y, width * share, height);

/** What a bar shows, from where its ground begins. */
function filled(looks: Looks, bar: Bar, share: number): Stamp[] {
  if (share <= 0) return [];
  const [look] = looks.find([fillLook(bar)]);
  const long = (bar.width - 2 * BAR_BORDER) * share;
  const place = { x: BAR_BORDER + long / 2, y: -BAR_BORDER };
  return [{ ...UNMOVED, ...place, look: part(look, share), width: long }];
}

/** A bar's ground. */
export function stampTrack(looks: Looks, { left, bottom, width }: Bar): Stamp {
  const [look] = looks.find([trackLook(width)]);
  return { ...UNMOVED, look, width, x: left + width / 2, y: bottom };
}

export const stampBar = (looks: Looks, bar: Bar, share: number): Stamp[] =>
  filled(looks, bar, share).map((stamp) => ({
    ...stamp,
    x: bar.left + stamp.x,
    y: bar.bottom + stamp.y,
  }));

/** About two for each of its points. */
const METER_STEPS = 80;

/** A bar from empty to full, for those that drain before the player's eyes. */
export const recordMeter = (looks: Looks, bar: Bar): Steps =>
  recordSteps(
    Array.from({ length: METER_STEPS + 1 }, (_, i) => filled(looks, bar, i / METER_STEPS)),
  );
