/*
 * Draws a horizontal bar, filled from the left, with a round star disc at each stop. Positions
 * come in as fractions and become percentages of the track's width, so nothing has to be measured.
 * The stops lie over the bar as its siblings rather than inside it, because the bar clips its
 * content to keep the fill within its rounded ends.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";

export type Stop = {
  /** Its place on the track, as a fraction. */
  at: number;
  reached: boolean;
  /** Its reward is still to collect. */
  waits: boolean;
  /**
   * One labelled stop is enough to make the track keep space below itself.
   */
  label?: string;
};

type Paint = { face: string; rim: string };

/** How a track looks; its stops are `size` wide. */
type TrackLook = {
  size: number;
  height: number;
  track: Paint;
  fill: readonly [string, string];
  stop: Paint;
  reached: Paint;
};

type Props = { stops: Stop[]; filled: number; look: TrackLook };

/** The way from star to star, filled as far as the player has come. */
export function StarTrack({ stops, filled, look }: Props) {
  // The discs set the track's height, and the thinner bar is centred on them: with size 30 and
  // height 14 its top lies at 8.
  const { size, height, track, fill } = look;
  const labelled = stops.some(({ label }) => label);
  const bar = {
    height,
    top: (size - height) / 2,
    backgroundColor: track.face,
    borderColor: track.rim,
  };
  // Half a disc of margin on either side keeps the stops at 0 and 1 from sticking out. Labels hang
  // below the fixed height, so the bottom margin has to make room for them.
  return (
    <View style={{ height: size, marginHorizontal: size / 2, marginBottom: labelled ? 14 : 2 }}>
      <View style={[s.bar, bar, { borderRadius: height / 2 }]}>
        <LinearGradient
          testID="track:fill"
          colors={fill}
          start={START}
          end={END}
          style={[s.fill, { width: `${100 * filled}%` }]}
        />
      </View>
      {stops.map((stop, index) => (
        <StopDisc key={index} stop={stop} look={look} />
      ))}
    </View>
  );
}

/**
 * Equal heights make the gradient run straight from left to right.
 */
const START = { x: 0, y: 0.5 };
const END = { x: 1, y: 0.5 };

function StopDisc({ stop, look }: { stop: Stop; look: TrackLook }) {
  const { at, reached, waits, label } = stop;
  const { size } = look;
  const { face, rim } = reached ? look.reached : look.stop;
  const disc = { width: size, height: size, borderRadius: size / 2 };
  // The negative margin puts the disc's middle, not its left edge, on the stop's place. A star not
  // yet reached is drawn pale.
  return (
    <View style={[s.stop, { left: `${100 * at}%`, width: size, marginLeft: -size / 2 }]}>
      <View style={[s.disc, disc, { backgroundColor: face, borderColor: rim }]}>
        <Icon name="quest" size={0.62 * size} style={!reached && s.pale} />
      </View>
      {waits && <View testID="star:waits" style={s.dot} />}
      {label && (
        <View style={s.label}>
          <T bold size={10} numberOfLines={1} style={s.amount}>
            {label}
          </T>
        </View>
      )}
    </View>
  );
}

const s = StyleSheet.create({
  bar: { position: "absolute", left: 0, right: 0, borderWidth: 2, overflow: "hidden" },
  fill: { height: "100%" },
  stop: { position: "absolute", top: 0 },
  disc: { alignItems: "center", justifyContent: "center", borderWidth: 2.5 },
  pale: { opacity: 0.3 },
  dot: {
    position: "absolute",
    top: -4,
    right: -4,
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.red,
  },
  // broader than its star
  label: { marginHorizontal: -10, alignItems: "center" },
  amount: { color: colors.muted },
});
