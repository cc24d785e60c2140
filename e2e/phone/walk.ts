const STILL_MS = 100;
/** Some scenes never rest. */
const ENOUGH_MS = 2000;
/** As patient as the clicks of other browser tests: a busy machine is slow. */
const LOST_MS = 60_000;

/** Until the curtain is open, and nothing has come or gone for a moment. */
export async function untilStill() {
  do await rest();
  while (document.querySelector("[data-testid='curtain']"));
}

function rest() {
  return new Promise<void>((resolve) => {
    const done = () => {
      watcher.disconnect();
      resolve();
    };
    let timer = setTimeout(done, STILL_MS);
    const watcher = new MutationObserver(() => {
      clearTimeout(timer);
      timer = setTimeout(done, STILL_MS);
    });
    watcher.observe(document.body, { childList: true, subtree: true });
    setTimeout(done, ENOUGH_MS);
  });
}

/** Looks again and again, and yields what there is in the end. */
async function until<Found>(look: () => Found, wanted: string) {
  for (const start = Date.now(); Date.now() < start + LOST_MS; await untilStill()) {
    const found = look();
    if (found) return found;
  }
  throw new Error(`There is no ${wanted}`);
}

/** The last control whose testID begins so, or the words on it where it has none; else the last such text. */
function find(name: string) {
  const findIn = (selector: string) =>
    Array.from(document.querySelectorAll<HTMLElement>(selector)).findLast((element) => {
      const words = element.getAttribute("aria-label") ?? element.textContent!.trim();
      return (element.dataset.testid ?? words).startsWith(name) && element.checkVisibility();
    });
  return findIn("[tabindex='0']:not([data-testid='backdrop'])") ?? findIn("[dir]");
}

/** Presses a control as soon as there is one of this name, and sees what comes of it. */
export async function press(name: string) {
  const control = await until(() => find(name), `"${name}" to press`);
  // no wall holds up a click that no finger makes
  control.click();
  await untilStill();
}

const inMiddle = () =>
  document
    .elementsFromPoint(innerWidth / 2, innerHeight / 2)
    .find((layer) => !layer.matches("[data-testid='deaf']"));

/** Back to the City, from wherever a way has led. */
export async function goHome() {
  let left: Element | undefined;
  const isHome = () => {
    const outside = find("menu:outside");
    // some screens fade away
    if (left?.checkVisibility()) return false;
    if (document.querySelector("[aria-modal=true]")) {
      document.dispatchEvent(new KeyboardEvent("keyup", { key: "Escape" }));
    } else if (location.pathname !== "/") {
      left = inMiddle();
      history.back();
    } else if (outside) outside.click();
    else return true;
    return false;
  };
  await until(isHome, "way home");
}
