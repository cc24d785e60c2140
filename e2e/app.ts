import fs from "node:fs";

import { chromium, type Browser, type Page } from "playwright-core";

import { startDevServer } from "../devserver/server";

import { listens } from "./touch";

export const PHONE = { width: 360, height: 740 };

/** Which world is played in, and which way the wanderer goes; SEED=7 is another. */
export const SEED = Number(process.env.SEED ?? 1);

export async function skipIntro(phone: Page) {
  const intro = phone.getByTestId("studio-intro");
  // by force: it moves. On a busy machine it may be over before the click arrives
  await intro.click({ force: true }).catch(() => intro.waitFor({ state: "detached" }));
}

/** From the first screen into a new guest's game. */
export async function playNow(phone: Page) {
  const button = phone.getByText("PLAY NOW!");
  await button.waitFor();
  await listens(phone);
  // by force: it breathes, and is never as still as a click waits for
  await button.click({ force: true });
  await phone.getByTestId("keep").waitFor();
}

/** The built app on a stand-in server of its own, in a phone-sized Chromium. */
export async function startApp({
  viewport = PHONE,
  files = "build/web",
  args = [] as string[],
  density = 2,
  /** When the world begins, such as AT=2028-02-29T12:00Z; else at a quiet moment. */
  at = process.env.AT ? Date.parse(process.env.AT) : undefined,
} = {}) {
  if (!fs.existsSync(files)) throw new Error(`${files} is missing: run npm run build:web first`);
  // first: a missing browser must not leave a server running, which would keep the tests from ending
  const executablePath = process.env.CHROMIUM_PATH;
  const browser: Browser = await chromium.launch({ executablePath, args });
  const server = await startDevServer({ port: 0, files, at, seed: SEED });
  const faults: string[] = [];
  const openPhone = async (): Promise<Page> => {
    const phone = await browser.newContext({
      viewport,
      deviceScaleFactor: density,
      hasTouch: true,
      isMobile: true,
      locale: "de-DE",
    });
    // on a busy machine the app alone takes half a minute to open
    phone.setDefaultTimeout(60_000);
    const opened = await phone.newPage();
    opened.on("pageerror", (error) => {
      // what the server does wrong is reported too, and no fault of the app
      if (error.name !== "ApiError") faults.push(String(error));
    });
    return opened;
  };
  const page = await openPhone();

  const dev = async (path: string, body: object = {}) => {
    const reply = await fetch(`${server.url}/dev/${path}`, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      body: JSON.stringify(body),
    });
    if (!reply.ok) throw new Error(`/dev/${path}: ${reply.status} ${await reply.text()}`);
    return reply.json();
  };

  const playOn = async (phone: Page, lessons = false) => {
    await phone.goto(server.url);
    await skipIntro(phone);
    await playNow(phone);
    if (!lessons) await dev("tutorial");
    await phone.getByTestId("game-loader").waitFor({ state: "detached" });
  };

  return {
    page,
    /** Errors that no code caught, and those that went to the crash reports; a test ends by expecting none. */
    faults,
    url: server.url,
    /** Asks the stand-in for a change that no player could make. */
    dev,
    /** Start, skip the studio's intro, play as a guest, and wait for the City. The guide's lessons are over. */
    playAsGuest: ({ lessons = false } = {}) => playOn(page, lessons),
    /** Another guest on a phone of their own. */
    secondPlayer: async () => {
      const phone = await openPhone();
      await playOn(phone);
      return phone;
    },
    /** Waits for the City, and tells whose it is. */
    playerIn: async () => {
      await page.getByTestId("keep").waitFor();
      return page.evaluate(async () => {
        const Authorization = `Bearer ${localStorage.getItem("session-token")}`;
        const reply = await fetch("/me", { headers: { Authorization } });
        return (await reply.json()).username as string;
      });
    },
    /** The app itself still loads, but no call of the game gets through until `back` is called. */
    loseServer: async () => {
      const isCall = (url: URL) => !/\.\w+$|^\/$/.test(url.pathname);
      await page.route(isCall, (route) => route.abort());
      return { back: () => page.unroute(isCall) };
    },
    close: async () => {
      await browser.close();
      await server.close();
    },
  };
}
