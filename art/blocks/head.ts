import { dot, fill, outlined, spot, stroke } from "./details";
import { type Part, part, place } from "./figure";
import { oval } from "./outlines";
import { type Placing, round } from "./path";
import {
  CHEEK,
  EYE,
  type Iris,
  irises,
  MOUTH,
  TONGUE,
  type Tone,
  type ToneName,
  tones,
} from "./tones";

/** Head units: 0, 0 is the middle of the head, which is 200 wide; faces, hair and hats are drawn in them. */
const HEAD =
  "M-96 22C-106 -46 -62 -90 2 -90C66 -90 106 -46 99 16C97 46 80 66 54 77C34 86 -30 88 -56 79C-82 70 -93 50 -96 22Z";

export type Mood =
  | "smile"
  | "open"
  | "grin"
  | "shout"
  | "laugh"
  | "smirk"
  | "sleep"
  | "dummy"
  | "frown"
  | "oh"
  | "tongue"
  | "fangs"
  /** Something hides the mouth. */
  | "none";

/** `happy` eyes are squeezed shut by a laugh, `keen` ones narrowed, `soft` ones half in a dream. */
export type Eyes = "open" | "keen" | "soft" | "sleepy" | "shut" | "happy" | "wink";

/** How far the upper lid hangs: at the nose, over the middle, at the temple. */
const LIDS = { keen: [4, -14, -9], soft: [6, -23, 8], sleepy: [17, 13, 21] } as const;

interface Look {
  skin: Tone;
  iris: Iris;
}

/** An open eye, its lid if it has one; `side` is -1 on the left. */
function ball(side: -1 | 1, { skin, iris }: Look, lid?: keyof typeof LIDS): string {
  const [x, r] = side < 0 ? [-52, 18.5] : [22, 22];
  const [color, light] = irises[iris];
  const eye =
    spot(x, 17, r, 30, EYE) +
    spot(x, 25.5, r - 3.2, 19.5, color) +
    spot(x, 34.5, r * 0.64, 9, light) +
    spot(x, 19, r * 0.44, 12, EYE) +
    dot(x - 6, lid === "sleepy" ? 25 : 6, lid === "sleepy" ? 5 : 9.8, "#fff") +
    dot(x + 8, 30, 4.6, "#fff");
  if (!lid) return eye;
  const [nose, middle, temple] = LIDS[lid];
  const edge = `M${round(x - side * (r + 2))} ${nose}Q${x} ${middle} ${round(x + side * (r + 3))} ${temple}`;
  return eye + fill(`${edge}V-20H${round(x - side * (r + 2))}Z`, skin.base) + stroke(edge, EYE, 6);
}

const closed = (side: -1 | 1) =>
  stroke(side < 0 ? "M-68 18q15 15 30 0" : "M4 18q17 15 35 0", EYE, 7);

const happy = (side: -1 | 1) =>
  stroke(side < 0 ? "M-68 28q15 -30 31 0" : "M4 28q18 -30 37 0", EYE, 8.5);

function eyePair(eyes: Eyes, look: Look): string {
  switch (eyes) {
    case "open":
      return ball(-1, look) + ball(1, look);
    case "wink":
      return ball(-1, look) + happy(1);
    case "shut":
      return closed(-1) + closed(1);
    case "happy":
      return happy(-1) + happy(1);
    default:
      return ball(-1, look, eyes) + ball(1, look, eyes);
  }
}

const LASHES = "M-68 2l-10 -7M-71 13l-11 -2M42 1l10 -8M45 12l12 -4";

