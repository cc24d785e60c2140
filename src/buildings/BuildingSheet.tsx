/*
 * Shows one big building in a window with two tabs, and under them a foot that starts its next
 * level. The window takes the player's record from the game store and hands it down to the tab
 * bodies and the foot. Info and the foot can both name a resource that is short; that name is kept
 * in the window's state and opens the refill popup over the card. The foot works against the live
 * stocks, so its button can change between blocked, refill and build while the window stays open.
 */
import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useGame } from "@/client/game";
import { useLiveResources } from "@/client/live";
import type { PlayerState } from "@/client/records/player";
import { BUILDINGS, buildCost, upgradeBlocker, type BuildingType } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { firstShort, type NeedKey } from "@/ui/popups/needs";
import { RefillPopup } from "@/ui/popups/refill";
import { formatDuration } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { GameWindow } from "@/ui/windows/GameWindow";
import { CardBody } from "@/ui/windows/Sheet";
import { WindowCard } from "@/ui/windows/WindowCard";
import { levelOf, ownJob } from "./bigBuilding";
import { Info } from "./sheet/Info";
import { Levels } from "./sheet/Levels";
import { nextLevelSec } from "./sheet/nextLevel";
import { SheetTabs, type SheetTab } from "./sheet/SheetTabs";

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
  // Kept outside the card, which is keyed by type, so the chosen tab outlives a switch to another
  // building as long as this component stays mounted.
  const [tab, setTab] = useState<SheetTab>("info");
  // The resource whose refill popup is open, or null for none. The popup prices level + 1, so it
  // is also left out once the building stands at its highest level.
  const [refill, setRefill] = useState<NeedKey | null>(null);
  const [busy, run] = useBusy();
  // Caps the card at 0.76 of the window's height and follows a rotation: at a height of 800 the
  // card stops growing at 608.
  const { height } = useWindowDimensions();
  if (!me) return null;

  const level = levelOf(type, me);
  const name = BUILDINGS[type].name.toUpperCase();
  return (
    <GameWindow onClose={onClose}>
      <WindowCard
        key={type}
        oneLine
        title={level > 0 ? `LV ${level} ${name}` : name}
        maxWidth={460}
        style={{ maxHeight: 0.76 * height }}
        backdropStyle={s.veil}
        onClose={onClose}
      >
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
      </WindowCard>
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

type FootProps = {
  type: BuildingType;
  me: PlayerState;
  busy: boolean;
  onBuild: () => void;
  onRefill: (resource: NeedKey) => void;
  onClose: () => void;
};

function Foot({ type, me, busy, onBuild, onRefill, onClose }: FootProps) {
  // The live stocks come first; the amounts in the player's record stand in until there are any.
  const have = useLiveResources()?.resources ?? me.resources;
  const level = levelOf(type, me);
  // With no further level, or with this building's own job running, there is nothing to start, so
  // the foot offers just CLOSE. Leaving here also keeps buildCost below from being asked for a
  // level past the highest.
  if (level >= BUILDINGS[type].maxLevel || ownJob(type, me)) {
    return (
      <View style={s.foot}>
        <Button small variant="secondary" title="CLOSE" style={s.button} onPress={onClose} />
      </View>
    );
  }
  const blocker = upgradeBlocker(type, me, have);
  // The blocker is told apart by its exact wording, so this text must match what upgradeBlocker
  // returns. If the two drift apart, a lack of resources disables the button and no longer leads
  // to the refill popup.
  const short =
    blocker === "Not enough resources" ? firstShort(buildCost(type, level + 1), have) : null;
  // A shortage does not count as blocked: the button stays pressable and opens the refill popup
  // for the first short resource. Any other blocker disables it.
  const blocked = blocker !== null && !short;
  return (
    <View style={s.foot}>
      <T bold>{`🕒 ${formatDuration(nextLevelSec(type, me))}`}</T>
      <CoachSpot id="sheet:upgrade" when={!blocked} short={!!short}>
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
  foot: { alignItems: "center", gap: 6, padding: space.sm, backgroundColor: colors.mist },
  button: { minWidth: 150 },
});
