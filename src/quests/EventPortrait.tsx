import { StyleSheet, View } from "react-native";
import { useTables } from "@/client/live";
import type { EventRef } from "@/rules";
import { Bob } from "@/ui/motion/anim";
import { Avatar } from "@/ui/pictures/Avatar";
import { Picture } from "@/ui/pictures/Picture";
import { Glyph } from "@/ui/text/Glyph";
import { eventPortrait } from "./portraits";

type Props = {
  event: EventRef;
  size: number;
  /** Without the border, for frames that bring their own. */
  bare?: boolean;
  /** The ground, in place of the event's own. */
  tint?: string;
};

/** The round picture that stands for a timed event wherever one is named. */
export function EventPortrait({ event, size, bare, tint }: Props) {
  useTables();
  const { border, fill, figure } = eventPortrait(event);
  const circle = { width: size, height: size, borderRadius: size / 2 };
  const paint = { backgroundColor: tint ?? fill ?? "#3c4c63", borderColor: border };
  const isFace = "avatar" in figure;
  return (
    <View style={[s.frame, circle, paint, bare && s.bare, isFace && s.open]}>
      {isFace ? (
        <Avatar avatar={figure.avatar} size={0.92 * size} />
      ) : (
        <Bob amount={size / 30} duration={1300}>
          {"glyph" in figure ? (
            <Glyph icon={figure.glyph} size={0.55 * size} />
          ) : (
            <Picture
              source={figure.picture}
              resizeMode="contain"
              style={{ width: figure.width * size, height: figure.height * size }}
            />
          )}
        </Bob>
      )}
    </View>
  );
}

const s = StyleSheet.create({
  frame: { alignItems: "center", justifyContent: "center", borderWidth: 4, overflow: "hidden" },
  bare: { borderWidth: 0 },
  // the rarer faces wear crowns and gems on their rim
  open: { overflow: "visible" },
});
