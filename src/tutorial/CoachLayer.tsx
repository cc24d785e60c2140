import { usePathname } from "expo-router";
import { StyleSheet, View } from "react-native";
import { useCoach } from "@/ui/coach";
import { useDeafened } from "@/ui/fingers";
import { useTravel } from "@/ui/ways/travel";
import { Mishap } from "@/ui/windows/Mishap";
import { Guide } from "./Guide";
import { useGuide } from "./useGuide";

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
  // what the guide has just put there takes no tap that was meant for something else
  useDeafened(silent || scene);
  if (silent) return null;
  return (
    <View style={s.layer} testID={`guide:${mode.kind}`}>
      <Guide mode={mode} />
    </View>
  );
}

const s = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" } });
