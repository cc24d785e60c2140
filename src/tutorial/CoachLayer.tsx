import { usePathname } from "expo-router";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useCoach } from "@/ui/coach";
import { useTravel } from "@/ui/ways/travel";
import { Mishap } from "@/ui/windows/Mishap";
import { TouchWall } from "@/ui/windows/TouchWall";
import { Guide } from "./Guide";
import { useGuide } from "./useGuide";

/** A tap that was meant for what stood here before must not hit what the guide has just put there. */
const DEAF_MS = 450;

type Props = { host: string };

/** The guide in one window. Only the top-most window's layer shows anything. */
export const CoachLayer = (props: Props) => (
  <Mishap silent>
    <Layer {...props} />
  </Mishap>
);

function Layer({ host }: Props) {
  const mode = useGuide();
  const path = usePathname();
  const hosts = useCoach((coach) => coach.hosts);
  const spot = mode.kind === "tap" ? mode.spot.id : "";
  // behind the curtain a scene has its spots already
  const travelling = useTravel(({ to }) => to !== null);
  const silent = mode.kind === "none" || mode.host !== host || travelling;
  const scene = [travelling, mode.kind, spot, path, ...hosts].join(" ");
  const [settled, setSettled] = useState<string | null>(null);

  useEffect(() => {
    const wait = setTimeout(() => setSettled(scene), DEAF_MS);
    return () => clearTimeout(wait);
  }, [scene]);

  if (silent) return null;
  return (
    <View style={s.layer} testID={`guide:${mode.kind}`}>
      <Guide mode={mode} />
      {settled !== scene && <TouchWall testID="guide:deaf" />}
    </View>
  );
}

const s = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" } });
