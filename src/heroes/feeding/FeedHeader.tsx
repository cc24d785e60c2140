/*
 * Sums up the whole choice above the cake rows: the XP and level the hero would have, a bar with a
 * preview, and the feed button. It derives these from the hero and the offers on each render and
 * changes nothing itself. Pressing the button calls onFeed, and the parent reports back through
 * busy.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import type { Hero } from "@/client/records/player";
import { HERO_MAX_LEVEL, heroXpForLevel } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { Chunky } from "@/ui/controls/buttons";
import { formatCompact } from "@/ui/text/format";
import { Glyph, Mark } from "@/ui/text/Glyph";
import { heroProgress } from "@/ui/text/heroTexts";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { Bar } from "../parts/Bar";
import { accents, boxes } from "../parts/look";
import { afterCakes, type CakeOffer } from "./cakes";

type Props = {
  hero: Hero;
  offers: CakeOffer[];
  /** Something is chosen. */
  any: boolean;
  /**
   * Locks the button and swaps its arrow for a spinner. Dimming depends on any alone, so the
   * button stays bright while the cakes are being fed.
   */
  busy: boolean;
  onFeed: () => void;
};

/** What the chosen cakes would do, and the button that feeds them. */
export function FeedHeader({ hero, offers, any, busy, onFeed }: Props) {
  const { level } = hero;
  // The total after feeding, which ends at the top of the tier. From 0 XP, cakes worth 2300 lead
  // to level 8, and the header adds "Lv 8!". The bar's preview takes a copy of the hero in which
  // only the XP is replaced.
  const { xp, level: reached } = afterCakes(hero, offers);
  // Measured from the present level, not from the one reached, so the first number may exceed the
  // second. The minimum keeps a hero at the highest level from asking for a level beyond it.
  const nextAt = heroXpForLevel(Math.min(HERO_MAX_LEVEL, level + 1));
  return (
    <View style={[boxes.card, s.row]}>
      <View>
        <Glyph icon="🎂" size={40} />
        <T display light size={18} style={s.level}>
          {level}
        </T>
      </View>
      <View style={s.middle}>
        <View style={s.line}>
          <T display light size={16} style={s.xp}>
            {`XP: ${formatCompact(xp)} / ${formatCompact(nextAt)}`}
          </T>
          {reached > level && <T display light size={16} style={s.gain}>{`  Lv ${reached}!`}</T>}
        </View>
        <Bar
          color={accents.xp}
          progress={heroProgress(hero).fraction ?? 1}
          preview={heroProgress({ ...hero, xp }).fraction}
        />
      </View>
      <View>
        <T center size={12} style={s.feed}>
          Feed
        </T>
        <CoachSpot id="hero:feed" when={any}>
          <Chunky
            small
            variant="info"
            label="Feed"
            testID="feed"
            disabled={!any || busy}
            dim={!any}
            faceStyle={s.face}
            onPress={onFeed}
          >
            {busy ? <ActivityIndicator color={colors.white} /> : <Mark mark="up" size={26} />}
          </Chunky>
        </CoachSpot>
      </View>
    </View>
  );
}

/**
 * The level is laid over the lower right of the cake. The minimum size of the face keeps the
 * button from collapsing around the spinner.
 */
const s = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  level: { position: "absolute", left: 28, bottom: -4, color: accents.xp },
  middle: { flex: 1, gap: 5 },
  line: { flexDirection: "row", flexWrap: "wrap" },
  xp: { color: accents.xp },
  gain: { color: accents.green },
  feed: { color: accents.quiet, fontStyle: "italic" },
  face: { minWidth: 56, minHeight: 38 },
});
