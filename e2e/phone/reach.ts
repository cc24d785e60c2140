import { untilStill } from "./walk";

/** What fingers miss without harm. */
const SLACK = 4;
/** So long a celebration may take to bring its button. */
const PATIENCE_MS = 4000;

/** Controls that the window cuts, or a box in it, and that nothing scrolls into sight. */
export async function outOfReach(layer: HTMLElement): Promise<string[]> {
  for (const start = Date.now(); ; await untilStill()) {
    const cut = Array.from(layer.querySelectorAll<HTMLElement>("[tabindex='0']")).filter(isCut);
    if (cut.length === 0 || Date.now() > start + PATIENCE_MS) return cut.map(nameOf);
  }
}

const nameOf = ({ dataset, ariaLabel, textContent }: HTMLElement) =>
  dataset.testid ?? ariaLabel ?? textContent!.trim();

function isCut(control: HTMLElement): boolean {
  const { top, bottom } = control.getBoundingClientRect();
  if (top === bottom || !control.checkVisibility()) return false;
  const outside = (from: number, to: number) => top < from - SLACK || bottom > to + SLACK;
  for (let box = control.parentElement; box; box = box.parentElement) {
    const { overflowY } = getComputedStyle(box);
    if (/auto|scroll/.test(overflowY) && box.scrollHeight > box.clientHeight) return false;
    const room = box.getBoundingClientRect();
    if (overflowY !== "visible" && outside(room.top, room.bottom)) return true;
  }
  return outside(0, innerHeight);
}
