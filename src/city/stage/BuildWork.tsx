import { StyleSheet } from "react-native";
import type { SharedValue } from "react-native-reanimated";
import { Posed } from "@/ui/motion/Posed";
import { Picture } from "@/ui/pictures/Picture";
import { DUST_SPRITE } from "@/ui/pictures/sprites";
import { useLifeClock } from "../view/useLifeClock";
import { dustAt, PUFF, PUFFS } from "./motion";

type Props = {
  /** Width of the building site's picture. */
  width: number;
  /** Where the site stands. */
  base: number;
};

/** Builders at work. Their dust moves without anything being drawn anew. */
export function BuildWork({ width, base }: Props) {
  const ms = useLifeClock(base);
  return PUFFS.map((puff) => <Puff key={puff} ms={ms} puff={puff} width={width} />);
}

function Puff({ ms, puff, width }: { ms: SharedValue<number>; puff: number; width: number }) {
  const pose = () => {
    "worklet";
    return dustAt(ms.value, puff, width);
  };
  return (
    <Posed pose={pose} style={s.puff}>
      <Picture source={DUST_SPRITE.source} style={s.picture} />
    </Posed>
  );
}

const s = StyleSheet.create({
  // its middle is moved about
  puff: { position: "absolute", left: -PUFF / 2, top: -PUFF / 2 },
  picture: { width: PUFF, height: PUFF },
});
