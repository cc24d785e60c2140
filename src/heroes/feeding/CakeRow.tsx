/*
 * Lets the player set how many cakes of one kind to feed, by slider or in single steps. The row
 * holds no count itself: it shows the offer it is given and reports a wish through onChange, and
 * the parent answers with a new offer. The plus also carries a spot for the guide.
 */
import { StyleSheet, View } from "react-native";
import { ITEMS } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { Slider } from "@/ui/controls/Slider";
import { ItemFrame } from "@/ui/pictures/ItemFrame";
import { StepButton } from "@/ui/popups/AmountSlider";
import { Tag } from "@/ui/Tag";
import { formatCompact } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { accents, boxes } from "../parts/look";
import type { CakeOffer } from "./cakes";

type Props = {
  offer: CakeOffer;
  /** The guide may point at the plus. */
  coach: boolean;
  /**
   * Receives the new total for this kind, not the difference.
   */
  onChange: (count: number) => void;
};

/** How many cakes of one kind to feed. */
export function CakeRow({ offer, coach, onChange }: Props) {
  // The text counts against what is held, the controls stop at what the hero can take: with 50
  // held and room for 34 it reads 34/50 at the far end. For a full hero most is 0, so plus reports
  // 0 again and the guide stays away.
  const { cake, held, most, count, xp, gain } = offer;
  return (
    <View style={[boxes.card, s.row]} testID={`cake:${cake}`}>
      <View>
        <ItemFrame item={cake} size={64}>
          <Glyph icon={ITEMS[cake].emoji} size={38} />
        </ItemFrame>
        <Tag text={`${formatCompact(xp)} XP`} color={colors.woodDark} style={s.tag} />
      </View>
      <View style={s.right}>
        <View style={s.line}>
          <T display light size={16}>{`${count}/${held}`}</T>
          <T display light size={16} style={s.gain}>
            {`+${formatCompact(gain)} XP`}
          </T>
        </View>
        <View style={s.line}>
          <StepButton sign="−" onPress={() => onChange(Math.max(0, count - 1))} />
          <View style={s.slider}>
            <Slider value={count} max={most} color={accents.xp} onChange={onChange} />
          </View>
          <View>
            <StepButton sign="+" onPress={() => onChange(Math.min(most, count + 1))} />
            <CoachSpot id="hero:plus" when={coach && most > 0} style={StyleSheet.absoluteFill} />
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * The slider takes the width that the two step buttons leave. The XP tag is positioned absolutely
 * and hangs over the frame's lower edge without making the row taller.
 */
const s = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  tag: { position: "absolute", bottom: -6 },
  right: { flex: 1, gap: 2 },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8 },
  slider: { flex: 1 },
  gain: { color: accents.green },
});
