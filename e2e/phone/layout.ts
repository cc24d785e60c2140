import { Errata, loadYoga, type Node } from "yoga-layout/load";
import { copyStyle, shrinkingStyles } from "./style";
import { hasWords, wordRooms } from "./words";

/** From the upper left corner of what it stands in. */
export type Place = { x: number; y: number; width: number; height: number };

/** An element of the page, and where the browser and a phone put it. */
export type Box = {
  element: HTMLElement;
  parent: Box | null;
  children: Box[];
  /** On a phone, where room is short. */
  shrinks: boolean;
  browser: Place;
  phone: Place;
};

const engine = loadYoga();

/** Lays out an element, and all that is in it, as a phone does in the same room. */
export async function layOut(root: HTMLElement): Promise<Box> {
  const yoga = await engine;
  const config = yoga.Config.create();
  // as React Native does
  config.setErrata(Errata.All);
  // whole pixels would blur the comparison
  config.setPointScaleFactor(0);
  const rooms = wordRooms();
  const mayShrink = shrinkingStyles();
  const nodes = new Map<Box, Node>();

  function visit(element: HTMLElement, parent: Box | null): Box {
    const browser = placeInBrowser(element, parent);
    const shrinks = mayShrink(element);
    const box: Box = { element, parent, children: [], shrinks, browser, phone: browser };
    const node = yoga.Node.create(config);
    nodes.set(box, node);
    copyStyle(element, node);
    if (!shrinks) node.setFlexShrink(0);

    if (hasWords(element)) node.setMeasureFunc(rooms.measure(element));
    else if (getComputedStyle(element).display.includes("flex")) {
      box.children = childrenOf(element).map((child) => visit(child, box));
      box.children.forEach((child, i) => node.insertChild(nodes.get(child)!, i));
    } else node.setMeasureFunc(() => browser);
    return box;
  }

  const whole = visit(root, null);
  rooms.open();
  const { width, height } = whole.browser;
  const ground = nodes.get(whole)!;
  ground.setWidth(width);
  ground.setHeight(height);
  ground.calculateLayout(width, height);
  for (const [box, node] of nodes) {
    const { left, top, width, height } = node.getComputedLayout();
    box.phone = { x: left, y: top, width, height };
  }
  ground.freeRecursive();
  config.free();
  rooms.close();
  return whole;
}

/** Those that take part in its layout. */
function childrenOf(element: HTMLElement): HTMLElement[] {
  return (Array.from(element.children) as HTMLElement[]).flatMap((child) => {
    const { display, position } = getComputedStyle(child);
    if (display === "contents") return childrenOf(child);
    return display === "none" || position === "fixed" ? [] : [child];
  });
}

function placeInBrowser(element: HTMLElement, parent: Box | null): Place {
  const { position, width, height } = getComputedStyle(element);
  // a drawing does not tell where it stands, and a head that stays in sight stands elsewhere all the time
  if (!(element instanceof HTMLElement) || position === "sticky") {
    return { x: NaN, y: NaN, width: parseFloat(width), height: parseFloat(height) };
  }
  const { offsetLeft, offsetTop, offsetWidth, offsetHeight, offsetParent } = element;
  const size = { width: offsetWidth, height: offsetHeight };
  if (!parent) return { x: 0, y: 0, ...size };
  const room = parent.element;
  return offsetParent === room
    ? { x: offsetLeft + room.clientLeft, y: offsetTop + room.clientTop, ...size }
    : { x: offsetLeft - room.offsetLeft, y: offsetTop - room.offsetTop, ...size };
}
