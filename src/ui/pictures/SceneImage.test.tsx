/*
 * Checks the count of loading pictures behind useImagesSettled, through a small scene whose text
 * tells whether the gate is open. The tests render, fire load events by name and render again, so
 * they cover loading, removal and a changed source.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text, View } from "react-native";
import { SceneImage, useImagesSettled } from "./SceneImage";

function Gate() {
  return <Text>{useImagesSettled() ? "open" : "closed"}</Text>;
}

/**
 * Keys by name keep the remaining pictures mounted when the list changes. The name "none" stands
 * for a missing source, which must not be waited for.
 */
const scene = (...names: string[]) => (
  <View>
    <Gate />
    {names.map((name) => (
      <SceneImage key={name} testID={name} source={name === "none" ? undefined : { uri: name }} />
    ))}
  </View>
);

const loaded = (name: string) => fireEvent(screen.getByTestId(name), "loadEnd");

test("the gate waits for every picture that is on screen", () => {
  render(scene());
  expect(screen.getByText("open")).toBeTruthy();

  screen.rerender(scene("tree", "rock", "cloud", "none"));
  loaded("tree");
  // A second end of the same picture must not count again: three were waiting, so one still is
  // after the rock.
  loaded("tree");
  loaded("rock");
  expect(screen.getByText("closed")).toBeTruthy();

  // Removing the cloud before it has loaded must give its place in the count back.
  screen.rerender(scene("tree", "rock"));
  expect(screen.getByText("open")).toBeTruthy();
});

test("a picture that changes later does not close the gate", () => {
  const view = (uri: string) => (
    <View>
      <Gate />
      <SceneImage testID="castle" source={{ uri }} />
    </View>
  );
  render(view("small"));
  loaded("castle");
  screen.rerender(view("big"));
  expect(screen.getByText("open")).toBeTruthy();
});
