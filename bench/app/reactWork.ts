import type { Page } from "playwright-core";

type Fiber = {
  tag: number;
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
};
type Work = { counted: boolean; commits: number; drawn: number };
type Watched = { work: Work; __REACT_DEVTOOLS_GLOBAL_HOOK__: object };

/** From before the page's first script on, lets `restingWork` count what React writes to it and draws for that. */
export const watchReact = (page: Page) =>
  page.addInitScript(() => {
    const work = { counted: false, commits: 0, drawn: 0 };
    const PERFORMED_WORK = 1;
    // plain ones, and those with a ref or a memory
    const COMPONENTS = [0, 11, 14, 15];
    const visit = (parent: Fiber) => {
      for (let fiber = parent.child; fiber; fiber = fiber.sibling) {
        if (COMPONENTS.includes(fiber.tag) && fiber.flags & PERFORMED_WORK) work.drawn++;
        if (fiber.child !== fiber.alternate?.child) visit(fiber);
      }
    };
    const onCommitFiberRoot = (_: unknown, root: { current: Fiber }) => {
      // else it would slow the frames that are measured
      if (!work.counted) return;
      work.commits++;
      visit(root.current);
    };
    Object.assign(window, {
      work,
      __REACT_DEVTOOLS_GLOBAL_HOOK__: {
        supportsFiber: true,
        renderers: new Map(),
        inject: () => 1,
        onCommitFiberRoot,
        onCommitFiberUnmount: () => {},
        onPostCommitFiberRoot: () => {},
      },
    });
  });

const workOf = (page: Page, counted: boolean) =>
  page.evaluate(
    (counted) => Object.assign((window as unknown as Watched).work, { counted }),
    counted,
  );

const SECONDS = 5;

/** What a page does each second while nobody touches it. */
export async function restingWork(page: Page) {
  const browser = await page.context().newCDPSession(page);
  await browser.send("Performance.enable");
  const layouts = async () => {
    const { metrics } = await browser.send("Performance.getMetrics");
    return metrics.find(({ name }) => name === "LayoutCount")!.value;
  };
  const before = { ...(await workOf(page, true)), layouts: await layouts() };
  await page.waitForTimeout(SECONDS * 1000);
  const { commits, drawn } = await workOf(page, false);
  return {
    commits: (commits - before.commits) / SECONDS,
    drawn: (drawn - before.drawn) / SECONDS,
    layouts: ((await layouts()) - before.layouts) / SECONDS,
  };
}
