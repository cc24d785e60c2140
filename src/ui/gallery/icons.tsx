/*
 * Draws the whole icon table with names, then some of the icons at 18 points, the marks in two
 * looks, and symbols that go through `Glyph`. The big panel follows the `ICONS` table; the marks
 * and symbols are listed by hand and need a new entry here to be seen.
 */
import { Fragment } from "react";
import { View } from "react-native";
import { Panel } from "../panels";
import { Glyph, Icon, Mark } from "../text/Glyph";
import { ICONS, type IconName } from "../text/icons";
import { T } from "../text/Text";
import { colors } from "../theme";
import { Shelf } from "./parts/Shelf";

/**
 * The order of the table is the order on the page, and the shelf of small icons takes the first 40
 * of it.
 */
const NAMES = Object.keys(ICONS) as IconName[];
/**
 * `as const` keeps the exact names, where a plain array would widen them to string. Each mark is
 * drawn twice, so a `Fragment` with a key holds the pair; the short `<>` form takes no key.
 */
const MARKS = ["back", "close", "plus", "minus", "check", "up"] as const;
const OTHERS = ["💪", "🐲", "🧸", "🌟", "🍬", "⛄", "🧛", "🏠"];

export default function Icons() {
  return (
    <>
      <Panel>
        <View style={{ flexDirection: "row", flexWrap: "wrap", gap: 6 }}>
          {NAMES.map((name) => (
            <View key={name} style={{ width: 56, alignItems: "center" }}>
              <Icon name={name} size={36} />
              <T size={9} numberOfLines={1}>
                {name}
              </T>
            </View>
          ))}
        </View>
      </Panel>
      <Shelf title="As small as they get">
        {NAMES.slice(0, 40).map((name) => (
          <Icon key={name} name={name} size={18} />
        ))}
      </Shelf>
      <Shelf title="Marks">
        {MARKS.map((mark) => (
          <Fragment key={mark}>
            <Mark mark={mark} />
            <Mark mark={mark} size={34} color={colors.red} />
          </Fragment>
        ))}
      </Shelf>
      <Shelf title="Symbols that are bigger pictures, and one that the phone draws">
        {OTHERS.map((icon) => (
          <Glyph key={icon} icon={icon} size={34} />
        ))}
      </Shelf>
    </>
  );
}
