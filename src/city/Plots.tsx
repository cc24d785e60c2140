import { StyleSheet, View, type GestureResponderEvent } from "react-native";
import { useBusy } from "@/ui/useBusy";
import { useGame } from "@/client/game";
import { haptic } from "@/client/phone/haptics";
import type { PlayerState } from "@/client/records/player";
import { guardianAt, guardianName, LITTLE_BUILDINGS } from "@/rules";
import { Pressy } from "@/ui/anim";
import { LevelBadge } from "@/ui/buttons";
import { SceneImage } from "@/ui/SceneImage";
import {
  BUILDING_SPRITES,
  CITY_SPRITES,
  LITTLE_SPRITES,
  monsterSprite,
  type Sprite,
} from "@/ui/sprites";
import { FOOT, PLOT_PLACES } from "./cityPlan";

/** A sign alone would be too small for a thumb. */
const REACH = 8;

type Props = { unit: number; onPlot: (spot: number) => void };

/** Sends the guardian off its plot, and shows what it leaves behind. */
async function tickle(spot: number, { nativeEvent }: GestureResponderEvent) {
  const { tickleGuardian, showRewards } = useGame.getState();
  const from = { x: nativeEvent.pageX, y: nativeEvent.pageY };
  const win = await tickleGuardian(spot);
  if (!win) return;
  haptic("success");
  showRewards({ items: win.items }, from);
  // one tap too many means the guardian, not the plot that it left
  await new Promise((rested) => setTimeout(rested, 600));
}

/** The plots of the first island: guarded, empty, or with a little building. */
export function Plots({ unit, onPlot }: Props) {
  const me = useGame((game) => game.me);
  const [busy, run] = useBusy();
  if (!me) return null;
  return PLOT_PLACES.map(({ x, y }, spot) => {
    const { name, picture, level, guarded, size, foot } = plotOn(me, spot);
    const width = size * unit;
    const height = width / picture.aspect;
    const corner = { left: x * unit - width / 2 - REACH, top: y * unit - foot * height - REACH };
    return (
      <Pressy
        key={spot}
        accessibilityRole="button"
        accessibilityLabel={name}
        testID={`plot:${spot}`}
        style={[s.plot, corner]}
        disabled={busy}
        onPress={(touch) => (guarded ? run(() => tickle(spot, touch)) : onPlot(spot))}
      >
        <SceneImage source={picture.source} style={{ width, height }} />
        {level > 0 && (
          <View style={s.level}>
            <LevelBadge level={level} size={20} />
          </View>
        )}
      </Pressy>
    );
  });
}

type Plot = {
  name: string;
  picture: Sprite;
  level: number;
  guarded: boolean;
  /** In thousandths of the City's width. */
  size: number;
  /** Where the picture touches the ground, as a share of its height. */
  foot: number;
};

function plotOn({ little, guardians }: PlayerState, spot: number): Plot {
  const standing = little?.find((entry) => entry.spot === spot);
  if (standing) {
    const { type, level } = standing;
    const picture = level > 0 ? LITTLE_SPRITES[type] : BUILDING_SPRITES.construction;
    const { name } = LITTLE_BUILDINGS[type];
    return { name, picture, level, guarded: false, size: 300, foot: FOOT.y };
  }
  const bare = { level: 0, foot: 0.95 };
  if (guardians?.includes(spot)) {
    return { ...bare, name: "Empty plot", picture: CITY_SPRITES.sign, guarded: false, size: 80 };
  }
  const guardian = guardianAt(spot);
  const picture = monsterSprite(guardian.kind);
  return { ...bare, name: guardianName(guardian), picture, guarded: true, size: 130 };
}

const s = StyleSheet.create({
  plot: { position: "absolute", padding: REACH },
  level: { position: "absolute", left: 0, right: 0, bottom: "28%", alignItems: "center" },
});
