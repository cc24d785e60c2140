/*
 * Shows a text with its coordinates as links. `findCoords` cuts the text into plain strings and
 * tiles; strings are rendered as they are, while a tile becomes a nested text that opens the map
 * when pressed.
 */
import { memo } from "react";
import { StyleSheet, type StyleProp, type TextStyle } from "react-native";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { showOnMap } from "@/ui/ways/places";
import { findCoords } from "./coords";

type Props = { text: string; style?: StyleProp<TextStyle> };

/** A text in which places of the world lead to the map. */
export const CoordText = memo(function CoordText({ text, style }: Props) {
  // In a link `s.link` comes after the caller's style, so its colour wins. The index will do as a
  // key, because the pieces follow from the text alone and hold no state.
  return (
    <T size={16} style={style}>
      {findCoords(text).map((piece, i) =>
        typeof piece === "string" ? (
          piece
        ) : (
          <T
            key={i}
            bold
            size={16}
            style={[style, s.link]}
            onPress={() => showOnMap(piece.x, piece.y)}
          >
            {piece.text}
          </T>
        ),
      )}
    </T>
  );
});

const s = StyleSheet.create({
  link: { color: colors.blueDark, textDecorationLine: "underline" },
});
