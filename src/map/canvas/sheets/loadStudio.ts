import { LilitaOne_400Regular } from "@expo-google-fonts/lilita-one/400Regular";
import { Skia } from "@shopify/react-native-skia";
import { Asset } from "expo-asset";
import { fonts } from "@/ui/theme";
import { loadSheet } from "./loadSheet";
import { makeLooks } from "./looks";
import { makeStudio, type Studio } from "./studio";

async function loadFont() {
  const font = Asset.fromModule(LilitaOne_400Regular);
  await font.downloadAsync();
  const file = await Skia.Data.fromURI(font.localUri ?? font.uri);
  const typeface = Skia.Typeface.MakeFreeTypeFaceFromData(file);
  if (!typeface) throw new Error("The font of the map could not be read");
  const provider = Skia.TypefaceFontProvider.Make();
  provider.registerFont(typeface, fonts.display);
  return provider;
}

async function load(): Promise<Studio> {
  const [first, second, third, provider] = await Promise.all([
    loadSheet(require("../../../../assets/game/atlas/map-1.webp")),
    loadSheet(require("../../../../assets/game/atlas/map-2.webp")),
    loadSheet(require("../../../../assets/game/atlas/map-3.webp")),
    loadFont(),
  ]);
  const looks = makeLooks([first, second, third], provider);
  // its pictures have been drawn anew, on the sheet of the trips
  third.dispose();
  return makeStudio(looks);
}

let loading: Promise<Studio> | null = null;

/** Loaded once for the app's life: each new set of textures would stay in memory beside the last. */
export function loadStudio(): Promise<Studio> {
  loading ??= load().catch((error) => {
    loading = null;
    throw error;
  });
  return loading;
}
