import { dot, fill, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { head } from "../../blocks/head";
import { hats } from "../../blocks/headwear";
import { star } from "../../blocks/marks";
import { limb, oval } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { plaster } from "../../blocks/treats";

const { cream, gold, skinB, white } = tones;

const rattle: Part[] = [
  part("rattle-stick", limb(42, 334, 34, 276, 6), "white", { shift: [-2, -2] }),
  part("rattle", oval(33, 262, 22), "red", {
    inside: fill("M0 252Q30 268 60 250V264Q30 282 0 266Z", white.base),
    over: fill(star(33, 264, 11), gold.base) + dot(26, 249, 3.6, "#ffffff"),
  }),
];

const NOODLES = "M-36 -62q-9 14 0 26t0 24M-16 -66q9 10 0 20t2 18";

const supper = part("noodles", oval(-26, -62, 12, 3), "cream", {
  inlaid: true,
  over: stroke(NOODLES, cream.line, 13) + stroke(NOODLES, cream.light, 6.5),
});

/** The Crawler: up on his knees, noodles left in his helmet. */
export function recruit(): string {
  const headAt = { x: 107, y: 188, scale: 0.85 };
  const knee = (x: number) => part("knee", oval(x, 352, 24, 22), "skinB");
  const foot = (x: number) => part("foot", oval(x, 361, 16, 13), "skinB", { shift: [-4, -4] });
  const hand = (x: number, y: number) => part("hand", oval(x, y, 15), "skinB", { shift: [-4, -4] });
  return figure(
    [
      foot(38),
      foot(176),
      part("arm", limb(76, 274, 52, 304, 16, 13), "skinB"),
      part(
        "tummy",
        "M70 250C50 280 46 318 56 342C76 356 138 356 158 342C168 318 164 280 144 250Z",
        "skinB",
        { over: stroke("M103 296q5 6 10 0", skinB.line, 4.5) },
      ),
      part(
        "nappy",
        "M47 310C82 324 132 324 167 310C175 336 166 360 146 371H68C48 360 39 336 47 310Z",
        "white",
      ),
      knee(66),
      knee(148),
      plaster(148, 350, 0.3, -25),
      ...head(headAt, { skin: "skinB", mood: "dummy" }),
      ...place([...hats.saucepan(92, -200), supper], headAt),
      ...rattle,
      hand(42, 312),
      part("arm", limb(140, 274, 164, 300, 16, 13), "skinB"),
      hand(168, 309),
    ],
    looks.baby,
  );
}
