/*
 * Plays on the map with real touches: moving and pinching it, opening cards, sending babies out
 * and moving the Playhouse. The setup logs in as a guest, gives babies and travels to the map. The
 * map's pictures are no elements of the page, so `mapHandle`, which lives in the page, tells where
 * things, trips and tiles are. Two kinds of coordinates meet here: tiles of the land, and pixels
 * counted from the corner of the map's view. Helpers find a tile, fly there, and only then touch a
 * pixel.
 */
import { nextBedtime } from "@/rules";
import type { MapHandle } from "../src/map/world/useTestHandle.web";
import { PHONE } from "./app";
import { flyTo, tapOnMap, touchMap } from "./onMap";
import { testApp } from "./testApp";
import { drag, pinch } from "./touch";

declare const mapHandle: MapHandle;

/**
 * The setup calls `tap`, which is declared further down, so it must not run before this module has
 * been read to its end. The curtain has to be gone before the map is handled.
 */
const app = testApp(async () => {
  await app.playAsGuest();
  await app.dev("babies", { home: { attacker: 300 } });
  await tap("travel");
  await app.page.getByTestId("curtain").waitFor({ state: "detached" });
  await app.page.evaluate(() => mapHandle.hold(true));
});

type Spot = { x: number; y: number };

const tap = (id: string) => app.page.getByTestId(id).last().click();
const see = (text: string) => app.page.getByText(text).last().waitFor();
const closed = () => app.page.locator("[aria-modal=true]").waitFor({ state: "detached" });
const close = async () => {
  await app.page.getByLabel("Close", { exact: true }).last().click();
  await closed();
};
const beginBedtime = async () => {
  const { serverTime } = await app.dev("grant");
  // Moves the clock by the distance from the server's own time to the next beginning: with 2,000
  // now and a start at 5,000 it moves by 3,000. The machine's time would not do, as earlier calls
  // may have shifted the server's.
  await app.dev("clock", { ms: nextBedtime(serverTime)!.startsAt - serverTime });
  await app.page.getByTestId("crib").last().waitFor();
};
const view = () => app.page.evaluate(() => mapHandle.view());
const centre = () => app.page.getByTestId("map:goto").textContent();

/** The nearest thing of a kind to the middle of the view, from what is loaded around it. */
async function nearest(kind: string) {
  // Asks again until something of the kind is loaded; until then the result is undefined and the
  // wait goes on. It resolves to the tile, not to the pixel.
  const found = await app.page.waitForFunction((kind) => {
    const map = document.querySelector('[data-testid="map"]')!.getBoundingClientRect();
    const away = ({ x, y }: Spot) => Math.hypot(x - map.width / 2, y - map.height / 2);
    const things = mapHandle.things().filter((thing) => thing.kind === kind);
    return things.sort((a, b) => away(a) - away(b))[0]?.tile;
  }, kind);
  return (await found.jsonValue()) as Spot;
}

/** A tile near home with no other Playhouse around: those can't be cleared away. */
const placeWithoutNeighbours = async () => {
  // Takes the castle nearest to the middle for the player's own, so this must run while the map
  // still stands at home.
  const home = await nearest("castle");
  return app.page.evaluate((home) => {
    const castles = mapHandle.things().filter(({ kind }) => kind === "castle");
    // Gives 36 places, each 4 to 6 tiles from home both across and down, so home itself never
    // stands in the way.
    const ways = [-6, -5, -4, 4, 5, 6];
    const places = ways.flatMap((x) => ways.map((y) => ({ x: home.x + x, y: home.y + y })));
    // Counts the larger of the two distances. With a castle at 97, 101 the place 94, 98 is
    // refused, being 3 away both ways, while 94, 96 is free, being 5 away in one.
    const isFree = (place: Spot) =>
      castles.every(
        ({ tile }) => Math.max(Math.abs(tile.x - place.x), Math.abs(tile.y - place.y)) > 3,
      );
    // Tiles at zero or below are left out, as home may lie near the edge of the land.
    return places.find((place) => Math.min(place.x, place.y) > 0 && isFree(place))!;
  }, home);
};

test("the map follows one finger and two, and leads home again", async () => {
  const [home, start] = [await centre(), await view()];
  await drag(
    app.page,
    [
      [
        { x: 300, y: 300 },
        { x: 60, y: 420 },
      ],
    ],
    100,
  );
  const moved = await view();
  // The finger went left and down, and the view's x must fall and its y grow. Only the directions
  // are compared, not how far it went.
  expect([moved.x - start.x, moved.y - start.y].map(Math.sign)).toEqual([-1, 1]);
  // The fingers close from 220 to 120 apart, which must make the scale smaller.
  await pinch(app.page, { x: 180, y: 400 }, 220, 120);
  expect((await view()).scale).toBeLessThan(start.scale);
  // Three more pulls to the left take the view well away, so that the way home has something to
  // do.
  for (let i = 0; i < 3; i++)
    await drag(
      app.page,
      [
        [
          { x: 320, y: 400 },
          { x: 40, y: 400 },
        ],
      ],
      100,
    );
  await tap("map:home");
  await app.page.waitForFunction(
    (home) => document.querySelector('[data-testid="map:goto"]')!.textContent === home,
    home,
  );
});

