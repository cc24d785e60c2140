import type { Box, Place } from "./layout";
import { hasWords } from "./words";

/** In points; less nobody sees. */
const SEEN = 2;

const ACROSS = { at: "x", size: "width" } as const;
const DOWN = { at: "y", size: "height" } as const;
type Axis = typeof ACROSS | typeof DOWN;

const differs = (key: keyof Place, { browser, phone }: Box) =>
  Math.abs(phone[key] - browser[key]) > SEEN;

/** Has another size on a phone, or stands elsewhere although no neighbour has pushed it there. */
function isOff({ at, size }: Axis, box: Box): boolean {
  if (!box.parent || !box.browser.width || !box.browser.height) return false;
  const pushed = box.parent.children.some((neighbour) => differs(size, neighbour));
  return differs(size, box) || (differs(at, box) && !pushed);
}

function outermost(axis: Axis, box: Box): Box[] {
  return isOff(axis, box) ? [box] : box.children.flatMap((child) => outermost(axis, child));
}

function innermost(axis: Axis, box: Box): Box {
  const inner = box.children.find((child) => isOff(axis, child));
  return inner ? innermost(axis, inner) : box;
}

/**
 * What a phone lays out otherwise than the browser. Each difference names the boxes that it goes through,
 * outwards to the first that is the same on both, with their styles: one of those does it.
 */
export function differences(whole: Box): string[] {
  // texts of another width also have another height
  for (const axis of [ACROSS, DOWN]) {
    const found = new Map<string, string>();
    for (const outer of outermost(axis, whole)) {
      const boxes = [outer.parent!];
      for (let box = innermost(axis, outer); box !== outer.parent; box = box.parent!)
        boxes.splice(-1, 0, box);
      const styles = boxes.map(styleOf);
      // the rows of a list differ in figures alone
      const kind = styles
        .slice(-2)
        .join()
        .replace(/[\d.]+/g, "");
      const lines = boxes.map((box, i) => `${describe(box)} { ${styles[i]} }`);
      if (!found.has(kind)) found.set(kind, lines.join("\n  in "));
    }
    if (found.size > 0) return [...found.values()];
  }
  return [];
}

function describe({ element, browser, phone }: Box): string {
  const { testid } = element.dataset;
  const name = testid ?? element.getAttribute("aria-label") ?? element.textContent ?? "";
  const place = ({ x, y, width, height }: Place) =>
    `${[width, height].map(Math.round).join(" × ")} at ${[x, y].map(Math.round).join(", ")}`;
  const change = place(browser) === place(phone) ? "" : `, on a phone ${place(phone)}`;
  return `"${name.trim().slice(0, 40)}" ${place(browser)}${change}`;
}

/** What moves things, as our styles name it: first a box itself, then what is in it. */
const OWN = [
  ...["position", "left", "top", "right", "bottom", "aspectRatio"],
  ...["width", "minWidth", "maxWidth", "height", "minHeight", "maxHeight"],
  ...["flexGrow", "flexShrink", "flexBasis", "alignSelf"],
  ...["marginLeft", "marginTop", "marginRight", "marginBottom"],
  ...["paddingLeft", "paddingTop", "paddingRight", "paddingBottom"],
];
const INNER = ["flexDirection", "flexWrap", "justifyContent", "alignItems", "rowGap", "columnGap"];
const IDLE = /^(auto|none|normal|static|relative|column|nowrap|stretch)$/;

function styleOf({ element, shrinks }: Box): string {
  const style = element.computedStyleMap();
  const names = hasWords(element) ? OWN : [...OWN, ...INNER];
  return names
    .flatMap((name) => {
      const value = String(style.get(name.replace(/[A-Z]/g, "-$&").toLowerCase()));
      // without a width or height nothing is to be seen
      const idle = /^0/.test(value) ? !/^(width|height|flexBasis)/.test(name) : IDLE.test(value);
      return idle || (name === "flexShrink" && !shrinks)
        ? []
        : `${name}: ${value.replace("px", "")}`;
    })
    .join(", ");
}
