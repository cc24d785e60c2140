/*
 * Draws the strip that switches the composer between babies and heroes, with the draft's numbers
 * as labels. It keeps no state: a tap reports the tab's name through `onChange`, and the open tab
 * changes once the parent passes a new `value`.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Pressy } from "@/ui/motion/anim";
import { HeroPicture } from "@/ui/pictures/HeroPicture";
import { formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import type { Draft } from "./draft";

export type ComposerTab = "babies" | "heroes";

type Props = {
  draft: Draft;
  /** Trips that join others bring no heroes. */
  heroless: boolean;
  /**
   * With `heroless` this should be "babies": the other tab is not drawn then, and none would show
   * as open.
   */
  value: ComposerTab;
  onChange: (tab: ComposerTab) => void;
};

/**
 * `tabs` gathers `value` and `onChange`, which both tabs need alike. Two heroes in three slots
 * read "HEROES 2/3", followed by their two pictures.
 */
export function ComposerTabs({ draft: { total, heroes, slots }, heroless, ...tabs }: Props) {
  return (
    <View style={s.strip} role="tablist">
      <Tab {...tabs} name="babies" text={`BABIES ${formatNumber(total)}`} />
      {!heroless && (
        <Tab {...tabs} name="heroes" text={`HEROES ${heroes.length}/${slots}`}>
          {heroes.map((hero) => (
            <HeroPicture key={hero.id} hero={hero} height={26} />
          ))}
        </Tab>
      )}
    </View>
  );
}

type TabProps = Pick<Props, "value" | "onChange"> & {
  name: ComposerTab;
  text: string;
  children?: ReactNode;
};

/**
 * Reports its name even when it is open already, so `onChange` must bear a repeated value.
 */
function Tab({ name, text, value, onChange, children }: TabProps) {
  const open = name === value;
  return (
    <Pressy
      squish={0.96}
      role="tab"
      aria-selected={open}
      testID={`tab:${name}`}
      style={[s.tab, open && s.open]}
      onPress={() => onChange(name)}
    >
      <T display light={open} size={15} style={!open && s.resting}>
        {text}
      </T>
      {children}
    </Pressy>
  );
}

const s = StyleSheet.create({
  strip: { flexDirection: "row", gap: 4, padding: 6, backgroundColor: colors.wood },
  tab: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    height: 38,
    borderRadius: 12,
    backgroundColor: "rgba(0,0,0,0.2)",
  },
  open: { backgroundColor: colors.blueDark },
  resting: { color: colors.pale },
});
