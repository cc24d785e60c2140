import { Fragment, type ReactNode } from "react";
import { View } from "react-native";
import { Picture } from "../pictures/Picture";
import { ICONS, iconFor, type IconName } from "./icons";

const EMOJI = /\p{Extended_Pictographic}/u;
/** One emoji with its skin tones and all that it is joined to. */
const EMOJI_UNIT =
  /(\p{Extended_Pictographic}(?:\uFE0F|[\u{1F3FB}-\u{1F3FF}]|\u200D\p{Extended_Pictographic})*)/u;
const SKIN_TONES = /[\u{1F3FB}-\u{1F3FF}]/gu;

/**
 * A picture in running text. Android stands inline views on the baseline and ignores their margins,
 * so the box is lower than the picture, which hangs out of it below.
 */
function InlineIcon({ name, size }: { name: IconName; size: number }) {
  return (
    <View style={{ width: size, height: 0.78 * size }}>
      <Picture
        source={ICONS[name]}
        resizeMode="contain"
        style={{ position: "absolute", top: 0, left: 0, width: size, height: size }}
      />
    </View>
  );
}

function iconizeString(text: string, size: number): ReactNode {
  if (!EMOJI.test(text)) return text;
  return text.split(EMOJI_UNIT).map((piece, i) => {
    const name = i % 2 === 1 ? iconFor(piece.replace(SKIN_TONES, "")) : undefined;
    return name ? <InlineIcon key={i} name={name} size={size} /> : piece;
  });
}

/** The children of a text, with the game's own pictures in place of the emoji that it has drawn. */
export function iconizeText(children: ReactNode, fontSize: number): ReactNode {
  const size = Math.round(fontSize * 1.25);
  if (typeof children === "string") return iconizeString(children, size);
  if (!Array.isArray(children)) return children;
  return children.map((child, i) =>
    typeof child === "string" ? <Fragment key={i}>{iconizeString(child, size)}</Fragment> : child,
  );
}
