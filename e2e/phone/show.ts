// A picture of the game as a phone lays it out: `npm run phone lord "menu > menu:shop"`
import { ensureChromium } from "../../scripts/chromium.mjs";
import { PLAYERS } from "../fortunes";
import { startPhone } from "./phone";

const PICTURE = "build/phone.png";

const [player, way] = process.argv.slice(2);
const [width, height] = (process.env.SIZE ?? "360x740").split("x").map(Number);

async function show(player: keyof typeof PLAYERS) {
  process.env.CHROMIUM_PATH = ensureChromium();
  const app = await startPhone(player, { viewport: { width, height } });
  try {
    // the news of all that this player was given
    await app.page.getByTestId("toast").waitFor({ state: "detached" });
    if (way) await app.follow(way);
    const found = await app.differences();
    await app.draw();
    await app.page.screenshot({ path: PICTURE });
    console.log([PICTURE, ...found].join("\n\n"));
  } finally {
    await app.close();
  }
}

if (player === "newcomer" || player === "lord") void show(player);
else console.error('Who plays? Say newcomer or lord, and what to press: lord "menu > menu:shop"');
