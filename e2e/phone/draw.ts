import type { Box } from "./layout";

/** Moves everything in it to where a phone puts it, for a picture. */
export function drawAsPhone(whole: Box) {
  // all is read before anything moves: a list that is empty for a moment forgets how far it was scrolled
  for (const move of movesIn(whole)) move();
}

function movesIn({ element, parent, children, phone }: Box): (() => void)[] {
  const inner = children.flatMap(movesIn);
  if (!parent) return inner;
  const { clientLeft, clientTop } = parent.element;
  const style = {
    position: "absolute",
    inset: `${phone.y - clientTop}px auto auto ${phone.x - clientLeft}px`,
    width: `${phone.width}px`,
    height: `${phone.height}px`,
    "min-width": "0",
    "min-height": "0",
    "max-width": "none",
    "max-height": "none",
    margin: "0",
  };
  const move = () => {
    for (const [name, value] of Object.entries(style))
      element.style.setProperty(name, value, "important");
  };
  return [move, ...inner];
}
