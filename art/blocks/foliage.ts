import { stroke } from "./details";
import { type Part, part } from "./figure";
import { oval } from "./outlines";
import { type Tone, type ToneName, tones } from "./tones";

/** A cloud of leaves grown together from round tufts; the light catches the first few. */
export function leaves(
  tone: Tone | ToneName,
  lit: number,
  ...tufts: readonly (readonly [x: number, y: number, r: number])[]
): Part {
  const { light } = typeof tone === "string" ? tones[tone] : tone;
  const gleams = tufts
    .slice(0, lit)
    .map(([x, y, r]) =>
      stroke(
        `M${x - r * 0.68} ${y - r * 0.1}q${r * 0.08} ${-r * 0.46} ${r * 0.52} ${-r * 0.58}`,
        light,
        13,
      ),
    );
  return part("leaves", tufts.map((tuft) => oval(...tuft)).join(""), tone, {
    shift: [-15, -14],
    inside: gleams.join(""),
  });
}
