/*
 * Shows how long a rally waits and offers a row of radio chips, one for each whole minute of the
 * allowed range. The chosen minute belongs to the parent: a press reports the new one, and the
 * text and the marked chip follow once it comes back as a prop.
 */
import { StyleSheet, View } from "react-native";
import { RALLY_WAIT_MINUTES } from "@/rules";
import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";

/**
 * The first two entries are taken as the ends of a range, not as a list of choices.
 */
const [FIRST, LAST] = RALLY_WAIT_MINUTES;
/**
 * Both ends count, hence the + 1: a range from 2 to 5 has the length 4 and gives 2, 3, 4, 5.
 */
const CHOICES = Array.from({ length: LAST - FIRST + 1 }, (_, i) => FIRST + i);

/**
 * A value outside the range would still be shown in the text, but no chip would be marked.
 */
type Props = { minutes: number; onChange: (minutes: number) => void };

/** How long clan mates may join a rally. */
export const RallyWait = ({ minutes, onChange }: Props) => (
  <>
    <T bold center size={14} style={s.text}>
      {`📯 Clan mates can join for ${minutes} min, then everyone sets off together`}
    </T>
    <View style={s.chips}>
      {CHOICES.map((n) => (
        <Pressy
          key={n}
          role="radio"
          aria-checked={n === minutes}
          hitSlop={{ top: 6, bottom: 6 }}
          style={[s.chip, n === minutes && s.chosen]}
          onPress={() => onChange(n)}
        >
          <T display light={n === minutes} size={13}>
            {`${n}m`}
          </T>
        </Pressy>
      ))}
    </View>
  </>
);

const s = StyleSheet.create({
  text: { color: "#6a44a8" },
  chips: { flexDirection: "row", gap: 3 },
  chip: {
    flex: 1,
    alignItems: "center",
    paddingVertical: 5,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: colors.parchmentDeep,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.outline, backgroundColor: colors.purple },
});
