/*
 * Hands an element's computed style to a layout node, and tells which elements may shrink.
 * `copyStyle` reads the CSS words and lengths and looks the words up in the tables here, falling
 * back where a word is missing. `shrinkingStyles` reads the page's rules once and returns a test.
 * The caller runs that test beside `copyStyle` and sets shrink to 0 afterwards where the test says
 * no.
 */
import {
  Align,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  Overflow,
  PositionType,
  Wrap,
  type Node,
} from "yoga-layout/load";

const EDGES = { left: Edge.Left, top: Edge.Top, right: Edge.Right, bottom: Edge.Bottom };

// words that are missing here mean what a phone does anyway
const DIRECTIONS: Record<string, FlexDirection> = {
  row: FlexDirection.Row,
  "row-reverse": FlexDirection.RowReverse,
  "column-reverse": FlexDirection.ColumnReverse,
};
const WRAPS: Record<string, Wrap> = { wrap: Wrap.Wrap, "wrap-reverse": Wrap.WrapReverse };
const JUSTIFIES: Record<string, Justify> = {
  center: Justify.Center,
  "flex-end": Justify.FlexEnd,
  "space-between": Justify.SpaceBetween,
  "space-around": Justify.SpaceAround,
  "space-evenly": Justify.SpaceEvenly,
};
const ALIGNS: Record<string, Align> = {
  "flex-start": Align.FlexStart,
  center: Align.Center,
  "flex-end": Align.FlexEnd,
  stretch: Align.Stretch,
  baseline: Align.Baseline,
  "space-between": Align.SpaceBetween,
  "space-around": Align.SpaceAround,
  "space-evenly": Align.SpaceEvenly,
};

/** Tells the engine how an element is styled. */
export function copyStyle(element: Element, node: Node) {
  // Unlike `getComputedStyle`, this keeps percentages and "auto" instead of the pixels the browser
  // made of them, so the engine has to work them out itself.
  const style = element.computedStyleMap();
  const word = (name: string) => String(style.get(name));
  // 12px becomes 12 and 50% becomes "50%". Words such as "auto", "none" or "normal" become
  // undefined, which leaves the value unset.
  const length = (name: string) => {
    const value = style.get(name);
    if (!(value instanceof CSSUnitValue)) return undefined;
    return value.unit === "percent" ? (`${value.value}%` as const) : value.value;
  };

  node.setWidth(length("width"));
  node.setHeight(length("height"));
  node.setMinWidth(length("min-width"));
  node.setMinHeight(length("min-height"));
  node.setMaxWidth(length("max-width"));
  node.setMaxHeight(length("max-height"));
  // "auto" or "3 / 2"
  const [width, height] = word("aspect-ratio").split("/").map(Number);
  // "3 / 2" gives 1.5; "auto" has no second part, so no ratio is set.
  if (height) node.setAspectRatio(width / height);

  for (const [side, edge] of Object.entries(EDGES)) {
    const margin = `margin-${side}`;
    // "auto" has to be passed by name, since `length` would drop it and the margin would no longer
    // take up free room.
    node.setMargin(edge, word(margin) === "auto" ? "auto" : length(margin));
    node.setPadding(edge, length(`padding-${side}`));
    node.setBorder(edge, parseFloat(word(`border-${side}-width`)));
    node.setPosition(edge, length(side));
  }
  if (word("position") === "absolute") node.setPositionType(PositionType.Absolute);

  node.setFlexGrow(Number(word("flex-grow")));
  node.setFlexShrink(Number(word("flex-shrink")));
  node.setFlexBasis(length("flex-basis") ?? "auto");
  node.setAlignSelf(ALIGNS[word("align-self")] ?? Align.Auto);

  node.setFlexDirection(DIRECTIONS[word("flex-direction")] ?? FlexDirection.Column);
  node.setFlexWrap(WRAPS[word("flex-wrap")] ?? Wrap.NoWrap);
  node.setJustifyContent(JUSTIFIES[word("justify-content")] ?? Justify.FlexStart);
  node.setAlignItems(ALIGNS[word("align-items")] ?? Align.Stretch);
  node.setAlignContent(ALIGNS[word("align-content")] ?? Align.FlexStart);
  node.setGap(Gutter.Row, length("row-gap"));
  node.setGap(Gutter.Column, length("column-gap"));
  if (/auto|scroll/.test(word("overflow"))) node.setOverflow(Overflow.Scroll);
}

/**
 * Tells which elements may shrink where room is short: browsers shrink all texts and pictures, phones only what
 * its own style allows to.
 */
export function shrinkingStyles(): (element: HTMLElement) => boolean {
  const rules = Array.from(document.styleSheets).flatMap(({ cssRules }) => Array.from(cssRules));
  // `flex: 1` counts too, since the shorthand fills in `flexShrink`. Rules nested in a media query
  // are not looked into.
  const classes = rules.filter(
    (rule): rule is CSSStyleRule => rule instanceof CSSStyleRule && rule.style.flexShrink !== "",
  );
  const shrinking = classes.map(({ selectorText }) => selectorText).join();
  // The computed value alone cannot decide: it is 1 both by default and where a style asks for it.
  // So an inline style or a matching rule must also name it.
  return (element) =>
    element.computedStyleMap().get("flex-shrink")?.toString() !== "0" &&
    (element.style.flexShrink !== "" || element.matches(shrinking));
}
