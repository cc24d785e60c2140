import { oval, type Drawing, type Shape } from "@/ui/pictures/Drawn";
import { colors } from "@/ui/theme";

const WIDTH = 240;
const MIDDLE = WIDTH / 2;
/** Seen from above like all that lies on the ground: half as deep as wide. */
const RX = 112;
const RY = RX / 2;
const TOP = RY + 6;
const TALL = 26;
const HEIGHT = TOP + RY + TALL + 6;

/** A point of the cake's edge, from its left end along the front to its right end. */
const edge = (share: number, down = 0) => {
  const angle = share * Math.PI;
  const x = MIDDLE - RX * Math.cos(angle);
  const y = TOP + RY * Math.sin(angle) + down;
  return `${x.toFixed(1)} ${y.toFixed(1)}`;
};

const arc = (end: string) => `A${RX} ${RY} 0 0 0 ${end}`;

/** How far each drop of icing runs down. */
const DROPS = [9, 16, 10, 19, 12, 17, 8, 14, 9];

const drops = DROPS.map((drop, i) => {
  const at = (part: number, down: number) => edge((i + part) / DROPS.length, down);
  return `C${at(0.15, drop)} ${at(0.85, drop)} ${at(1, 0)}`;
});
const icing = `M${edge(0)}${drops.join("")}${arc(edge(0))}Z`;
const cake = `M${edge(0)}L${edge(0, TALL)}${arc(edge(1, TALL))}L${edge(1)}${arc(edge(0))}Z`;
const cream = `M${edge(0, 15)}L${edge(0, 24)}${arc(edge(1, 24))}L${edge(1, 15)}A${RX} ${RY} 0 0 1 ${edge(0, 15)}Z`;
const shade = `M${edge(0.66)}L${edge(0.66, TALL)}${arc(edge(1, TALL))}L${edge(1)}Z`;

const SPRINKLES = ["#ef5a3c", "#3fa7ea", "#62c346", "#ffc83d", "#ff9cc2"];

/** Sprinkles lie around the place where the hero stands. */
const sprinkles = Array.from({ length: 22 }, (_, i): Shape => {
  const angle = 2.4 * i;
  const out = 0.66 + 0.22 * ((i * 0.37) % 1);
  const x = MIDDLE + out * RX * Math.cos(angle);
  const y = TOP + out * RY * Math.sin(angle);
  const [dx, dy] = [4 * Math.cos(3 * i), 2.5 * Math.sin(3 * i)];
  return {
    d: `M${(x - dx).toFixed(1)} ${(y - dy).toFixed(1)}l${(2 * dx).toFixed(1)} ${(2 * dy).toFixed(1)}`,
    stroke: SPRINKLES[i % SPRINKLES.length],
    strokeWidth: 3.5,
  };
});

/** Where the hero's feet stand: nearer to the front than to the back. */
const STAND = TOP + 0.3 * RY;
export const PODIUM_STAND = (HEIGHT - STAND) / WIDTH;

/** The iced cake that heroes stand on, with a layer of cream in the colour of their rarity. */
export const podium = (color: string): Drawing => ({
  width: WIDTH,
  height: HEIGHT,
  shapes: [
    { d: cake, fill: colors.outline, stroke: colors.outline, strokeWidth: 8 },
    { d: cake, fill: "#d9ad6c" },
    { d: cream, fill: color },
    { d: shade, fill: "rgba(10,8,30,0.22)" },
    { d: icing, fill: "#fff6dd", stroke: colors.outline, strokeWidth: 2.5 },
    { d: oval(MIDDLE, TOP, RX - 9, RY - 6), fill: "#fbe9c0" },
    ...sprinkles,
    { d: oval(MIDDLE, STAND, 60, 17), fill: "rgba(74,44,18,0.3)" },
  ],
});
