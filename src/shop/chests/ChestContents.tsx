/*
 * Lists the contents of a chest and, below them, the odds of its rolls. Both arrive as finished
 * lines of text, which splitGlyph and oddsLine take apart into a picture, a label and percentages.
 * The lines serve as React keys too, so no two in a list may be equal.
 */
import { StyleSheet, View } from "react-native";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { ContentsRow, ContentsTitle, PINK } from "../offers/ContentsList";
import { oddsLine, splitGlyph, type Roll } from "./oddsLines";

type Props = { lines: string[]; odds: string[] };

/** What a chest holds, and how likely each thing is. */
export function ChestContents({ lines, odds }: Props) {
  return (
    <>
      <ContentsTitle text="This chest contains:" />
      {lines.map((line) => {
        const { glyph, label } = splitGlyph(line);
        // A line without a glyph gets no picture. The first letter is raised here because the
        // label may have followed a glyph in lower case.
        return (
          <ContentsRow
            key={line}
            medalSize={52}
            art={glyph && <Glyph icon={glyph} size={34} />}
            name={label.charAt(0).toUpperCase() + label.slice(1)}
            nameSize={15}
          />
        );
      })}
      {odds.length > 0 && (
        <View style={s.odds}>
          <T display center size={15} style={s.violet}>
            Odds of every roll
          </T>
          {odds.map((line) => (
            <Odds key={line} roll={oddsLine(line)} />
          ))}
        </View>
      )}
    </>
  );
}

/**
 * One roll: its heading, then groups of chances with a thin line between them. In "Each of 3 treat
 * boxes: medium 30%, big 70%; snacks 45%" the first group holds medium and big, the second snacks.
 * A chance without a percentage, such as "up to 300", shows its text alone.
 */
function Odds({ roll: { glyph, heading, groups } }: { roll: Roll }) {
  return (
    <View style={s.roll}>
      <View style={s.heading}>
        {glyph && <Glyph icon={glyph} size={20} />}
        <T bold size={14} style={s.grow}>
          {heading}
        </T>
      </View>
      {groups.map((chances, i) => (
        <View key={i} style={i > 0 && s.next}>
          {chances.map(({ text, percent }) => (
            <View key={text} style={s.chance}>
              <T size={13} style={s.grow}>
                {text}
              </T>
              {percent && (
                <T display size={14} style={s.pink}>
                  {percent}
                </T>
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * The left padding of `chance` is the heading's glyph plus its gap, 20 + 6 = 26, so the chances
 * line up with the heading's text. Change them together.
 */
const s = StyleSheet.create({
  odds: {
    gap: 10,
    padding: 10,
    borderRadius: 14,
    borderWidth: 2.5,
    borderColor: "#c9b8f0",
    backgroundColor: "#f6f1ff",
  },
  violet: { color: "#5b3fa8" },
  roll: { gap: 4 },
  heading: { flexDirection: "row", alignItems: "center", gap: 6 },
  grow: { flex: 1, color: colors.ink },
  next: { marginTop: 4, paddingTop: 4, borderTopWidth: 1, borderTopColor: "#d9ccf5" },
  chance: { flexDirection: "row", alignItems: "center", gap: 8, paddingLeft: 26 },
  pink: { color: PINK },
});
