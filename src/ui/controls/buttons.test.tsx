/*
 * Presses buttons in their various states and checks both what happens and which colour the face
 * has. Haptics and handler calls go into one list, so their order is tested too.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { LinearGradient } from "expo-linear-gradient";
import * as haptics from "@/client/phone/haptics";
import { colors } from "../theme";
import { Button, Chunky } from "./buttons";

const events: string[] = [];
const press = () => events.push("pressed");

// The array is emptied in place because `press` and the haptics mock both write to this same one.
beforeEach(() => {
  events.length = 0;
  jest.spyOn(haptics, "haptic").mockImplementation((kind) => void events.push(kind));
});

/**
 * Must match the `face` colour of the greyed paint in `buttons.tsx`.
 */
const GREY = "#bcae96";
/**
 * The gradient's first colour is the light top, the second the full colour of the face.
 */
const face = () => screen.UNSAFE_getByType(LinearGradient).props.colors[1];

test.each([
  ["ready", <Button key="" title="GO" onPress={press} />, colors.green, ["tap", "pressed"]],
  ["disabled", <Button key="" title="GO" disabled onPress={press} />, GREY, []],
  ["busy", <Button key="" title="GO" busy onPress={press} />, colors.green, []],
  ["busy and disabled", <Button key="" title="GO" busy disabled onPress={press} />, GREY, []],
  ["without a handler", <Button key="" title="GO" />, colors.green, []],
  ["only grey", <Chunky key="" label="GO" dim onPress={press} />, GREY, ["tap", "pressed"]],
  [
    "disabled in full colour",
    <Chunky key="" label="GO" disabled dim={false} onPress={press} />,
    colors.green,
    [],
  ],
])("a button that is %s", (_, button, colour, heard) => {
  render(button);
  // The name comes from the accessibility label, so the button is found even while a spinner
  // replaces its title.
  fireEvent.press(screen.getByRole("button", { name: "GO" }));
  expect(events).toEqual(heard);
  expect(face()).toBe(colour);
});
