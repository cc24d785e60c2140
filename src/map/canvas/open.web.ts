import { LoadSkiaWeb } from "@shopify/react-native-skia/lib/module/web";
import engine from "canvaskit-wasm/bin/full/canvaskit.wasm";
import type { GrDirectContext, Surface } from "canvaskit-wasm";
import { Asset } from "expo-asset";

// the library shows the game's colours as those of wider screens, too bright beside all other pictures
Object.defineProperty(WebGL2RenderingContext.prototype, "drawingBufferColorSpace", { set() {} });

const surfaces = new WeakMap<object, { context: GrDirectContext; surface: Surface | null }>();

/**
 * The library wants a new surface whenever its canvas comes back to the screen. With a new context too, as
 * it would make by itself, all pictures went to the graphics card again, and the last ones stayed there.
 */
const surfaceOf: typeof CanvasKit.MakeWebGLCanvasSurface = (canvas) => {
  const element = canvas as HTMLCanvasElement;
  const { width, height } = element;
  const last = surfaces.get(element);
  const fits = last?.surface?.width() === width && last.surface.height() === height;
  // hidden, it has no size
  if (last && (fits || width === 0)) return last.surface;
  const context = last?.context ?? CanvasKit.MakeWebGLContext(CanvasKit.GetWebGLContext(element))!;
  const { SRGB } = CanvasKit.ColorSpace;
  const surface = CanvasKit.MakeOnScreenGLSurface(context, width || 1, height || 1, SRGB);
  surfaces.set(element, { context, surface });
  return surface;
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
