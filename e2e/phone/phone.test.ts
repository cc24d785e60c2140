import { PHONE } from "../app";
import { startPhone } from "./phone";
import { TOURS } from "./tours";

const SMALL_PHONE = { width: 320, height: 568 };
/** Beside another app. */
const SPLIT_SCREEN = { width: 360, height: 400 };

/** What differs and harms nobody: a part of the difference, and why. */
const HARMLESS = {
  "alignItems: baseline":
    "phones know where the letters of a text stand, but their engine here is not told",
};
const excused = new Set<string>();

const isHarmful = (difference: string) => {
  const known = Object.keys(HARMLESS).filter((part) => difference.includes(part));
  known.forEach((part) => excused.add(part));
  return known.length === 0;
};

test.concurrent.each(["newcomer", "lord"] as const)(
  "a phone lays out whatever a %s opens as the browser does, and all can be pressed in a split screen",
  async (player) => {
    const app = await startPhone(player, { density: 1 });
    const found = new Map<string, string>();
    const compared = new Set<string>();
    // each way is seen in all of them, beginning where the last one ended
    const sizes = [PHONE, SMALL_PHONE, SPLIT_SCREEN];
    // nobody looks, and to draw it all would take a third of the time
    await app.page.addStyleTag({ content: "body { opacity: 0 }" });

    async function faultsIn(size: typeof PHONE) {
      if (size !== sizes[0]) await app.resize(size);
      if (size === SPLIT_SCREEN)
        return (await app.outOfReach()).map((name) => `"${name}" is cut, and nothing scrolls`);
      for (let looks = 1; ; looks++) {
        const faults = (await app.differences()).filter(isHarmful);
        if (faults.length === 0 || looks === 3) return faults;
        // a busy browser is late to tell the app how large things are
        await app.page.waitForTimeout(500);
      }
    }
    async function look(way: string) {
      if (compared.has(way) || /(close|back)$/.test(way)) return;
      compared.add(way);
      for (const size of sizes) {
        for (const fault of await faultsIn(size)) {
          // the same style may show on many screens, with other figures
          const kind = fault.replace(/[\d.]+/g, "");
          const place = `${way}, on ${size.width} × ${size.height}`;
          if (!found.has(kind)) found.set(kind, `${place}: ${fault}`);
        }
      }
      sizes.reverse();
    }
    try {
      for (const tour of TOURS[player]) {
        // the last one leaves the City for good
        await app.goHome();
        await app.follow(tour, look);
      }
    } finally {
      await app.close();
    }
    if (found.size > 0) throw new Error([...found.values()].join("\n\n"));
    expect(app.faults).toEqual([]);
  },
  400_000,
);

test("nothing is excused that no longer differs", () => {
  expect([...excused]).toEqual(Object.keys(HARMLESS));
});
