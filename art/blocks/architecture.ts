import { fill, spot, stroke } from "./details";
import { figure, looks, type Part, part } from "./figure";
import { limb, oval, roundRect, softPolygon } from "./outlines";
import { type Point, round } from "./path";
import { cone, coneSeams, type Round, tower } from "./solids";
import { INK, PAVING, type ToneName, tones } from "./tones";

/** A paved oval with its contact shadow. */
export function paving(y: number, rx: number, ry: number): string {
  return (
    spot(264, y + 10, rx, ry, INK, 0.2) +
    spot(256, y + 3, rx, ry, PAVING.edge) +
    spot(256, y - 2, rx, ry - 1, PAVING.base) +
    spot(254, y - 5, rx - 18, ry - 12, PAVING.stone)
  );
}

export const laidOut = (ground: string, drawing: string) =>
  `  <g id="paving">${ground}</g>\n${drawing}`;

/** A building on its paving; its foot point is (256, 329). `ground` lies flat on the stones: rugs, puddles, rails. */
export const building = (parts: readonly Part[], ground = ""): string =>
  laidOut(paving(330, 146, 72) + ground, figure(parts, looks.building));

/** A little building: what stands close behind it shows above its short paving. */
export const littleBuilding = (parts: readonly Part[], ground = ""): string =>
  laidOut(paving(349, 134, 40) + ground, figure(parts, looks.building));

interface DoorStyle {
  tone?: ToneName;
  frame?: ToneName;
  /** Half the width of the leaf, seen from its front. */
  half?: number;
  /** From the threshold to where the arch begins. */
  rise?: number;
  /** On a round wall the sill runs down towards the middle: how much lower its right end lies. */
  lean?: number;
}

/** An arched wooden door with a frame; (x, y) is the middle of its threshold. On a round wall it turns away from the viewer. */
export function door(x: number, y: number, style: DoorStyle = {}): Part[] {
  const { tone = "wood", frame = "white", half = 23, rise = 43, lean = 0 } = style;
  const turned = lean ? 0.78 : 1;
  const arch = (grow: number, sink: number) => {
    const [w, low, high] = [half * turned + grow, y + sink + lean / 2, y + sink - lean / 2];
    const spring = y - rise - grow / 4;
    const crown = `${round(w)} ${half + grow} 0 0 1`;
    return `M${round(x - w)} ${round(high)}V${round(spring + lean * 0.3)}A${crown} ${round(x + w)} ${round(spring - lean * 0.3)}V${round(low)}Q${round(x)} ${round(low)} ${round(x - w)} ${round(high)}Z`;
  };
  const { shade, line } = tones[tone];
  const planks = [-8, 8].map(
    (dx) => `M${round(x + dx * turned)} ${round(y - rise - half)}V${round(y + 8)}`,
  );
  // one looks at the jamb on the far side
  const jamb = stroke(
    `M${round(x - Math.sign(lean) * half * turned)} ${round(y - rise - half)}V${round(y + 8)}`,
    line,
    11,
    { opacity: 0.6 },
  );
  return [
    part("door-frame", arch(8, 1.5), frame, { shift: [-4, -2] }),
    part("door", arch(0, -1), tone, {
      shift: [-6, -2],
      inside: `<path d="${planks.join("")}" stroke="${shade}" stroke-width="3.5"/>${lean ? jamb : ""}`,
      over: `<circle cx="${round(x + half * turned - 7)}" cy="${round(y - 23)}" r="4.5" fill="${tones.gold.base}" stroke="${line}" stroke-width="2"/>`,
    }),
  ];
}

/** An arched window lit from within; (x, y) is where its arch begins. */
export function window(x: number, y: number, half = 14, height = 22): Part {
  const outline = `M${round(x - half)} ${round(y + height)}V${round(y)}A${half} ${half} 0 0 1 ${round(x + half)} ${round(y)}V${round(y + height)}Z`;
  const bars = `M${round(x - half)} ${round(y + height * 0.4)}H${round(x + half)}M${round(x)} ${round(y - half)}V${round(y + height)}`;
  return part("window", outline, "gold", {
    shift: [3, 4],
    inside: `<path d="${bars}" stroke="${tones.gold.line}" stroke-width="4"/>`,
  });
}

