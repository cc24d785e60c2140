import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useGame } from "@/client/game";
import { useLiveResources } from "@/client/live";
import type { PlayerState } from "@/client/records/player";
import { BUILDINGS, buildCost, type BuildingType } from "@/rules";
import { PopIn } from "@/ui/anim";
import { Button } from "@/ui/buttons";
import { CloseMark } from "@/ui/CloseMark";
import { CoachSpot } from "@/ui/coach";
import { formatDuration } from "@/ui/format";
import { GameWindow } from "@/ui/GameWindow";
import { firstShort, RefillPopup, type NeedKey } from "@/ui/popups/refill";
import { CardBackdrop, CardBody, CardFrame } from "@/ui/Sheet";
import { T } from "@/ui/Text";
import { narrowScale, space } from "@/ui/theme";
import { Info } from "./sheet/Info";
import { Levels } from "./sheet/Levels";
import { levelOf, nextLevelSec, ownJob } from "./sheet/nextLevel";
import { HEADING } from "./sheet/rows";
import { SheetTabs, type SheetTab } from "./sheet/SheetTabs";
import { upgradeBlocker } from "./upgradeRules";
import { useBusy } from "@/ui/useBusy";

export { LevelCards } from "./sheet/LevelCards";
export { Plus } from "./sheet/rows";

type Props = {
  type: BuildingType;
  onClose: () => void;
  /** Shows another building in this sheet's place. */
  onOpenBuilding: (type: BuildingType) => void;
  /** Leaves out what the building's bubble offers by itself. */
  upgradeOnly?: boolean;
};

/** All about one big building, and the way to its next level. */
export function BuildingSheet({ type, onClose, onOpenBuilding, upgradeOnly = false }: Props) {
  const me = useGame((game) => game.me);
  const [tab, setTab] = useState<SheetTab>("info");
  const [refill, setRefill] = useState<NeedKey | null>(null);
  const [busy, run] = useBusy();
  if (!me) return null;

  const level = levelOf(type, me);
  return (
    <GameWindow coach onClose={onClose}>
      <CardBackdrop style={s.veil} onClose={onClose}>
        <PopIn key={type} style={s.column}>
          <CardFrame>
            <Head type={type} level={level} onClose={onClose} />
            <SheetTabs value={tab} onChange={setTab} />
            <CardBody key={tab}>
              {tab === "info" ? (
                <Info
                  type={type}
                  me={me}
                  upgradeOnly={upgradeOnly}
                  onClose={onClose}
                  onOpenBuilding={onOpenBuilding}
                  onRefill={setRefill}
                />
              ) : (
                <Levels type={type} me={me} />
              )}
            </CardBody>
            <Foot
              type={type}
              me={me}
              busy={busy}
              onBuild={() => run(() => useGame.getState().build(type))}
              onRefill={setRefill}
              onClose={onClose}
            />
          </CardFrame>
        </PopIn>
      </CardBackdrop>
      {refill && level < BUILDINGS[type].maxLevel && (
        <RefillPopup
          resource={refill}
          needs={buildCost(type, level + 1)}
          onClose={() => setRefill(null)}
        />
      )}
    </GameWindow>
  );
}

/** Long names stay whole on the one line beside the close mark. */
function titleSize(title: string, windowWidth: number): number {
  const room = Math.min(windowWidth, 516) - 150;
  return Math.min(20, room / (0.57 * title.length * narrowScale()));
}

type HeadProps = { type: BuildingType; level: number; onClose: () => void };

function Head({ type, level, onClose }: HeadProps) {
  const { width } = useWindowDimensions();
  const name = BUILDINGS[type].name.toUpperCase();
  const title = level > 0 ? `LV ${level} ${name}` : name;
  return (
    <View style={s.head}>
      <T display center size={titleSize(title, width)} numberOfLines={1} style={s.title}>
        {title}
      </T>
      <CloseMark coach style={s.close} onPress={onClose} />
    </View>
  );
}

type FootProps = {
  type: BuildingType;
  me: PlayerState;
  busy: boolean;
  onBuild: () => void;
  onRefill: (resource: NeedKey) => void;
  onClose: () => void;
};

function Foot({ type, me, busy, onBuild, onRefill, onClose }: FootProps) {
  const have = useLiveResources()?.resources ?? me.resources;
  const level = levelOf(type, me);
  if (level >= BUILDINGS[type].maxLevel || ownJob(type, me)) {
    return (
      <View style={s.foot}>
        <Button small variant="secondary" title="CLOSE" style={s.button} onPress={onClose} />
      </View>
    );
  }
  const blocker = upgradeBlocker(type, me, have);
  const short =
    blocker === "Not enough resources" ? firstShort(buildCost(type, level + 1), have) : null;
  const blocked = blocker !== null && !short;
  return (
    <View style={s.foot}>
      <T bold>{`🕒 ${formatDuration(nextLevelSec(type, me))}`}</T>
      <CoachSpot id="sheet:upgrade" when={!blocker}>
        <Button
          small
          variant={blocked ? "secondary" : "go"}
          title={level > 0 ? "UPGRADE" : "BUILD"}
          testID="upgrade"
          disabled={blocked}
          busy={busy}
          style={s.button}
          onPress={short ? () => onRefill(short) : onBuild}
        />
      </CoachSpot>
    </View>
  );
}

const s = StyleSheet.create({
  veil: { backgroundColor: "rgba(8,10,16,0.7)" },
  column: { width: "100%", maxWidth: 460, alignSelf: "center", flexShrink: 1 },
  head: { height: 44, justifyContent: "center", backgroundColor: "#fbfbfe" },
  title: { paddingHorizontal: 44, color: HEADING },
  close: { top: 6, right: 6 },
  foot: { alignItems: "center", gap: 6, padding: space.sm, backgroundColor: "#d9ecfb" },
  button: { minWidth: 150 },
});
