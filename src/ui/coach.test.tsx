/*
 * Checks the store in which spots and hosts register themselves, the layers that a host draws over
 * its content, and the sum that scrolls a list to a spot. The first tests mount small trees and
 * read the store directly; the last ones need numbers only.
 */
import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { CoachHost, CoachSpot, CoachScreen, setCoachLayer, setCoachTop, useCoach } from "./coach";
import { revealOffset } from "./measure";

const spots = () => useCoach.getState().spots;
const hosts = () => useCoach.getState().hosts;

test("a spot knows its host and screen, and the newest record stands last", () => {
  const view = (pinned: boolean) => (
    <>
      <CoachScreen value="tabs">
        <CoachSpot id="city:mill" />
        <CoachSpot id="target:pin" when={pinned} />
        <CoachSpot id="close" />
      </CoachScreen>
      <CoachHost>
        <CoachSpot id="close" />
      </CoachHost>
    </>
  );
  render(view(false));
  // The first host is the standing "root", so what follows is the window's own id.
  const [sheet] = hosts().slice(1);
  // The pin is missing while its `when` is false. The second "close" stands outside the
  // `CoachScreen` and so gets "stack".
  expect(spots().map(({ id, host, screen }) => [id, host, screen])).toEqual([
    ["city:mill", "root", "tabs"],
    ["close", "root", "tabs"],
    ["close", sheet, "stack"],
  ]);

  // The pin sits between two older spots in the tree, yet its record must come last.
  screen.rerender(view(true));
  expect(spots().at(-1)?.id).toBe("target:pin");
  screen.rerender(view(false));
  expect(spots()).toHaveLength(3);

  screen.unmount();
  expect(useCoach.getState()).toEqual({ spots: [], hosts: ["root"] });
});

// React runs the effects of children before those of their parents, so the order of the hosts
// can't be taken for granted here.
test("the inner of two windows that open together is the top one", () => {
  render(
    <CoachHost>
      <CoachHost>
        <CoachSpot id="inner" />
      </CoachHost>
    </CoachHost>,
  );
  expect(hosts()).toHaveLength(3);
  expect(hosts().at(-1)).toBe(spots()[0].host);
});

test("every host draws the tutorial's layer over its content and the toast over both", () => {
  setCoachLayer(({ host }) => <Text>guide in {host}</Text>);
  setCoachTop(({ host }) => <Text>toast in {host}</Text>);
  render(
    <CoachHost>
      <Text>content</Text>
    </CoachHost>,
  );
  const [, host] = hosts();
  // A text with a value inside has an array of children, which is joined to one string. Later in
  // the tree means drawn on top.
  const texts = screen.getAllByText(/./).map((text) => [text.props.children].flat().join(""));
  expect(texts).toEqual(["content", `guide in ${host}`, `toast in ${host}`]);
});

// The list covers 100 to 500, and a margin of 24 leaves 124 to 476. A spot of 40 at 436 ends
// exactly at 476 and stays; at 437 it is centred, with (400 - 40) / 2 = 180 above it. The last row
// would come to -170 and is held at 0.
test.each([
  { spot: "10 below the list's top", offset: 300, y: 110, expected: 300 + 10 - 180 },
  { spot: "30 inside both edges", offset: 300, y: 130, expected: null },
  { spot: "just inside the bottom margin", offset: 0, y: 436, expected: null },
  { spot: "below the bottom margin", offset: 0, y: 437, expected: 337 - 180 },
  { spot: "near the top of a list at its start", offset: 0, y: 110, expected: 0 },
])("a spot $spot scrolls the list to $expected", ({ offset, y, expected }) => {
  const list = { x: 0, y: 100, width: 300, height: 400 };
  expect(revealOffset(offset, list, { x: 0, y, width: 300, height: 40 })).toBe(expected);
});

// Centring would give 50 + 250 + 250 = 550 and hide the spot's first 250 points. Its top is put 24
// below the list's top instead, at an offset of 276.
test("a spot taller than its list is shown from its beginning", () => {
  const list = { x: 0, y: 100, width: 300, height: 400 };
  expect(revealOffset(50, list, { x: 0, y: 350, width: 300, height: 900 })).toBe(50 + 250 - 24);
});
