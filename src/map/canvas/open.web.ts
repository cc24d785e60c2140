import { LoadSkiaWeb } from "@shopify/react-native-skia/lib/module/web";
import engine from "canvaskit-wasm/bin/full/canvaskit.wasm";
import { Asset } from "expo-asset";

// the library shows the game's colours as those of wider screens, too bright beside all other pictures
Object.defineProperty(WebGL2RenderingContext.prototype, "drawingBufferColorSpace", { set() {} });

/** In the browser the library's own engine must run before any of its modules does. */
export async function openCanvas() {
  await LoadSkiaWeb({ locateFile: () => Asset.fromModule(engine).uri });
  const [{ MapCanvas }, { loadStudio }] = await Promise.all([
    import("./MapCanvas"),
    import("./sheets/loadStudio"),
  ]);
  return { MapCanvas, studio: await loadStudio() };
}
