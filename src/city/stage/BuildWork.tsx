import { memo } from "react";
import { StyleSheet } from "react-native";
import type { Clock } from "@/ui/motion/clock";
import { Posed } from "@/ui/motion/Posed";
import { Picture } from "@/ui/pictures/Picture";
import { DUST_SPRITE } from "@/ui/pictures/sprites";
import { useLifeClock } from "../view/useLifeClock";
import { DUST_MS, dustAt, PUFF, PUFFS } from "./motion";

type Props = {
  /** Width of the building site's picture. */
  width: number;
  /** Where the site stands. */
  base: number;
};

/** Builders at work. Their dust moves without anything being drawn anew. */
export const BuildWork = memo(function BuildWork({ width, base }: Props) {
  const clock = useLifeClock(base);
  return PUFFS.map((puff) => <Puff key={puff} clock={clock} puff={puff} width={width} />);
});

type PuffProps = { clock: Clock; puff: number; width: number };

const Puff = memo(function Puff({ clock, puff, width }: PuffProps) {
  const pose = (ms: number) => {
    "worklet";
    return dustAt(ms, puff, width);
  };
  return (
    <Posed clock={clock} pose={pose} lapMs={DUST_MS} style={s.puff}>
      <Picture source={DUST_SPRITE.source} style={s.picture} />
    </Posed>
  );
});

const s = StyleSheet.create({
  // its middle is moved about
  puff: { position: "absolute", left: -PUFF / 2, top: -PUFF / 2 },
  picture: { width: PUFF, height: PUFF },
});
