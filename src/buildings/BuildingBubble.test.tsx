/*
 * Tests the order of the bubble's callbacks and its handling of the back key, on a building of
 * level 3.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { BackHandler } from "react-native";
import { examplePlayer } from "@/client/examplePlayer";
import type { BuildingType } from "@/rules";
import { renderOnScreen } from "@/ui/testing";
import { BuildingBubble } from "./BuildingBubble";

jest.mock("@/client/phone/haptics");

function open(type: BuildingType) {
  // All callbacks write to one list, so a test can check their order among each other and not just
  // that they ran.
  const steps: unknown[] = [];
  renderOnScreen(
    <BuildingBubble
      type={type}
      me={examplePlayer({ buildings: { [type]: 3 } })}
      at={{ x: 180, y: 300 }}
      light={{ x: 180, y: 340, r: 80 }}
      onUpgrade={(what) => steps.push(["open", what])}
      onAct={() => steps.push("act")}
      onClose={() => steps.push("close")}
    />,
  );
  return steps;
}

test("a choice is announced before it opens anything", () => {
  const steps = open("wall");
  fireEvent.press(screen.getByLabelText("Wall Heroes"));
  fireEvent.press(screen.getByLabelText("Upgrade"));
  // "act" comes before the wall's own action only. The upgrade button reports nothing first and
  // names no building, which stands for the tapped one.
  expect(steps).toEqual(["act", ["open", "wallHeroes"], ["open", undefined]]);
});

test("the back key closes the bubble", () => {
  const listen = jest.spyOn(BackHandler, "addEventListener");
  const steps = open("hospital");
  // The test takes the handler from its registration and calls it directly in place of a real key
  // press.
  const [event, back] = listen.mock.calls[0];
  expect(event).toBe("hardwareBackPress");
  // true keeps the key from closing the app as well
  expect(back()).toBe(true);
  expect(steps).toEqual(["close"]);
});