/** A round window lit from within. */
export function porthole(x: number, y: number, r = 15): Part {
  const bars = `M${round(x - r)} ${round(y)}h${2 * r}M${round(x)} ${round(y - r)}v${2 * r}`;
  return part("porthole", oval(x, y, r), "gold", {
    shift: [3, 3],
    inside: `<path d="${bars}" stroke="${tones.gold.line}" stroke-width="4"/>`,
  });
}

/** A striped awning with a scalloped hem, from x1 to x2 along its upper edge. */
export function awning(x1: number, x2: number, y: number, tone: ToneName = "red"): Part {
  const [flare, drop] = [11, 27];
  const [left, right] = [x1 - flare, x2 + flare];
  const count = Math.max(2, Math.round((right - left) / 24));
  const step = (right - left) / count;
  let outline = `M${round(x1)} ${round(y)}H${round(x2)}L${round(right)} ${round(y + drop)}`;
  for (let i = count; i > 0; i--) {
    const [from, to] = [left + i * step, left + (i - 1) * step];
    outline += `C${round(from - step * 0.24)} ${round(y + 39)} ${round(to + step * 0.24)} ${round(y + 39)} ${round(to)} ${round(y + drop)}`;
  }
  const topStep = (x2 - x1) / count;
  const stripes = Array.from({ length: Math.ceil(count / 2) }, (_, i) => {
    const [top, low] = [x1 + 2 * i * topStep, left + 2 * i * step];
    return `M${round(top)} ${round(y - 2)}L${round(low)} ${round(y + drop)}V${round(y + 44)}H${round(low + step)}V${round(y + drop)}L${round(top + topStep)} ${round(y - 2)}Z`;
  });
  const shadow = `M${round(left - 4)} ${round(y + 32)}H${round(right + 4)}v14H${round(left - 4)}Z`;
  return part("awning", `${outline}Z`, "white", {
    shift: [-1, -5],
    inside: fill(stripes.join(""), tones[tone].base) + fill(shadow, INK, 0.16),
  });
}

/** A pennant waving from a pole that stands at (x, y). */
export function flag(x: number, y: number, height: number, tone: ToneName = "red"): Part[] {
  const top = y - height;
  return [
    part("pole", limb(x, y, x, top, 3), "wood", { shift: [-1, 0] }),
    part(
      "flag",
      `M${round(x + 2)} ${round(top)}c14 -8 22 8 38 0l-6 13l6 13c-16 8 -24 -8 -38 0Z`,
      tone,
      { shift: [-3, -5] },
    ),
  ];
}

/** A round chimney standing behind a roof; its mouth is `height` above (x, y). */
export function chimney(x: number, y: number, height: number, tone: ToneName = "red"): Part[] {
  const mouth = y - height;
  const { line } = tones[tone];
  return [
    tower("chimney", [x, y, 17, height], tone),
    part("chimney-top", oval(x, mouth, 17, 8.5), tone, {
      flat: "light",
      inside: spot(x, mouth + 1, 10, 4.6, line),
    }),
  ];
}

/** A wall with teeth along the front rim of a round tower of radius r whose top lies at (x, y). */
export function parapet(
  [x, y, r]: readonly [number, number, number],
  height: number,
  tone: ToneName,
  count = 6,
): Part {
  const reach = r + 3;
  const on = (share: number, up: number): Point => {
    const angle = Math.PI * share;
    return [x - reach * Math.cos(angle), y - up + (reach / 2) * Math.sin(angle)];
  };
  const [gap, tooth] = [height * 0.45, height];
  const teeth = Array.from({ length: count }, (_, i) => {
    const at = (t: number) => (i + t) / count;
    return [
      on(at(0.22), gap),
      on(at(0.22), tooth),
      on(at(0.5), tooth),
      on(at(0.78), tooth),
      on(at(0.78), gap),
    ];
  });
  const foot = Array.from({ length: 13 }, (_, i) => on(1 - i / 12, -5));
  return part("parapet", softPolygon([on(0, gap), ...teeth.flat(), on(1, gap), ...foot], 5), tone, {
    shift: [-0.4 * r, -2],
  });
}

/** A few bricks or biscuits showing on a round wall, for its `inside`. */
export function bricks([x, y, r, h]: Round, color: string): string {
  const spots: [number, number][] = [
    [-0.8, 0.7],
    [-0.45, 0.32],
    [0.15, 0.75],
    [0.5, 0.4],
    [0.1, 0.14],
  ];
  return spots
    .map(([dx, up]) => {
      const sag = (r / 2) * Math.sqrt(1 - dx * dx);
      return fill(roundRect(x + dx * r, y - up * h + sag, 0.32 * r, 0.16 * r, 3), color, 0.7);
    })
    .join("");
}

