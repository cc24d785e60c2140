import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { showOnMap } from "@/ui/ways/places";

type Props = { x: number; y: number; size?: number; arrow?: boolean };

/** The tile of a Playhouse; a tap leads to it. */
export function TileLink({ x, y, size = 13, arrow }: Props) {
  return (
    <Pressy role="link" hitSlop={8} onPress={() => showOnMap(x, y)}>
      <T bold size={size} style={{ color: colors.gold }}>
        {`🌍 X: ${x} Y: ${y}${arrow ? " ›" : ""}`}
      </T>
    </Pressy>
  );
}
