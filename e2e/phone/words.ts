import { MeasureMode, type MeasureFunction } from "yoga-layout/load";

type Size = { width: number; height: number };

/** Or can be written into. */
export const hasWords = (element: Element) =>
  element.matches("input, textarea") ||
  Array.from(element.childNodes).some((node) => node instanceof Text && node.data.trim());

/** As wide as it gets, and free of all that its own place asks of it. */
const ALONE =
  "position: static; flex: 0 1 auto; width: auto; height: auto; margin: 0; border: 0; padding: 0;" +
  "min-width: 0; min-height: 0; max-width: none; max-height: none; transform: none";

/** Styles are told in thousandths, rounded. */
const ROUNDED = 0.01;

function widthOfWords(element: Element): number {
  const { width, paddingLeft, paddingRight, borderLeftWidth, borderRightWidth } =
    getComputedStyle(element);
  const edges = [paddingLeft, paddingRight, borderLeftWidth, borderRightWidth];
  return edges.reduce((left, edge) => left - parseFloat(edge), parseFloat(width)) + ROUNDED;
}

/**
 * Copies of the page's texts, each in a room of its own: however wide the engine makes a text, the browser
 * tells how high it becomes, and need not lay out the whole page again.
 */
export function wordRooms() {
  const house = document.createElement("div");
  house.style.cssText = "position: fixed; visibility: hidden; contain: strict; width: 0; height: 0";

  function measure(element: Element): MeasureFunction {
    const room = document.createElement("div");
    room.style.cssText = "position: absolute; display: flex; align-items: flex-start";
    const copy = element.cloneNode(true) as HTMLElement;
    copy.style.cssText += `;${ALONE}`;
    room.append(copy);
    house.append(room);

    const known = new Map<number, Size>();
    function sizeIn(width: number): Size {
      const size = known.get(width);
      if (size) return size;
      room.style.width = Number.isFinite(width) ? `${width}px` : "max-content";
      known.set(width, copy.getBoundingClientRect());
      return sizeIn(width);
    }
    const shown = widthOfWords(element);
    return (width, widthMode, height, heightMode) => {
      const asked = widthMode === MeasureMode.Undefined ? Infinity : width;
      // whether a text that just fits wraps is a matter of rounding: then it does what it does on the page
      const size = sizeIn(
        Math.abs(asked - shown) < 1 ? shown : Math.min(asked, sizeIn(Infinity).width),
      );
      const highest = heightMode === MeasureMode.Undefined ? Infinity : height;
      return { width: size.width, height: Math.min(highest, size.height) };
    };
  }

  return {
    measure,
    /** To be called once all copies are made: each would have the browser lay out the page anew. */
    open: () => document.body.append(house),
    close: () => house.remove(),
  };
}
