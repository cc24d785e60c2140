/*
 * Lays out the top row of the quest screen: a button on the left, the title, and the close button.
 * Whether a way back is passed decides the left side: with it stands a back button, without it the
 * way to the highscores. A season's theme recolours the banner and the title; without one the
 * plain colours stay.
 */
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { SeasonDef } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { HeadButton } from "../HeadButton";

type Props = {
  title: string;
  theme?: SeasonDef["theme"];
  /** The player's place in the realm; on an open page the way back takes its corner. */
  rank?: number | null;
  /**
   * Reachable just while no onBack is given, as the two share one corner.
   */
  onRealm: () => void;
  onBack?: () => void;
  onClose: () => void;
};

export function BoardHead({ title, theme, rank, onRealm, onBack, onClose }: Props) {
  // The inset is added to the padding, so the banner's colour runs up behind the status bar while
  // the buttons stay below it.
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
      <HeadButton icon="✖️" label="Close" color="#ff7d92" onPress={onClose}>
        <CoachSpot id="close" style={StyleSheet.absoluteFill} />
      </HeadButton>
    </View>
  );
}

/** Leads to the highscores, with the player's place in the realm. */
function RealmButton({ rank, onPress }: { rank?: number | null; onPress: () => void }) {
  // HeadButton makes its test id from the label in lower case, so renaming a button here breaks
  // the tests that look for it. The double negation matters too: a bare 0 would be drawn as text
  // outside a text element, which React Native refuses.
  return (
    <HeadButton icon="👑" label="Highscores" color="#fff4c2" onPress={onPress}>
      {!!rank && (
        <View style={s.rank}>
          <T display light size={10} numberOfLines={1}>
            {`#${rank}`}
          </T>
        </View>
      )}
    </HeadButton>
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
