import { LoadSkiaWeb } from "@shopify/react-native-skia/lib/module/web";
import engine from "canvaskit-wasm/bin/full/canvaskit.wasm";
import { Asset } from "expo-asset";

// the library shows the game's colours as those of wider screens, too bright beside all other pictures
Object.defineProperty(WebGL2RenderingContext.prototype, "drawingBufferColorSpace", { set() {} });

/** In the browser the library's own engine must run before any of its modules does. */
async function startEngine() {
  // fetched here: the library never tries again after a bad line
  const reply = await fetch(Asset.fromModule(engine).uri);
  const file = URL.createObjectURL(await reply.blob());
  await LoadSkiaWeb({ locateFile: () => file });
  URL.revokeObjectURL(file);
}

export async function openCanvas() {
  await startEngine();
  const [{ MapCanvas }, { loadStudio }] = await Promise.all([
    import("./MapCanvas"),
    import("./sheets/loadStudio"),
  ]);
  return { MapCanvas, studio: await loadStudio() };
}
