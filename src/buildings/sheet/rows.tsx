/*
 * Draws the rows of a level's sheet: an icon, then a tinted strip with a label, an optional note
 * and whatever the caller passes as children. GainRow builds on Row and puts an amount at the
 * strip's end, while Check, Plus and Eye are small pieces that draw no row themselves. Nothing
 * here keeps state: presses go straight to the handler that was passed in.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ownRow, RESOURCE_INFO, type ResourceType } from "@/rules";
import { Chunky } from "@/ui/controls/buttons";
import { Pressy } from "@/ui/motion/anim";
import { Glyph, Icon, Mark } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import type { Gain } from "../upgradeRules";

/**
 * Shared by rising amounts and the mark of a fulfilled need, so both change together.
 */
const GROWS = "#2fbf3a";

type RowProps = {
  icon: string;
  label: string;
  /** Beside the label, or below it where there is no room. */
  note?: string | null;
  /**
   * Colours the label alone; a note is drawn in the missing colour whatever this says.
   */
  missing?: boolean;
  /**
   * Stands after the words, which take all the width that is left over.
   */
  children?: ReactNode;
};

/** One thing that a level brings or needs. */
export function Row({ icon, label, note, missing, children }: RowProps) {
  // The icon string chooses the picture: a key of RESOURCE_INFO, such as "food", becomes an Icon,
  // and other strings, such as "🔨", go to Glyph. The lookup comes first, so the cast to
  // ResourceType holds where it is used.
  return (
    <View style={s.row}>
      <View style={s.icon}>
        {ownRow(RESOURCE_INFO, icon) ? (
          <Icon name={icon as ResourceType} size={28} />
        ) : (
          <Glyph icon={icon} size={26} />
        )}
      </View>
      <View style={s.strip}>
        <View style={s.words}>
          <T bold style={[s.label, missing && s.missing]}>
            {label}
          </T>
          {note && (
            <T bold size={13} style={s.missing}>
              {note}
            </T>
          )}
        </View>
        {children}
      </View>
    </View>
  );
}

export function GainRow({ gain: { icon, label, value } }: { gain: Gain }) {
  // Gains arrive as finished text, so no change is told by these exact spellings: "+5" turns
  // green, "+0%" stays plain. A new way to write zero has to be added here.
  const same = value === "+0" || value === "+0%";
  return (
    <Row icon={icon} label={label}>
      <T display style={!same && s.grows}>
        {value}
      </T>
    </Row>
  );
}

export function Check({ ok }: { ok: boolean }) {
  // The mark has no text of its own, so the role and label tell a screen reader the state.
  return (
    <View style={s.check} role="img" aria-label={ok ? "Done" : "Missing"}>
      <Mark mark={ok ? "check" : "close"} size={28} color={ok ? GROWS : colors.missing} />
    </View>
  );
}

/** Offers more of a resource. */
export function Plus({ onPress }: { onPress: () => void }) {
  // hitSlop adds 8 on each side, so the 30 by 28 button can be hit over 46 by 44.
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel="Get more"
      hitSlop={8}
      style={s.plus}
      onPress={onPress}
    >
      <T display light size={16}>
        +
      </T>
    </Pressy>
  );
}

/** Leads to what is missing. */
export function Eye({ onPress }: { onPress: () => void }) {
  return (
    <Chunky small variant="info" label="Go to it" hitSlop={8} faceStyle={s.eye} onPress={onPress}>
      <Glyph icon="👁" size={18} />
    </Chunky>
  );
}

const s = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 2 },
  icon: { width: 34, alignItems: "center" },
  strip: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: space.xs,
    minHeight: 36,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 6,
    backgroundColor: "#ecdcaa",
  },
  words: {
    flex: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
  },
  label: { flexShrink: 1 },
  missing: { color: colors.missing },
  grows: {
    color: GROWS,
    textShadowColor: "#0c4a12",
    textShadowOffset: { width: 0, height: 1.5 },
    textShadowRadius: 0.1,
  },
  // the mark's own margin is empty
  check: { marginHorizontal: -3 },
  plus: {
    width: 30,
    height: 28,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    borderWidth: 2,
    borderBottomWidth: 4,
    borderColor: colors.greenDark,
    backgroundColor: colors.green,
  },
  eye: { minHeight: 24, paddingHorizontal: 6 },
});
