const STILL_MS = 100;
/** Some scenes never rest. */
const ENOUGH_MS = 2000;
const LOST_MS = 20_000;

/** Until nothing has come or gone for a moment. */
export function untilStill() {
  return new Promise<void>((resolve) => {
    const done = () => {
      watcher.disconnect();
      resolve();
    };
    let rest = setTimeout(done, STILL_MS);
    const watcher = new MutationObserver(() => {
      clearTimeout(rest);
      rest = setTimeout(done, STILL_MS);
    });
    watcher.observe(document.body, { childList: true, subtree: true });
    setTimeout(done, ENOUGH_MS);
  });
}

/** The last control whose testID begins so, or the words on it where it has none. */
function find(name: string) {
  const controls = Array.from(document.querySelectorAll<HTMLElement>("[tabindex='0']"));
  return controls.findLast((control) => {
    const words = control.getAttribute("aria-label") ?? control.textContent!;
    return (control.dataset.testid ?? words).startsWith(name) && control.checkVisibility();
  });
}

/** Presses a control as soon as there is one of this name. */
export async function press(name: string) {
  for (const start = Date.now(); Date.now() < start + LOST_MS; await untilStill()) {
    const control = find(name);
    // no wall holds up a click that no finger makes
    if (control) return control.click();
  }
  throw new Error(`There is no "${name}" to press`);
}

/** Back to the City, from wherever a way has led. */
export async function goHome() {
  for (; ; await untilStill()) {
    const outside = find("menu:outside");
    if (document.querySelector("[aria-modal=true]")) {
      document.dispatchEvent(new KeyboardEvent("keyup", { key: "Escape" }));
    } else if (location.pathname !== "/") {
      const left = new Promise((resolve) => addEventListener("popstate", resolve, { once: true }));
      history.back();
      await left;
    } else if (outside) outside.click();
    else return;
  }
}
