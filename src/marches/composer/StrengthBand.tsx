/*
 * Shows the strength of a trip as a number on a bar. Against a monster the bar's scale comes from
 * the strength that it needs, a marker stands at that point, and a text tells either the expected
 * hit or what is needed. For other targets there is nothing to compare with, so neither the marker
 * nor the text appears. All of it is worked out from the props on each render.
 */
import { StyleSheet, View } from "react-native";
import type { WorldObject } from "@/client/records/world";
import { balance, groupDigits, toTenth } from "@/rules";
import { ProgressBar } from "@/ui/meters";
import { Disc } from "@/ui/pictures/Disc";
import { Picture } from "@/ui/pictures/Picture";
import { monsterSprite } from "@/ui/pictures/sprites";
import { formatNumber } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";

type Props = {
  strength: number;
  /** What a monster takes to feel a tickle; 0 for all else. */
  needed: number;
  /** What one tickle does, in percent. */
  damage: number;
  target: WorldObject;
};

/**
 * Shared by the text and the bar, so that both turn to the warning colour together.
 */
const WEAK = "#ff8a6b";

/** The babies' strength, and where on its bar the monster begins to giggle. */
export function StrengthBand({ strength, needed, damage, target }: Props) {
  const hunting = target.kind === "monster";
  // Against a monster the bar reaches past the needed strength. With 1000 needed and a ratio of 2
  // the scale is 2000: a strength of 500 fills a quarter and the marker stands in the middle. For
  // other targets the strength is its own scale, so the bar is full; the 1 keeps a strength of 0
  // from being divided by 0.
  const scale = hunting ? needed * balance().monsters.maxDamagePowerRatio : Math.max(strength, 1);
  // Goes by the damage, not by comparing strength with needed, so the colour agrees with the hit
  // that the draft has worked out.
  const weak = hunting && damage === 0;
  return (
    <View style={s.band}>
      <Disc size={42} color={colors.woodLight} rim={colors.gold}>
        <Glyph icon="⚔️" size={22} />
      </Disc>
      <View style={s.column}>
        <View style={s.line}>
          <T bold light size={13}>
            Baby Strength
          </T>
          {hunting && (
            <T display light size={14} style={weak ? s.weak : s.hit}>
              {weak ? `Needs ${formatNumber(needed)}` : `💥 ${toTenth(damage)}% hit`}
            </T>
          )}
        </View>
        <View>
          <ProgressBar
            height={22}
            progress={strength / scale}
            color={weak ? WEAK : "#5fe0d0"}
            text={groupDigits(strength)}
            align="left"
          />
          {hunting && <Threshold at={needed / scale} subtype={target.subtype} />}
        </View>
      </View>
    </View>
  );
}

/**
 * Takes its place as a share of the bar's width. As the scale is a multiple of the needed
 * strength, that share is 1 divided by the ratio, the same for one monster as for another.
 */
function Threshold({ at, subtype }: { at: number; subtype: string }) {
  const { source, aspect } = monsterSprite(subtype);
  return (
    <View style={[s.threshold, { left: `${100 * at}%` }]}>
      <View style={s.tip} />
      <Disc size={28} color={colors.cream} rimWidth={2}>
        <Picture source={source} style={{ height: 24, width: 24 * aspect }} />
      </Disc>
    </View>
  );
}

/**
 * The threshold's negative margin is half its width, which puts its middle on the exact point. Its
 * bottom of 18 lifts the disc over most of the 22 high bar, while the tip, a square turned by 45
 * degrees, sticks out below and points into the bar. Change these sizes together.
 */
const s = StyleSheet.create({
  band: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    paddingHorizontal: 10,
    paddingVertical: 7,
    backgroundColor: colors.woodDark,
  },
  column: { flex: 1, gap: 4 },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  weak: { color: WEAK },
  hit: { color: "#9be88a" },
  threshold: {
    position: "absolute",
    bottom: 18,
    width: 28,
    marginLeft: -14,
    alignItems: "center",
    pointerEvents: "none",
  },
  tip: {
    position: "absolute",
    bottom: -3,
    width: 10,
    height: 10,
    backgroundColor: colors.outline,
    transform: [{ rotate: "45deg" }],
  },
});
