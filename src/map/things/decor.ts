import { biomeOf, type BiomeGrid } from "@/client/world/biomeGrid";
import { CRIB_CLEARING, CRIB_X, CRIB_Y, WORLD_SIZE, type TileBiome } from "@/rules";
import { BIOME_DECOR, type Sprite } from "@/ui/pictures/sprites";
import { standOn, TH, TW } from "../world/geometry";
import { pictureAt, type Placement } from "./placement";
import { shadowAt } from "./shadows";

const REMEMBERED = 40_000;
const known = new Map<number, Placement | null>();
const BIOMES = Object.keys(BIOME_DECOR);

/** Mixes the bits of a whole number into a share from 0 to 1. */
function mix(number: number): number {
  const bits = Math.imul(number ^ (number >>> 13), 1274126177);
  return ((bits ^ (bits >>> 16)) >>> 0) / 4294967296;
}

/** Trees stand in groups of that many tiles a side. */
const GROVE = 4;

const scatter = (x: number, y: number) => mix(x * 374761393 + y * 668265263);

/** The scenery of a free tile. It depends on the place and its biome alone: the same on every phone. */
export function decorAt(biomes: BiomeGrid | null, x: number, y: number): Placement | null {
  if (Math.abs(x - CRIB_X) <= CRIB_CLEARING && Math.abs(y - CRIB_Y) <= CRIB_CLEARING) return null;
  const biome = biomeOf(biomes, x, y);
  const key = (BIOMES.indexOf(biome) * WORLD_SIZE + x) * WORLD_SIZE + y;
  const found = known.get(key);
  if (found !== undefined) return found;
  if (known.size > REMEMBERED) known.clear();
  const placement = growAt(biome, x, y);
  known.set(key, placement);
  return placement;
}

function growAt(biome: TileBiome, x: number, y: number): Placement | null {
  const r = scatter(x, y);
  const grove = scatter(Math.floor(x / GROVE), Math.floor(y / GROVE) + 7919);
  const { trees, extras, forest } = BIOME_DECOR[biome];
  const wooded = grove < 0.3 && trees.length > 0;
  if (r >= (wooded ? 0.6 * forest : 0.05)) return null;
  const kinds = wooded ? trees : extras;
  return placeDecor(x, y, kinds[Math.floor(r * 997) % kinds.length], r);
}

/** `r` gives each piece a size and a place of its own. */
export function placeDecor(x: number, y: number, sprite: Sprite, r: number): Placement {
  const slim = sprite.aspect < 0.9;
  const width = TW * (slim ? 0.25 : 0.34) * (0.8 + ((r * 7919) % 1) * 0.4);
  const height = width / sprite.aspect;
  const middle = standOn({ x, y });
  const left = middle.x - width / 2 + (((r * 1000) % 1) - 0.5) * TW * 0.4;
  const bottom = middle.y + TH / 4;
  const picture = pictureAt(sprite, left, bottom - height, width);
  return {
    key: `d${x},${y}`,
    depth: x + y + 0.4,
    box: { left, top: bottom - height, width, height },
    tile: { x, y },
    shadow: [shadowAt(left + 0.58 * width, bottom - 2, 0.42 * width)],
    node: [picture],
    label: null,
    labelHits: [],
  };
}
