import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { CoachSpot } from "@/ui/coach";
import { Pressy } from "@/ui/motion/anim";
import type { Box } from "./places";

type Props = {
  id: string;
  /** What people hear who don't see it. */
  label: string;
  picture: Box;
  /** Only this part takes touches. */
  touch: Box;
  /** The guide's name for it, while the guide may point at it. */
  coach?: string;
  onPress?: () => void;
  children: ReactNode;
};

/** Something that stands in the City, and squishes under the finger. */
export function Standing({ id, label, picture, touch, coach, onPress, children }: Props) {
  if (!onPress) return <View style={[s.picture, picture]}>{children}</View>;
  const place = { ...picture, left: picture.left - touch.left, top: picture.top - touch.top };
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={label}
      testID={id}
      squish={0.96}
      patient
      style={[s.touch, touch]}
      onPress={onPress}
    >
      <View style={[s.picture, place]}>{children}</View>
      {coach && <CoachSpot id={coach} style={StyleSheet.absoluteFill} />}
    </Pressy>
  );
}

const s = StyleSheet.create({
  touch: { position: "absolute", transformOrigin: "bottom" },
  picture: { position: "absolute", pointerEvents: "none" },
});
