/*
 * Feeds layout and scroll events to a rendered viewport and reads the outcome from the sight
 * store. The layout event must come first, since nothing is placed while the view has no height.
 * The store outlives the screen, so the first test needs it untouched, while the others scroll to
 * a known place before they act.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { renderOnScreen } from "@/ui/testing";
import { CityViewport, type CityCamera } from "./CityViewport";
import { useSight } from "./sight";

const top = () => useSight.getState().top;
const scroll = (event: string, y: number) =>
  fireEvent(screen.getByTestId("city"), event, { nativeEvent: { contentOffset: { y } } });

function open(height = 2000) {
  const camera = createRef<CityCamera>();
  const onZoomed = jest.fn();
  const city = (tall: number, zoom: { x: number; y: number } | null = null) => (
    <CityViewport
      ref={camera}
      width={400}
      height={tall}
      background="blue"
      home={1800}
      onPlaced={() => {}}
      zoom={zoom}
      onZoomed={onZoomed}
    >
      {null}
    </CityViewport>
  );
  renderOnScreen(city(height));
  const layout = { width: 400, height: 800 };
  fireEvent(screen.getByTestId("city"), "layout", { nativeEvent: { layout } });
  return {
    camera,
    onZoomed,
    draw: (...args: Parameters<typeof city>) => screen.rerender(city(...args)),
  };
}

test("it opens at home, and the next one where this one was left", () => {
  open();
  // Home at 1800 on the lower edge of a view 800 high puts the top at 1800 - 800 = 1000.
  expect(top()).toBe(1000);
  scroll("scroll", 640);
  screen.unmount();
  open();
  expect(top()).toBeCloseTo(640);
});

test("what is shown counts as reached at once, until a finger takes over", () => {
  const { camera } = open();
  scroll("scroll", 1000);
  act(() => camera.current!.show(640));
  expect(top()).toBeCloseTo(200);
  scroll("scroll", 700);
  scroll("scroll", 400);
  // The glide has 800 to go, then 500, then 200. At 450 the distance is back up to 250, which
  // counts as a finger.
  expect(top()).toBeCloseTo(200);
  scroll("scroll", 450);
  expect(top()).toBe(450);
});

test("a new row at the top moves the view along", () => {
  const { draw } = open();
  scroll("scroll", 300);
  draw(2200);
  expect(top()).toBe(500);
});

test("a building out of sight is brought into sight before the view comes closer", () => {
  const { draw, onZoomed } = open();
  scroll("scroll", 1200);
  draw(2000, { x: 200, y: 800 });
  // 800 - 0.55 * 800 = 360. The point then lies 440 down the screen, and 1.6 * 440 - 224 = 480.
  expect(top()).toBeCloseTo(360);
  expect(onZoomed).toHaveBeenLastCalledWith({ x: 200, y: expect.closeTo(480) });
});
