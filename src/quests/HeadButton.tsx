import type { ReactNode } from "react";
import { Pressy } from "@/ui/motion/anim";
import { Disc } from "@/ui/pictures/Disc";
import { Glyph } from "@/ui/text/Glyph";
import { colors } from "@/ui/theme";

type Props = {
  icon: string;
  /** What it does, for those who hear the screen. */
  label: string;
  color?: string;
  onPress: () => void;
  children?: ReactNode;
};

/** A round button in the head of a whole screen. */
export function HeadButton({ icon, label, color = colors.white, onPress, children }: Props) {
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={label}
      testID={label.toLowerCase()}
      hitSlop={8}
      onPress={onPress}
    >
      <Disc size={42} rimWidth={3} color={color}>
        <Glyph icon={icon} size={20} />
      </Disc>
      {children}
    </Pressy>
  );
}
