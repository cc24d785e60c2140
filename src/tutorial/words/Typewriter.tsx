import { useEffect, useState } from "react";
import { StyleSheet, View, type StyleProp, type TextStyle } from "react-native";
import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { characters } from "./characters";

const TICK_MS = 22;
const AT_ONCE = 2;

type Props = { text: string; size: number; style?: StyleProp<TextStyle> };

/** Words that type themselves out; a tap shows them whole. Key it by its text. */
export function Typewriter({ text, size, style }: Props) {
  const [letters] = useState(() => characters(text));
  const [shown, setShown] = useState(0);
  const typing = shown < letters.length;

  useEffect(() => {
    if (!typing) return;
    const tick = setInterval(() => setShown((count) => count + AT_ONCE), TICK_MS);
    return () => clearInterval(tick);
  }, [typing]);

  return (
    <Pressy
      squish={1}
      focusable={false}
      accessible={false}
      onPress={() => setShown(letters.length)}
    >
      {/* gives the block its final size from the first moment; a clear colour would leave emoji in sight */}
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={s.hidden}>
        <T bold size={size} style={style}>
          {text}
        </T>
      </View>
      <View style={s.typed}>
        <T bold size={size} style={style}>
          {letters.slice(0, shown).join("")}
        </T>
      </View>
    </Pressy>
  );
}

const s = StyleSheet.create({
  hidden: { opacity: 0 },
  typed: { position: "absolute", top: 0, left: 0, right: 0 },
});
