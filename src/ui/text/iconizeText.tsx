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

/** In one text. A chat that strangers fill with pictures holds up the phone for seconds. */
const MOST_PICTURES = 20;

/** The children of a text, with the game's own pictures in place of the emoji that it has drawn. */
export function iconizeText(children: ReactNode, fontSize: number): ReactNode {
  // as most texts are, and they are drawn all the time
  if (typeof children === "string" && !EMOJI.test(children)) return children;
  const size = Math.round(fontSize * 1.25);
  let left = MOST_PICTURES;
  const iconize = (text: string) =>
    text.split(EMOJI_UNIT).map((piece, i) => {
      const name = left && i % 2 === 1 ? iconFor(piece.replace(SKIN_TONES, "")) : undefined;
      if (!name) return piece;
      left--;
      return <InlineIcon key={i} name={name} size={size} />;
    });
  if (typeof children === "string") return iconize(children);
  if (!Array.isArray(children)) return children;
  return children.map((child, i) =>
    typeof child === "string" ? <Fragment key={i}>{iconize(child)}</Fragment> : child,
  );
}
