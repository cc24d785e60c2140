import { Asset } from "expo-asset";
import type { ImageSourcePropType } from "react-native";
import {
  ALL_SPRITE_SOURCES,
  AVATAR_SPRITES,
  buildingSprite,
  CITY_SPRITES,
  DECOR,
  TROOP_SPRITES,
} from "@/ui/pictures/sprites";
import { ICONS } from "@/ui/text/icons";
import { fetchPicture } from "./fetchPicture";
import { STUDIO_LOGO } from "./studio";

const FIRST_WAIT_MS = 5_000;
const AT_ONCE = 8;

/** Where a picture comes from: only addresses of the network are worth fetching early. */
function address(source: ImageSourcePropType): string {
  const plain = typeof source === "string" || typeof source === "number";
  const uri = plain ? Asset.fromModule(source).uri : ((source as { uri?: string }).uri ?? "");
  // in a browser the game's own pictures are named without their server
  return uri.startsWith("/") ? `${globalThis.location?.origin}${uri}` : uri;
}

function fetchable(sources: ImageSourcePropType[]): string[] {
  return [...new Set(sources.map(address))].filter((uri) => uri.startsWith("http"));
}

/** A picture that can't be had counts as done: it loads when it is drawn, or stays away. */
const tryToFetch = (uri: string) => fetchPicture(uri).catch(() => {});

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** The pictures of the studio intro and the login screen. */
export async function preloadFirstImages(): Promise<void> {
  const sprites = [
    buildingSprite("keep", 25),
    TROOP_SPRITES.recruit,
    TROOP_SPRITES.soldier,
    TROOP_SPRITES.attacker,
    DECOR.treeOak,
    DECOR.treeCone,
    DECOR.flowers,
    DECOR.bush,
    CITY_SPRITES.treePine,
  ];
  const first = fetchable([STUDIO_LOGO, ICONS.brew, ...sprites.map(({ source }) => source)]);
  await Promise.race([Promise.all(first.map(tryToFetch)), wait(FIRST_WAIT_MS)]);
}

/** Every picture of the game; tells the share that is done. */
export async function preloadImages(onProgress?: (share: number) => void): Promise<void> {
  const { mainLand, strips } = CITY_SPRITES;
  const plain = [ICONS, AVATAR_SPRITES].flatMap((table) => Object.values(table));
  const all = fetchable([...ALL_SPRITE_SOURCES, mainLand, ...strips, ...plain]);
  if (all.length === 0) return onProgress?.(1);
  let next = 0;
  let done = 0;
  const work = async () => {
    while (next < all.length) {
      await tryToFetch(all[next++]);
      onProgress?.(++done / all.length);
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, work));
}
