import type { startApp } from "./app";

type App = Awaited<ReturnType<typeof startApp>>;

/** A player who knows nothing of the game, and does only what the guide says. */
export function newcomer(app: App) {
  const part = (id: string) => app.page.getByTestId(id).last();
  const shows = (id: string) => part(id).isVisible();

  /** Presses what the guide points at, once the ring has come to rest on it. */
  async function followRing() {
    for (let last = ""; ; await app.page.waitForTimeout(200)) {
      const box = (await part("guide:ring").boundingBox({ timeout: 1000 }))!;
      // it pulses about its middle
      const [x, y] = [box.x + box.width / 2, box.y + box.height / 2].map(Math.round);
      if (last === `${x},${y}`) return app.page.mouse.click(x, y);
      last = `${x},${y}`;
    }
  }

  /** Does the one thing that the game asks for now. */
  async function obey() {
    for (const id of ["book:next", "present", "win:collect", "wand", "guide:ring"]) {
      if (!(await shows(id))) continue;
      // what the guide has just put there takes no touches yet
      if (await shows("guide:deaf")) return;
      return id === "guide:ring" ? followRing() : part(id).click({ timeout: 1000 });
    }
  }

  return {
    shows,
    /** Goes on until something is reached. */
    async obeyUntil(reached: () => Promise<boolean>, seconds = 60) {
      const end = Date.now() + 1000 * seconds;
      while (!(await reached())) {
        if (Date.now() > end) throw new Error("the guide leads nowhere");
        // what it points at may go in the same moment
        await obey().catch(() => {});
        await app.page.waitForTimeout(100);
      }
    },
  };
}
