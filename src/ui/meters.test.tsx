/*
 * Checks the meters through what they render: fill widths, visible texts and the values their
 * callbacks receive.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { CostList, Countdown, ProgressBar, Stepper } from "./meters";

/**
 * The fill's style is an array, so it is flattened before its width can be read.
 */
const filled = () => StyleSheet.flatten(screen.getByTestId("fill").props.style).width;

// Fractions outside 0 to 1 must be clamped, not drawn beyond the track.
test.each([
  [-0.2, "0%"],
  [0.5, "50%"],
  [1.7, "100%"],
])("a meter at %d is filled to %s", (progress, width) => {
  render(<ProgressBar progress={progress} />);
  expect(filled()).toBe(width);
});

// In the first row 90 of 100 seconds remain. The rows that end at 0 have no length at all and must
// still give a valid width.
test.each([
  { endsAt: 100_000, now: 10_000, time: /1m 30s/, fill: "10%" },
  { endsAt: 0, now: 0, time: /0s/, fill: "0%" },
  { endsAt: 0, now: 1, time: /0s/, fill: "100%" },
  { endsAt: 100_000, now: 900_000, time: /0s/, fill: "100%" },
])("a job from 0 to $endsAt ms at $now ms", ({ endsAt, now, time, fill }) => {
  render(<Countdown label="Baking" startedAt={0} endsAt={endsAt} now={now} />);
  expect(screen.getByText(time)).toBeTruthy();
  expect(filled()).toBe(fill);
});

// Times 3, ore costs 1,500 against 1,400 owned and is short, while 36,000 gold is covered. Gems
// are absent from `have` and so not short; food costs 0 and gets no chip.
test("prices that the player cannot pay offer a refill", () => {
  const onShort = jest.fn();
  const cost = { food: 0, ore: 500, gold: 12_000, gems: 5 };
  render(
    <CostList cost={cost} have={{ ore: 1400, gold: 90_000 }} multiplier={3} onShort={onShort} />,
  );
  expect(screen.getAllByText(/\d/).map((text) => text.props.children)).toEqual([
    "1,500",
    "36k",
    "15",
  ]);
  expect(screen.getAllByText("+")).toHaveLength(1);

  // Presses every chip, to prove that those not short stay silent.
  for (const chip of screen.getAllByTestId(/^cost:/)) fireEvent.press(chip);
  expect(onShort.mock.calls).toEqual([["ore"]]);
});

test.each([
  [25, [0, 15, 30, 30]],
  [5, [0, 0, 15, 30]],
])("the stepper's buttons at %d of 30", (value, wanted) => {
  // The mock never changes `value`, so each press counts from the same start: 25 + 10 stops at 30,
  // and 5 - 10 at 0.
  const onChange = jest.fn();
  render(<Stepper value={value} max={30} onChange={onChange} />);
  // The minus is the typographic sign from the button's title; a plain hyphen would not match.
  for (const name of ["0", "−10", "+10", "Max"]) {
    fireEvent.press(screen.getByRole("button", { name }));
  }
  expect(onChange.mock.calls.flat()).toEqual(wanted);
});
