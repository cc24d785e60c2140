import { LoadSkiaWeb } from "@shopify/react-native-skia/lib/module/web";
import engine from "canvaskit-wasm/bin/full/canvaskit.wasm";
import type { GrDirectContext } from "canvaskit-wasm";
import { Asset } from "expo-asset";

// the library shows the game's colours as those of wider screens, too bright beside all other pictures
Object.defineProperty(WebGL2RenderingContext.prototype, "drawingBufferColorSpace", { set() {} });

const contexts = new WeakMap<HTMLCanvasElement, GrDirectContext>();

/**
 * The library wants a new surface whenever its canvas comes back to the screen. With a new context too, as
 * it would make by itself, all pictures went to the graphics card again, and the last ones stayed there.
 */
const surfaceOf: typeof CanvasKit.MakeWebGLCanvasSurface = (canvas) => {
  const element = canvas as HTMLCanvasElement;
  const context =
    contexts.get(element) ?? CanvasKit.MakeWebGLContext(CanvasKit.GetWebGLContext(element))!;
  contexts.set(element, context);
  // hidden, it has no size
  const [width, height] = [Math.max(1, element.width), Math.max(1, element.height)];
  return CanvasKit.MakeOnScreenGLSurface(context, width, height, CanvasKit.ColorSpace.SRGB);
};

/** In the browser the library's own engine must run before any of its modules does. */
async function startEngine() {
  // fetched here: the library never tries again after a bad line
  const reply = await fetch(Asset.fromModule(engine).uri);
  const file = URL.createObjectURL(await reply.blob());
  await LoadSkiaWeb({ locateFile: () => file });
  URL.revokeObjectURL(file);
  CanvasKit.MakeWebGLCanvasSurface = surfaceOf;
}

export async function openCanvas() {
  await startEngine();
  const [{ MapCanvas }, { loadStudio }] = await Promise.all([
    import("./MapCanvas"),
    import("./sheets/loadStudio"),
  ]);
  return { MapCanvas, studio: await loadStudio() };
}
