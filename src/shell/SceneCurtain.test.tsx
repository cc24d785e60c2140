import { act } from "@testing-library/react-native";
import { BackHandler } from "react-native";
import { renderOnScreen } from "@/ui/testing";
import { useTravel } from "@/ui/ways/travel";
import { SceneCurtain } from "./SceneCurtain";

test("the phone's back key does not turn a travel round", () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(BackHandler, "addEventListener");
  renderOnScreen(<SceneCurtain />);
  expect(listen).not.toHaveBeenCalled();
  act(() => useTravel.setState({ to: "map" }));
  const [, back] = listen.mock.calls[0];
  expect(back()).toBe(true);
});
