/*
 * Lays out the chests of one row as cards and opens the dialog of the one that is pressed.
 */
import { useState, type ReactNode } from "react";
import { CHEST_KEYS, CHESTS, type ChestKey } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { Grid } from "../store/Grid";
import { ChestCard } from "./ChestCard";
import { ChestDialog } from "./ChestDialog";

type Props = {
  row: "daily" | "swap" | "hero";
  /** More cards behind the chests. */
  extra?: (width: number) => ReactNode;
};

/** The chests of one kind. */
export function ChestRow({ row, extra }: Props) {
  // The chest whose dialog is open, or null. It is also the dialog's key, so no loot or count
  // carries over from one chest to another.
  const [open, setOpen] = useState<ChestKey | null>(null);
  // The cards keep the order of CHEST_KEYS, and `extra` gets the same width, so its cards can
  // match them in size.
  return (
    <>
      <Grid>
        {(width) => (
          <>
            {CHEST_KEYS.filter((chest) => CHESTS[chest].row === row).map((chest) => (
              <CoachSpot key={chest} id={`shop:${chest}`}>
                <ChestCard chest={chest} width={width} onPress={() => setOpen(chest)} />
              </CoachSpot>
            ))}
            {extra?.(width)}
          </>
        )}
      </Grid>
      {open && <ChestDialog key={open} chest={open} onClose={() => setOpen(null)} />}
    </>
  );
}
