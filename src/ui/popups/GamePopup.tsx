import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { PopIn, Pressy } from "../anim";
import { CloseMark } from "../CloseMark";
import { GameWindow } from "../GameWindow";
import { Icon } from "../Glyph";
import type { IconName } from "../icons";
import { KeyboardRoom } from "../KeyboardRoom";
import { T } from "../Text";
import { colors, shadows, space } from "../theme";
import { TouchWall } from "../TouchWall";
import { ItemMedal } from "./medals";

type PopupProps = {
  title: string;
  onClose: () => void;
  /** A strip between the head and the body. */
  tabs?: ReactNode;
  children?: ReactNode;
  /** Drawn above the popup, in its window. */
  overlay?: ReactNode;
  /** For a route that the router itself shows as a window. */
  screen?: boolean;
  /** As high as a popup can be, however short its body. */
  tall?: boolean;
  onBack?: () => void;
};

export function GamePopup({ screen, overlay, onClose, ...box }: PopupProps) {
  const layers = (
    <>
      <Backdrop onClose={onClose}>
        <PopupBox {...box} onClose={onClose} />
      </Backdrop>
      {overlay}
    </>
  );
  if (!screen) return <GameWindow onClose={onClose}>{layers}</GameWindow>;
  return <KeyboardRoom>{layers}</KeyboardRoom>;
}

/** Dims the screen behind a box in its middle; a tap beside the box closes. */
export function Backdrop({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  return (
    <View style={styles.backdrop}>
      <TouchWall onPress={onClose} />
      {children}
    </View>
  );
}

function PopupBox({
  title,
  onClose,
  tabs,
  children,
  tall,
  onBack,
}: Omit<PopupProps, "screen" | "overlay">) {
  const longTitle = title.length > (useTightRows() ? 12 : 15);
  return (
    <PopIn style={[styles.box, tall && styles.tall]}>
      <View style={styles.head}>
        <T display size={longTitle ? 20 : 26} numberOfLines={1} style={styles.title}>
          {title.toUpperCase()}
        </T>
      </View>
      <View style={styles.tabs}>{tabs}</View>
      {children}
      <CloseMark onPress={onClose} />
      {onBack && (
        <Pressy
          accessibilityRole="button"
          accessibilityLabel="Back"
          testID="back"
          hitSlop={10}
          style={styles.back}
          onPress={onBack}
        >
          <T display size={34} style={styles.ink}>
            ‹
          </T>
        </Pressy>
      )}
    </PopIn>
  );
}

type StatProps = { icon: IconName; label: string; value: ReactNode };

/** One row of a popup's dark stats block. */
export function Stat({ icon, label, value }: StatProps) {
  return (
    <View style={styles.stat}>
      <Icon name={icon} size={22} />
      <T bold style={styles.statLabel}>
        {`${label}:`}
      </T>
      {typeof value === "string" ? (
        <T display light size={17}>
          {value}
        </T>
      ) : (
        value
      )}
    </View>
  );
}

/** Windows on which rows have no room for big medals, wide buttons and long titles. */
export const useTightRows = () => useWindowDimensions().width < 340;

type RowProps = { item: string; title: string; note?: ReactNode; right?: ReactNode };

export function ItemRow({ item, title, note, right }: RowProps) {
  const tight = useTightRows();
  return (
    <View style={styles.row}>
      <ItemMedal item={item} size={tight ? 50 : 62} />
      <View style={styles.rowText}>
        <T display size={16} style={styles.ink}>
          {title.toUpperCase()}
        </T>
        {typeof note === "string" ? (
          <T bold dim size={12}>
            {note}
          </T>
        ) : (
          note
        )}
      </View>
      {right && <View style={styles.rowRight}>{right}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: space.md,
    backgroundColor: "rgba(8,12,20,0.6)",
  },
  box: {
    width: "100%",
    maxWidth: 440,
    maxHeight: "86%",
    borderRadius: 18,
    borderWidth: 3,
    borderColor: colors.outline,
    backgroundColor: colors.maroon,
    overflow: "hidden",
    ...shadows.float,
  },
  tall: { height: "86%" },
  head: { alignItems: "center", paddingVertical: 10, backgroundColor: "#fbfbff" },
  title: { maxWidth: "72%", color: colors.heading },
  // the active tab's notch pokes into the body
  tabs: { zIndex: 1 },
  ink: { color: colors.heading },
  back: { position: "absolute", top: 4, left: 14, zIndex: 2 },

  stat: { flexDirection: "row", alignItems: "center", gap: 8 },
  statLabel: { flex: 1, color: "#dfe6f5" },

  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    padding: 8,
    backgroundColor: colors.cream,
    borderRadius: 12,
    borderWidth: 2.5,
    borderBottomWidth: 5,
    borderColor: colors.outline,
  },
  rowText: { flex: 1, gap: 2 },
  rowRight: { alignItems: "flex-end", gap: 2 },
});