/** The bubbles of a Great Bedtime must not lie over what the map has just brought to its middle. */
test.each(["on a quiet day", "in a Great Bedtime"])(
  "a tap on a picture opens its card %s",
  async (when) => {
    if (when.includes("Bedtime")) await beginBedtime();
    const home = await nearest("castle");
    // All tiles are looked up before the first flight, because `nearest` measures from wherever
    // the middle of the view is.
    const [monster, node] = [await nearest("monster"), await nearest("node")];
    // not every Playhouse has a neighbour in sight, but each has somebody who attacks it
    const { incoming } = await app.dev("attack", { seconds: 9000 });
    // The march's starting point is the tile of the attacker's Playhouse.
    const other = { x: incoming[0].sx, y: incoming[0].sy };
    for (const [tile, text] of [
      [home, "Your Playhouse"],
      [other, "PILLOW FIGHT!"],
      [monster, "AWAKE"],
      [node, "TRIP"],
      [{ x: 450, y: 450 }, "PEEK"],
    ] as const) {
      await tapOnMap(app.page, tile);
      await see(text);
      // Each card is closed before the next flight, which has to press the map's own controls.
      await close();
    }
  },
);

test("whatever is going on, nothing stands over the middle of the map", async () => {
  await beginBedtime();
  for (const seconds of [600, 700, 800]) await app.dev("attack", { seconds });
  await see("Pillow fight incoming!");
  for (const viewport of [PHONE, { width: 320, height: 568 }]) {
    await app.page.setViewportSize(viewport);
    await app.page.waitForFunction(() => {
      const map = document.querySelector('[data-testid="map"]')!;
      const { left, top, width, height } = map.getBoundingClientRect();
      // These steps make a grid of 25 points, up to 59 pixels from the middle each way.
      // `elementFromPoint` counts from the window's corner, hence the added `left` and `top`. A
      // point passes if the topmost element there is the map or lies within it, and the wait gives
      // the layout time to settle after the resize.
      const steps = [-59, -30, 0, 30, 59];
      const places = steps.flatMap((x) =>
        steps.map((y) => [x + left + width / 2, y + top + height / 2]),
      );
      return places.every(([x, y]) => map.contains(document.elementFromPoint(x, y)));
    });
  }
});

test("the search leads to a monster, babies set out, and the map walks with them", async () => {
  await app.dev("speed", { speed: 0.1 });
  // the search begins with the level of the land around the Playhouse
  await app.dev("levels", { research: { hunt1: 3, hunt2: 3 } });
  await tap("map:search");
  await tap("search");
  await app.page.getByText("TICKLE!").last().click();
  await tap("send");
  await closed();
  const { id, phaseStartedAt, phaseEndsAt, sx, sy, ex, ey } = (await app.dev("grant")).marches[0];
  const halfway = { x: (sx + ex) / 2, y: (sy + ey) / 2 };
  // The field takes whole tiles only, so the view may stand up to half a tile beside the true
  // halfway point.
  await flyTo(app.page, { x: Math.round(halfway.x), y: Math.round(halfway.y) });
  // near its ends a tap means what stands there
  await app.dev("clock", { ms: Math.round((phaseEndsAt - phaseStartedAt) / 2) });
  const trip = await app.page.waitForFunction(
    ({ id, halfway }) => {
      // The exact halfway point in pixels of the view; the trip counts as arrived there within 30
      // pixels of it.
      const middle = mapHandle.tile(halfway.x, halfway.y);
      const near = (spot: Spot) => Math.hypot(spot.x - middle.x, spot.y - middle.y) < 30;
      return mapHandle.trips().find((trip) => trip.id === id && near(trip));
    },
    { id, halfway },
  );
  // The place found is touched without further steps between, as the babies keep walking.
  await touchMap(app.page, (await trip.jsonValue()) as Spot);
  await see("Marching to");
});

test("the Playhouse floats to a free tile and stands there", async () => {
  const goal = await placeWithoutNeighbours();
  await app.dev("clear", goal);
  await flyTo(app.page, goal);
  // The tile's pixel is asked for after the flight, since it changes with the view.
  await touchMap(app.page, await app.page.evaluate(({ x, y }) => mapHandle.tile(x, y), goal));
  await app.page.getByText("FLOAT HERE").click();
  await app.page.getByText("CONFIRM!").click();
  await see(`Floating to ${goal.x}, ${goal.y}`);
  await app.dev("clock", { ms: 3_600_000 });
  // Looks for a castle on exactly the goal's tile; `placeWithoutNeighbours` made sure that no
  // other stood there.
  await app.page.waitForFunction(
    ({ x, y }) =>
      mapHandle
        .things()
        .some(({ kind, tile }) => kind === "castle" && tile.x === x && tile.y === y),
    goal,
  );
});
