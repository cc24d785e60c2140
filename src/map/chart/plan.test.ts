/*
 * Checks the sums that lead between tiles, chart points and screen points, and which markers show
 * and answer a tap. The tests share one plan of 340 by 600: its side is 2.2 × 600 = 1320, its half
 * 660, and one tile along x moves a point by 1320 / 1800, about 0.733, both across and down.
 * Another area or zoom changes most of the expected numbers.
 */
import type { ClanView } from "@/client/records/clans";
import type { Pin } from "@/client/records/player";
import { markersOf, tapped, type Layer } from "./markers";
import { centredOn, fromChart, keepChart, onArea, planFor, tileUnder, toChart } from "./plan";

const plan = planFor({ width: 340, height: 600 });

test("the world touches the chart's square with its corners, and every point leads back", () => {
  const corners = [
    { x: 0, y: 0 },
    { x: 900, y: 0 },
    { x: 900, y: 900 },
    { x: 0, y: 900 },
  ].map((corner) => toChart(plan, corner));
  expect(corners.flatMap(({ x, y }) => [Math.round(x), Math.round(y)])).toEqual([
    660, 0, 1320, 660, 660, 1320, 0, 660,
  ]);
  const tile = { x: 17, y: 803 };
  const back = fromChart(plan, toChart(plan, tile));
  expect([back.x, back.y]).toEqual([expect.closeTo(17), expect.closeTo(803)]);
});

test("the chart stays in its area: in the middle when all of it shows, else with its edges outside", () => {
  const far = { x: 9999, y: -9999 };
  // At this zoom the chart is 316 wide, so the farthest shift is (316 - 340) / 2 + 12 = 0. Only x
  // is compared, as y comes out as -0, which Jest tells apart from 0.
  expect(keepChart(plan, { ...far, scale: plan.fit })).toMatchObject({ x: 0 });
  // The limits are (1320 - 340) / 2 + 12 = 502 across and (1320 - 600) / 2 + 12 = 372 down.
  expect(keepChart(plan, { ...far, scale: 1 })).toEqual({ x: 502, y: -372, scale: 1 });
});

const view = centredOn(plan, { x: 300, y: 500 }, 1);
/**
 * Adds half a tile because centredOn aims at a tile's middle, not its corner.
 */
const footOf = (x: number, y: number) =>
  onArea(plan, toChart(plan, { x: x + 0.5, y: y + 0.5 }), view);

test("a tap on the chart means the marker over it, else the tile under it, and nothing beside the world", () => {
  expect(footOf(300, 500)).toEqual({ x: expect.closeTo(170), y: expect.closeTo(300) });
  const pins = [{ x: 310, y: 510, kind: "tile", label: "", at: 1 }] as Pin[];
  const home = { x: 20, y: 20 };
  const markers = markersOf({ pins, clan: null, meId: 1, home, hidden: new Set() });
  const { x, y } = footOf(310, 510);
  // By its place alone this point lies on tile 290, 490, so only the marker can give 310, 510.
  expect(tapped(plan, { x, y: y - 30 }, view, markers)).toEqual({ x: 310, y: 510 });
  expect(tapped(plan, { x, y: y + 10 }, view, markers)).not.toEqual({ x: 310, y: 510 });
  expect(tapped(plan, { x: 170, y: 300 }, view, [])).toEqual({ x: 300, y: 500 });
  expect(tileUnder(plan, { x: -600, y: 0 }, view)).toBeNull();
});

test("clan mates, hive and pins can be hidden; home and crib always show, in front", () => {
  const pins = [{ x: 1, y: 1, kind: "castle", label: "", at: 9 }] as Pin[];
  const memberList = [
    { id: 1, x: 5, y: 5, username: "Me" },
    { id: 2, x: 6, y: 6, username: "Mate" },
    { id: 3, username: "Lost" },
  ];
  const clan = { memberList, hiveX: 7, hiveY: 7 } as ClanView;
  const keys = (...hidden: Layer[]) =>
    markersOf({ pins, clan, meId: 1, home: { x: 5, y: 5 }, hidden: new Set(hidden) }).map(
      ({ key }) => key,
    );
  // The player's own entry and the member without a place give no marker; later keys lie in front.
  expect(keys()).toEqual(["p9", "m2", "hive", "crib", "home"]);
  expect(keys("clan", "pins")).toEqual(["crib", "home"]);
});
