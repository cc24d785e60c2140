import { differences } from "./compare";
import { drawAsPhone } from "./draw";
import { layOut } from "./layout";
import { outOfReach } from "./reach";
import { goHome, press, untilStill } from "./walk";

const WINDOW = "[aria-modal='true']";
/** Some screens open over others, which stay in sight. */
const SCREEN = "[data-testid='keyboard-room']";

const find = (selector: string) =>
  Array.from(document.querySelectorAll<HTMLElement>(selector)).filter((found) =>
    found.checkVisibility(),
  );

/** The window or screen in front. */
const inFront = () => find(`#root > div, ${SCREEN}, ${WINDOW}`).pop()!;

/** Lives in the page; `startPhone` hands it on. */
const phone = {
  press,
  goHome,
  untilStill,
  /** What a phone lays out otherwise than the browser, in front. */
  differences: async () => differences(await layOut(inFront())),
  /** What nobody can press in front, since it is cut. */
  outOfReach: () => outOfReach(inFront()),
  /** Lays everything out as a phone does, for a picture. */
  async draw() {
    for (const layer of find(`#root > div, ${WINDOW}`)) drawAsPhone(await layOut(layer));
  },
};

export type PhoneInPage = typeof phone;

Object.assign(globalThis, { phone, googleForTests: async () => "a player" });