/** Dots of icing along a round wall, `up` above its foot. */
export function icingDots([x, y, r]: Round, up: number): string {
  const at = `M${round(x - r)} ${round(y - up)}q${round(r)} ${round(0.6 * r)} ${round(2 * r)} 0`;
  return stroke(at, tones.white.base, 8, { dashes: "0.1 17" });
}

/** The shadow of eaves of radius r on the wall below them, for its `inside`; it melts into the wall's own shade. */
export const eavesShadow = (x: number, y: number, r: number, wall: ToneName) =>
  spot(x, y + r * 0.08, r, r / 2, tones[wall].shade);

/** A ring around the front of a round wall of radius r, its upper edge at (x, y). */
export function band(x: number, y: number, r: number, height: number, tone: ToneName): Part {
  const edge = (sweep: 0 | 1) => `A${round(r)} ${round(r / 2)} 0 0 ${sweep}`;
  const outline = `M${round(x - r)} ${round(y)}${edge(0)} ${round(x + r)} ${round(y)}v${height}${edge(1)} ${round(x - r)} ${round(y + height)}Z`;
  return part("band", outline, tone, { shift: [-0.4 * r, -1] });
}

interface TurretStyle {
  wall?: ToneName;
  roof?: ToneName;
  /** From the eaves to the tip. */
  rise?: number;
  /** A ring under the eaves. */
  rim?: ToneName;
  inside?: string;
}

/** A slim tower with a pointed roof. */
export function turret(
  solid: Round,
  { wall = "cream", roof = "blue", rise, rim, inside = "" }: TurretStyle = {},
): Part[] {
  const [x, y, r, h] = solid;
  const eaves: Round = [x, y - h, r * 1.25, rise ?? r * 2.1];
  return [
    tower("turret", solid, wall, {
      inside: inside + eavesShadow(x, y - h + (rim ? 18 : 0), r * 1.2, wall),
    }),
    ...(rim ? [band(x, y - h + r * 0.25, r + 4, 13, rim)] : []),
    cone("turret-roof", eaves, roof, { inside: coneSeams(eaves, tones[roof].line) }),
  ];
}

/** A scalloped hem hanging from the front of a round roof's rim. */
export function valance(x: number, y: number, r: number, drop: number, tone: ToneName): Part {
  const count = Math.max(5, Math.round(r / 10) | 1);
  const on = (i: number): Point => {
    const angle = (Math.PI * i) / count;
    return [x - r * Math.cos(angle), y + (r / 2) * Math.sin(angle)];
  };
  let outline = `M${round(x - r)} ${round(y)}`;
  for (let i = 0; i < count; i++) {
    const [from, to] = [on(i), on(i + 1)];
    const lean = (to[0] - from[0]) * 0.1;
    outline += `C${round(from[0] + lean)} ${round(from[1] + drop * 1.4)} ${round(to[0] - lean)} ${round(to[1] + drop * 1.4)} ${round(to[0])} ${round(to[1])}`;
  }
  outline += `V${round(y - 3)}A${round(r)} ${round(r / 2)} 0 0 1 ${round(x - r)} ${round(y - 3)}Z`;
  return part("valance", outline, tone, { shift: [-4, -4] });
}

/** Pennants on a string that sags between two points. */
export function bunting(
  [x1, y1]: Point,
  [x2, y2]: Point,
  sag: number,
  colors: readonly ToneName[],
): Part[] {
  const count = Math.max(2, Math.round(Math.hypot(x2 - x1, y2 - y1) / 19));
  const at = (t: number): Point => [x1 + (x2 - x1) * t, y1 + (y2 - y1) * t + 4 * sag * t * (1 - t)];
  return Array.from({ length: count }, (_, i) => {
    const [[ax, ay], [bx, by]] = [at((i + 0.06) / count), at((i + 0.94) / count)];
    const tip = `${round((ax + bx) / 2)} ${round((ay + by) / 2 + 18)}`;
    return part(
      "pennant",
      `M${round(ax)} ${round(ay)}L${round(bx)} ${round(by)}L${tip}Z`,
      colors[i % colors.length],
      { shift: [-2, -2], weight: 0.7 },
    );
  });
}
