import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { SeasonDef } from "@/rules";
import { Pressy } from "@/ui/anim";
import { Disc } from "@/ui/Disc";
import { Glyph, Mark } from "@/ui/Glyph";
import { T } from "@/ui/Text";
import { colors, space } from "@/ui/theme";

type Props = {
  title: string;
  theme?: SeasonDef["theme"];
  /** The player's place in the realm; on an open page the way back takes its corner. */
  rank?: number | null;
  onRealm: () => void;
  onBack?: () => void;
  onClose: () => void;
};

export function BoardHead({ title, theme, rank, onRealm, onBack, onClose }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[s.head, { paddingTop: top + 8 }, theme && { backgroundColor: theme.banner }]}>
      {onBack ? (
        <HeadButton icon="⬅️" label="Back" onPress={onBack} />
      ) : (
        <RealmButton rank={rank} onPress={onRealm} />
      )}
      <T
        display
        center
        size={24}
        numberOfLines={1}
        style={[s.title, { color: theme?.bannerText ?? colors.heading }]}
      >
        {title}
      </T>
      <HeadButton close label="Close" onPress={onClose} />
    </View>
  );
}

type HeadButtonProps = { icon?: string; close?: boolean; label: string; onPress: () => void };

function HeadButton({ icon = "", close, label, onPress }: HeadButtonProps) {
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={label}
      testID={label.toLowerCase()}
      hitSlop={8}
      onPress={onPress}
    >
      <Disc size={42} rimWidth={3} color={close ? "#ff7d92" : colors.white}>
        {close ? <Mark mark="close" size={18} /> : <Glyph icon={icon} size={20} />}
      </Disc>
    </Pressy>
  );
}

function RealmButton({ rank, onPress }: { rank?: number | null; onPress: () => void }) {
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel="Highscores"
      testID="highscores"
      hitSlop={8}
      onPress={onPress}
    >
      <Disc size={42} color="#fff4c2">
        <Glyph icon="👑" size={22} />
      </Disc>
      {!!rank && (
        <View style={s.rank}>
          <T display light size={10} numberOfLines={1}>
            {`#${rank}`}
          </T>
        </View>
      )}
    </Pressy>
  );
}

const s = StyleSheet.create({
  head: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    paddingHorizontal: space.md,
    paddingBottom: space.md,
    borderBottomWidth: 3,
    borderBottomColor: "rgba(58,52,112,0.12)",
    backgroundColor: "#fffaf3",
  },
  title: { flex: 1 },
  rank: {
    position: "absolute",
    left: -4,
    right: -4,
    bottom: -8,
    alignItems: "center",
    borderRadius: 9,
    borderWidth: 2,
    borderColor: colors.outline,
    backgroundColor: colors.purple,
  },
});
