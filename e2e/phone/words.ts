import type { MeasureFunction } from "yoga-layout/load";

type Size = { width: number; height: number };

/** Or can be written into. */
export const hasWords = (element: Element) =>
  element.matches("input, textarea") ||
  Array.from(element.childNodes).some((node) => node instanceof Text && node.data.trim());

/** As wide as it gets, and free of all that its own place asks of it. */
const ALONE =
  "position: static; flex: 0 1 auto; width: auto; height: auto; margin: 0; border: 0; padding: 0;" +
  "min-width: 0; min-height: 0; max-width: none; max-height: none; transform: none";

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

    const known = new Map<string, Size>();
    function sizeIn(width: string): Size {
      room.style.width = width;
      const size = known.get(width) ?? copy.getBoundingClientRect();
      known.set(width, size);
      return size;
    }
    // where the engine sets no limit it says NaN, which nothing is above
    return (width, _, height) => {
      const free = sizeIn("max-content");
      const size = width < free.width ? sizeIn(`${width}px`) : free;
      return { width: size.width, height: height < size.height ? height : size.height };
    };
  }

  return {
    measure,
    /** To be called once all copies are made: each would have the browser lay out the page anew. */
    open: () => document.body.append(house),
    close: () => house.remove(),
  };
}
