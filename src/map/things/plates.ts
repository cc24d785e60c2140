/*
 * Sets the looks of the map's signs from two base plates, `name` and `status`, whose fields single
 * signs override. `tagsOf` also reads some heights to place and stack signs, so a new height moves
 * them too.
 */
import { colors } from "@/ui/theme";

export const GIANT_COLOR = "#8a3fd0";

type Plate = {
  height: number;
  /** At least; longer words widen it. */
  width?: number;
  /** Of its letters. */
  size: number;
  color: string;
  border: string;
  line: number;
  corner: number;
  ink?: string;
  /** A tip that points down. */
  tip?: boolean;
};

const name = (color: string): Plate => ({
  height: 22,
  size: 13,
  color,
  border: colors.outline,
  line: 2,
  corner: 7,
});

const status = (color: string): Plate => ({
  height: 18,
  size: 11,
  color,
  border: color,
  line: 0,
  corner: 9,
});

/** The signs with words on the map. */
export const PLATES = {
  friend: name(colors.blue),
  stranger: name(colors.red),
  giant: name(GIANT_COLOR),
  crib: { ...name("#b8740b"), height: 27, size: 15, border: "#ffe27a", corner: 10 },
  status: status("#2b2350"),
  bedtime: status("#d4342a"),
  rally: {
    ...name(colors.white),
    height: 26,
    border: "#8e44ad",
    line: 2.5,
    corner: 12,
    ink: "#8e44ad",
    tip: true,
  },
  ring: { ...name(colors.wood), height: 24, width: 68, size: 14, corner: 10 },
} satisfies Record<string, Plate>;

/**
 * `satisfies` checks the plates without widening their keys, so this is a union of the exact
 * names.
 */
export type PlateLook = keyof typeof PLATES;
