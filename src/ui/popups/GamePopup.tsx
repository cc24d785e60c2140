import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { PopIn } from "../motion/anim";
import { RowCard } from "../RowCard";
import { useTight } from "../scale";
import { Icon } from "../text/Glyph";
import type { IconName } from "../text/icons";
import { T } from "../text/Text";
import { colors, shadows, space } from "../theme";
import { useBackKey } from "../windows/backKey";
import { BackMark, CloseMark } from "../windows/CloseMark";
import { GameWindow } from "../windows/GameWindow";
import { KeyboardRoom } from "../windows/KeyboardRoom";
import { TouchWall } from "../windows/TouchWall";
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
  /** From a page inside the popup to the one before; as a route, the popup gives it the back key too. */
  onBack?: () => void;
};

export function GamePopup({ screen, overlay, onClose, ...box }: PopupProps) {
  useBackKey(screen ? box.onBack : undefined);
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
function Backdrop({ onClose, children }: { onClose: () => void; children: ReactNode }) {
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
  const longTitle = title.length > (useTight() ? 12 : 15);
  return (
    <PopIn style={[styles.box, tall && styles.tall]}>
      <View style={styles.head}>
        <T display size={longTitle ? 20 : 26} numberOfLines={1} style={styles.title}>
          {title.toUpperCase()}
        </T>
      </View>
      {tabs}
      {children}
      <CloseMark onPress={onClose} />
      {onBack && <BackMark onPress={onBack} />}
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

type RowProps = { item: string; title: string; note?: ReactNode; right?: ReactNode };

export function ItemRow({ item, title, ...row }: RowProps) {
  const medal = <ItemMedal item={item} size={useTight() ? 50 : 62} />;
  return <RowCard picture={medal} title={title.toUpperCase()} {...row} />;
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

  stat: { flexDirection: "row", alignItems: "center", gap: 8 },
  statLabel: { flex: 1, color: "#dfe6f5" },
});