function mouth(mood: Mood, line: string): string {
  const shape = (path: string, color: string, width = 4.5) => outlined(path, color, line, width);
  switch (mood) {
    case "smile":
      return stroke("M-28 52q13 12 27 1", line, 6);
    case "frown":
      return stroke("M-29 60q13 -12 28 -1", line, 6);
    case "open":
      return (
        shape("M-31 50q15 7 33 0q1 24 -16 24q-16 0 -17 -24Z", MOUTH) +
        fill("M-25 66q10 -9 22 -1q-4 8 -11 8q-8 0 -11 -7Z", TONGUE)
      );
    case "grin":
      return shape("M-34 49q18 8 40 -1q-2 20 -20 21q-17 0 -20 -20Z", "#fff");
    case "shout":
      return (
        shape("M-36 46q20 -8 42 0q3 32 -20 33q-22 -1 -22 -33Z", MOUTH) +
        fill("M-28 66q13 -10 27 -1q-5 12 -14 12q-10 0 -13 -11Z", TONGUE) +
        fill("M-22 46h14v8h-14Z", "#fff")
      );
    case "laugh":
      return (
        shape("M-38 51Q-14 58 14 49Q18 80 -10 80Q-36 80 -38 51Z", MOUTH) +
        fill("M-28 70q17 -12 33 -1q-6 10 -14 10q-14 0 -19 -9Z", TONGUE) +
        fill("M-31 54Q-14 59 7 53L6 60Q-14 66 -29 61Z", "#fff")
      );
    case "smirk":
      return stroke("M-32 55q20 9 36 -8M2 42q5 3 4 9", line, 6);
    case "sleep":
      return spot(-14, 56, 8, 6, MOUTH);
    case "oh":
      return shape(oval(-14, 58, 10, 11), MOUTH) + spot(-14, 64, 6, 3.5, TONGUE);
    case "tongue":
      return (
        shape("M-20 55q-2 22 10 22q13 0 9 -22Z", TONGUE) + stroke("M-32 50q17 12 37 0", line, 6)
      );
    case "fangs":
      return (
        shape("M-26 55l5 11l6 -9ZM-8 57l6 9l5 -12Z", "#fff", 3.5) +
        stroke("M-34 50q19 12 42 0", line, 6)
      );
    case "none":
      return "";
    case "dummy":
      return (
        outlined(oval(-14, 58, 26, 17), tones.gold.base, tones.gold.line, 5) +
        outlined(oval(-14, 56, 13, 10), tones.red.base, tones.red.line) +
        dot(-18, 52, 3.4, "#fff")
      );
  }
}

export interface Features {
  /** Positive looks determined, negative worried. */
  brow?: number;
  eyes?: Eyes;
  iris?: Iris;
  lashes?: boolean;
  /** Bushy brows that have seen much. */
  bushy?: ToneName;
}

/** The brows, so much lower than usual. */
const browLine = (brow: number, low: number) =>
  `M-68 ${low - 20 - brow}q11 -9 25 ${-2 + brow}M6 ${low - 22 + brow}q15 -9 31 ${3 - brow}`;

function brows({ brow = 0, eyes, bushy }: Features, line: string): string {
  if (bushy) {
    const path = browLine(brow, 5);
    return stroke(path, tones[bushy].line, 20) + stroke(path, tones[bushy].base, 13);
  }
  return eyes === "shut" ? "" : stroke(browLine(brow, 0), line, 6.5);
}

/** A baby's face in head units, looking to the left. */
function face(mood: Mood, tone: Tone, features: Features = {}): string {
  const { eyes = mood === "sleep" ? "shut" : "open", iris = "violet", lashes } = features;
  return [
    spot(-74, 50, 16, 11, CHEEK, 0.45),
    spot(48, 50, 19, 11.5, CHEEK, 0.45),
    lashes ? stroke(LASHES, EYE, 5) : "",
    eyePair(eyes, { skin: tone, iris }),
    brows({ ...features, eyes }, tone.line),
    // a dummy sits where the nose would be seen
    mood === "dummy" ? "" : stroke("M-24 34q-6 5 1 8", tone.line, 5, { opacity: 0.65 }),
    mouth(mood, tone.line),
  ].join("");
}

/** For `onFace`. */
export const freckles = ({ shade }: Tone) =>
  [-86, -75, -64, 37, 48, 60].map((x, i) => dot(x, i % 3 === 1 ? 44 : 38, 3.3, shade)).join("");

export interface HeadLook extends Features {
  /** Any tone for goblins, vampires and painted faces. */
  skin: ToneName;
  mood?: Mood;
  /** Paint or mud on the skin, under eyes and mouth. */
  paint?: string;
  /** More on the face, in head units: a lock of hair, freckles, paint. */
  onFace?: string;
  /** A hood covers it. */
  noEar?: boolean;
  /** Thinner lines round the head than round the rest. */
  weight?: number;
}

/** Ear and head with its face. */
export function head(placing: Placing & { scale: number }, look: HeadLook): Part[] {
  const { skin, mood = "smile", onFace = "", noEar = false, weight } = look;
  const tone = tones[skin];
  const ear = part("ear", oval(89, 26, 16.7, 19), skin, {
    shift: [-5, -5],
    inside: spot(93, 28.6, 7.1, 9.5, tone.shade),
  });
  const skull = part("head", HEAD, skin, {
    shift: [-11, -9],
    weight,
    inside: look.paint,
    over: face(mood, tone, look) + onFace,
  });
  return place(noEar ? [skull] : [ear, skull], placing);
}
