import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { formatCompact } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, radius, space } from "@/ui/theme";

type PanelProps = {
  title: string;
  /** A number that belongs to the title. */
  note?: string;
  children?: ReactNode;
};

/** One chapter of a report: a headed box with pictures and numbers. */
export function ReportPanel({ title, note, children }: PanelProps) {
  return (
    <View style={s.panel}>
      <View style={s.head}>
        <T display light center size={15}>
          {title}
        </T>
        {note && (
          <T display light center size={13} style={s.note}>
            {note}
          </T>
        )}
      </View>
      <View style={s.body}>{children}</View>
    </View>
  );
}

/** The dark box for texts, whose colours tell the sides apart. */
export function NightBox({ children }: { children: ReactNode }) {
  return <View style={s.night}>{children}</View>;
}

/** Three pictures a row; fewer stand in the middle. */
export function PictureGrid({ children }: { children: ReactNode }) {
  return <View style={s.grid}>{children}</View>;
}

export function PictureCell({ children }: { children: ReactNode }) {
  return <View style={s.cell}>{children}</View>;
}

type NumberProps = { label: string; value: number; color: string };

/** A number over its label; those of a row share its width. */
export function ArmyNum({ label, value, color }: NumberProps) {
  return (
    <View style={s.number}>
      <T display light center size={17} style={{ color }}>
        {formatCompact(value)}
      </T>
      <T center size={11} style={s.label}>
        {label}
      </T>
    </View>
  );
}

export const NUMBER_COLORS = {
  babies: "#ffd23a",
  hurt: "#ffb35c",
  good: "#7ee0a0",
  bad: "#ff7a68",
};

const s = StyleSheet.create({
  panel: {
    borderRadius: radius.md,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.parchment,
    overflow: "hidden",
  },
  head: { paddingVertical: 5, paddingHorizontal: space.sm, backgroundColor: colors.woodLight },
  note: { color: NUMBER_COLORS.babies },
  body: { padding: space.sm, gap: space.sm },
  night: {
    gap: space.sm,
    padding: space.md,
    borderRadius: radius.md,
    borderWidth: 2,
    borderColor: "#3d5685",
    backgroundColor: "#26375a",
  },
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", rowGap: space.md },
  cell: { width: "33.3%", alignItems: "center", paddingHorizontal: 2 },
  number: { flex: 1 },
  label: { color: colors.white, opacity: 0.8 },
});
