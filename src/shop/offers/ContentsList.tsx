/*
 * Draws what an offer holds as a titled column of rows, each with a picture in a disc, a name and
 * a count. The title and the row are exported too, so other lists can be put together in the same
 * look.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Disc } from "@/ui/pictures/Disc";
import type { LootLine } from "@/ui/popups/medals";
import { formatCompact } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";

const PURPLE = "#5b3fa8";
export const PINK = "#d0407f";

/** What an offer says of itself. */
export const Blurb = ({ text }: { text: string }) => (
  <T dim bold center size={14}>
    {text}
  </T>
);

/**
 * What is passed as extra comes after the rows; a bundle puts a second list there, for the clan
 * mates.
 */
type Props = { title?: string; lines: LootLine[]; extra?: ReactNode };

/** All that an offer holds. */
export function ContentsList({ title = "This pack contains:", lines, extra }: Props) {
  // Pictures are drawn at 50 within discs of 58, which leaves room for the rim.
  return (
    <>
      <ContentsTitle text={title} />
      {lines.map(({ key, name, count, art }) => (
        <ContentsRow
          key={key}
          medalSize={58}
          art={art(50)}
          name={name.toUpperCase()}
          nameSize={16}
          count={`×${formatCompact(count)}`}
        />
      ))}
      {extra}
    </>
  );
}

export function ContentsTitle({ text }: { text: string }) {
  return (
    <T display center size={17} style={s.purple}>
      {text}
    </T>
  );
}

type RowProps = {
  medalSize: number;
  art: ReactNode;
  name: string;
  nameSize: number;
  /**
   * Ready text and not a number: a bare 0 would pass through the && below into a View, where React
   * Native allows no loose text.
   */
  count?: string;
};

/**
 * The name takes up the free width, which pushes the count to the right edge and keeps the counts
 * lined up.
 */
export function ContentsRow({ medalSize, art, name, nameSize, count }: RowProps) {
  return (
    <View style={s.row}>
      <Disc size={medalSize} color="#eadcff" rim={colors.gold} rimWidth={3}>
        {art}
      </Disc>
      <T display size={nameSize} style={[s.purple, s.name]}>
        {name}
      </T>
      {count && (
        <T display size={20} style={s.pink}>
          {count}
        </T>
      )}
    </View>
  );
}

const s = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: 7,
    borderRadius: 14,
    borderWidth: 2.5,
    borderBottomWidth: 5,
    borderColor: colors.outline,
    backgroundColor: "#fbf2d5",
  },
  name: { flex: 1 },
  purple: { color: PURPLE },
  pink: { color: PINK },
});
