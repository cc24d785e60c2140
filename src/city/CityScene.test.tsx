/*
 * Renders the City's scene with made-up players and checks two things: how many native views a
 * large City costs, and what becomes of a little building of an unknown type. The count walks the
 * rendered tree and leaves out boxes that only place their children. Each test goes through
 * showCity, which fills the store and builds the layout from the plan.
 */
import { screen } from "@testing-library/react-native";
import { StyleSheet, type ViewProps, type ViewStyle } from "react-native";
import type { ReactTestRendererJSON, ReactTestRendererNode } from "react-test-renderer";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import { BUILDING_TYPES, type BuildingType } from "@/rules";
import { renderOnScreen } from "@/ui/testing";
import { CityScene } from "./CityScene";
import { cityLayout } from "./plan/cityLayout";
import { cityPlan } from "./plan/cityPlan";

// Timed steps of the scene don't fire by themselves during a test, and the real timers come back
// after it.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * One of these being set is enough, whatever its value: an opacity of 1 counts too.
 */
const SHOWS: (keyof ViewStyle)[] = [
  "backgroundColor",
  "borderWidth",
  "boxShadow",
  "opacity",
  "transform",
  "zIndex",
];

/** Whether Android gives a box a view of its own, and does not just place its children. */
function hasView({ type, props }: ReactTestRendererJSON): boolean {
  // Texts, images and other host elements count as a view without a closer look.
  if (type !== "View") return true;
  const { testID, accessible, collapsable, onLayout, pointerEvents } = props as ViewProps;
  const style = StyleSheet.flatten((props as ViewProps).style) ?? {};
  const untouched = [pointerEvents, style.pointerEvents].includes("none");
  return (
    untouched ||
    !!(testID || accessible || onLayout) ||
    collapsable === false ||
    style.overflow === "hidden" ||
    SHOWS.some((key) => style[key] !== undefined)
  );
}

/**
 * A box without a view of its own adds 0 but still passes on what lies below it: a bare View
 * around two images gives 2, and with a testID it gives 3. Text strings count as nothing.
 */
function countViews(node: ReactTestRendererNode): number {
  if (typeof node === "string") return 0;
  const below = (node.children ?? []).reduce((sum, child) => sum + countViews(child), 0);
  return below + (hasView(node) ? 1 : 0);
}

/**
 * The store must be filled before the render, because the scene reads the build queue and the
 * building levels from there and not from its props.
 */
function showCity(me: PlayerState) {
  useGame.setState({ me });
  const plan = cityPlan(me);
  renderOnScreen(
    <CityScene
      layout={cityLayout(412, plan.rows)}
      plan={plan}
      fights={{ running: null, waiting: [], over: null }}
      onBuilding={() => {}}
      onOpen={() => {}}
    />,
  );
  return plan;
}

test("a City of 14 rows takes at most 600 views", () => {
  // Spots 0 to 38 are all cleared and all built on, so every one of them costs the views of a
  // little building. The keep's 25 comes after the spread and thus wins over its 24.
  const cleared = Array.from({ length: 39 }, (_, spot) => spot);
  const me = examplePlayer({
    buildings: { ...Object.fromEntries(BUILDING_TYPES.map((type) => [type, 24])), keep: 25 },
    guardians: cleared,
    little: cleared.map((spot) => ({ spot, type: BUILDING_TYPES[spot % 10], level: 5 })),
    resources: { food: 1e12, ore: 1e12, gold: 1e12, gems: 0 },
  });
  // Makes sure that the plan has the intended size; a smaller City could pass the limit without
  // proving anything.
  expect(showCity(me).rows).toBe(14);
  const views = countViews(screen.toJSON() as ReactTestRendererJSON);
  expect(views).toBeLessThanOrEqual(600);
});

test("a little building that this app doesn't know stands there, and cannot be pressed", () => {
  // The cast lets a type through that BuildingType lacks. The mill beside it shows that known
  // buildings are found by their id, so that a missing l1 means something.
  const little = [
    { spot: 0, type: "mill" as const, level: 3 },
    { spot: 1, type: "candyShop" as BuildingType, level: 3 },
  ];
  showCity(examplePlayer({ buildings: { keep: 1 }, guardians: [0, 1, 2], little }));
  expect(screen.getByTestId("l0")).toBeTruthy();
  expect(screen.queryByTestId("l1")).toBeNull();
});
