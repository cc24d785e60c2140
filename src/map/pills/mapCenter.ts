import { create } from "zustand";
import type { Tile } from "@/client/records/world";

/** The tile in the middle of the map's view; it may lie outside the world. Null before the map has shown. */
export const useMapCenter = create<{ tile: Tile | null }>(() => ({ tile: null }));

export const setMapCenter = (tile: Tile) => useMapCenter.setState({ tile });
