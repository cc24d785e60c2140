import { createContext, useContext, useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/**
 * The rows of a list, and those that have left it since it was opened. All keep their places, and new ones come at
 * the end: a finger on its way hits the row that it was meant for.
 */
export function useKeptRows<Row>(rows: readonly Row[], keyOf: (row: Row) => string | number) {
  const [seen, setSeen] = useState(rows);
  const find = (list: readonly Row[], row: Row) => list.find((one) => keyOf(one) === keyOf(row));
  const fresh = rows.filter((row) => !find(seen, row));
  if (fresh.length) setSeen([...seen, ...fresh]);
  return seen.map((first) => {
    const row = find(rows, first);
    return { row: row ?? first, here: !!row };
  });
}

const Here = createContext(true);

/** Whether the caller may still be used: what has gone from a `KeptRow` may not. */
export const useHere = () => useContext(Here);

type Props = { here: boolean; children: ReactNode };

/** What was here once and has gone is greyed, and its buttons keep their room, unseen and dead. */
export function KeptRow({ children, ...row }: Props) {
  const here = useHere() && row.here;
  const [seen, setSeen] = useState(here);
  if (here && !seen) setSeen(true);
  if (!seen) return null;
  return (
    <Here value={here}>
      <View aria-hidden={!here} needsOffscreenAlphaCompositing={!here} style={!here && s.gone}>
        {children}
      </View>
    </Here>
  );
}

const s = StyleSheet.create({ gone: { opacity: 0.5, pointerEvents: "none" } });
