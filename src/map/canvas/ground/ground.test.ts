/*
 * Paints and draws two distant windows at once with a mocked Skia, to prove that the painter
 * disposes of no square it is about to draw.
 */
import { buildBiomeGrid } from "@/client/world/biomeGrid";
import { groundPainter } from "./ground";

const mockDrawn: { gone: boolean }[] = [];

jest.mock("@shopify/react-native-skia", () => {
  const special: Record<PropertyKey, unknown> = {
    __esModule: true,
    [Symbol.toPrimitive]: () => 10,
    [Symbol.iterator]: () => [0, 0, 0, 1].values(),
    makeImageSnapshot: () => ({
      gone: false,
      dispose() {
        this.gone = true;
      },
    }),
    // Copies the image at the moment of drawing, so a later dispose cannot change what was noted.
    drawImageRectOptions: (image: { gone: boolean }) => mockDrawn.push({ ...image }),
  };
  const thing: object = new Proxy(() => {}, {
    get: (_, name) => special[name] ?? thing,
    apply: () => thing,
  });
  return thing;
});

test("ground that a tablet still shows is not thrown away, however far it looks", () => {
  const painter = groundPainter(buildBiomeGrid(7), "normal");
  const sight = (left: number, top: number) => {
    return { left, top, right: left + 1734, bottom: top + 2320 };
  };
  const flight = [sight(20_000, 10_000), sight(24_000, 14_000)];
  painter.paint(flight, Infinity);
  painter.picture(flight);
  // The windows cover 7 by 10 and 8 by 10 squares, 150 in all, which is more than the 120 that are
  // kept.
  expect(mockDrawn.length).toBeGreaterThan(120);
  expect(mockDrawn.filter(({ gone }) => gone)).toEqual([]);
});
