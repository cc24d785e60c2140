/*
 * Shows what stands on a plot, or may be built there, with its figures, price and levels.
 * plotState turns the player's record, the spot and the wished type into one plot object, and the
 * tabs and the footer work from that. The footer button builds, opens the refill popup or stays
 * disabled, depending on what littleReason reports against the live stocks. The price list can
 * open the same popup through onRefill.
 */
import { memo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useLiveResources, useResearch } from "@/client/live";
import { haptic } from "@/client/phone/haptics";
import type { PlayerState } from "@/client/records/player";
import {
  LITTLE_BUILDINGS,
  LITTLE_MAX_LEVEL,
  littleCost,
  littleTimeSec,
  type BuildingType,
  type Resources,
} from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { CostList } from "@/ui/meters";
import { Paper } from "@/ui/panels";
import { LonePicture } from "@/ui/pictures/LonePicture";
import { buildingSprite } from "@/ui/pictures/sprites";
import { type NeedKey } from "@/ui/popups/needs";
import { RefillPopup } from "@/ui/popups/refill";
import { formatDuration } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, radius, space } from "@/ui/theme";
import { Sheet } from "@/ui/windows/Sheet";
import {
  littleLevels,
  littleReason,
  littleStats,
  plotState,
  type LittleStat,
  type Plot,
} from "./littleBuilding";
import { BuildersAtWork } from "./sheet/BuildersAtWork";
import { LevelCards } from "./sheet/LevelCards";
import { SheetTabs, type SheetTab } from "./sheet/SheetTabs";

type Props = {
  me: PlayerState;
  /** The plot. */
  spot: number;
  /** What to build on an empty plot. */
  type?: BuildingType;
  onClose: () => void;
};

/** The little building on a plot, or the one that may stand there. */
export function LittleSheet({ me, spot, type, onClose }: Props) {
  const [tab, setTab] = useState<SheetTab>("info");
  const [refill, setRefill] = useState<NeedKey | null>(null);
  const [busy, run] = useBusy();
  // The player's own record fills in while there are no live stocks.
  const have = useLiveResources()?.resources ?? me.resources;
  const plot = plotState(me, spot, type);
  // Without a plot to show, nothing is drawn. This has to come after the hooks, which must run in
  // the same order on each render.
  if (!plot) return null;
  const { kind, standing, level, job } = plot;

  const { name, emoji } = LITTLE_BUILDINGS[kind];
  // The reason is the text that explains why the button cannot build, or null. When short is set,
  // the cause is a missing resource that the refill popup can help with.
  const { reason, short } = littleReason(kind, level, me, have);

  async function build() {
    const { buildLittle } = useGame.getState();
    // A standing building is grown by its spot alone; the type goes along just for an empty plot.
    // Plot 0 with a barracks sends (0), an empty plot 1 sends (1, "barracks").
    const done = await run(() => (standing ? buildLittle(spot) : buildLittle(spot, type)));
    if (done) haptic("tap");
  }

  // The button is left out while this plot's own job runs and at the highest level. Otherwise a
  // reason takes the place of its title. A reason with a short resource leaves it pressable and
  // leads to the popup; a reason without one disables it.
  const footer = !job && level < LITTLE_MAX_LEVEL && (
    <Button
      icon={emoji}
      title={reason ?? (standing ? `Grow to Lv ${level + 1}` : "Build")}
      testID="build little"
      disabled={reason !== null && !short}
      busy={busy}
      onPress={short ? () => setRefill(short) : build}
    />
  );
  // The picture beside the title is the level 1 sprite, whatever level the plot has.
  return (
    <Sheet
      visible
      title={name}
      icon={<LonePicture sprite={buildingSprite(kind, 1)} size={64} />}
      footer={footer}
      onClose={onClose}
    >
      <View style={s.tabs}>
        <SheetTabs value={tab} onChange={setTab} />
      </View>
      {tab === "info" ? (
        <Info plot={plot} me={me} have={have} onRefill={setRefill} />
      ) : (
        <Levels kind={kind} level={level} inWork={job !== null} me={me} />
      )}
      {refill && (
        <RefillPopup
          resource={refill}
          needs={littleCost(kind, level + 1)}
          onClose={() => setRefill(null)}
        />
      )}
    </Sheet>
  );
}

type InfoProps = {
  plot: Plot;
  me: PlayerState;
  have: Resources;
  onRefill: (resource: NeedKey) => void;
};

function Info({ plot, me, have, onRefill }: InfoProps) {
  // A job is looked at before the level, so a plot in work shows its builders instead of a price.
  // Level 0 with a job reads BUILDING IT; level 1 with a job reads GROWING TO LV 2. The price
  // appears just below the highest level, which keeps level + 1 within range in Price.
  const { kind, level, job } = plot;
  return (
    <>
      <T center size={14}>
        {LITTLE_BUILDINGS[kind].description}
      </T>
      <T dim center size={12}>
        A city has one of each big building, but as many little ones as it has plots for. Their
        bonuses add up.
      </T>
      <View style={s.stats}>
        {littleStats(plot).map((stat) => (
          <Stat key={stat.label} {...stat} />
        ))}
      </View>
      {job ? (
        <View style={s.growth}>
          <T display center size={17} style={s.heading}>
            {level > 0 ? `GROWING TO LV ${level + 1}` : "BUILDING IT"}
          </T>
          <BuildersAtWork job={job} />
        </View>
      ) : level < LITTLE_MAX_LEVEL ? (
        <Price plot={plot} me={me} have={have} onRefill={onRefill} />
      ) : (
        <T bold center style={s.good}>
          Fully grown!
        </T>
      )}
      <T dim center size={12}>
        {`Grows up to Lv ${LITTLE_MAX_LEVEL}, never taller than its big building.`}
      </T>
    </>
  );
}

function Price({ plot: { kind, standing, level }, me, have, onRefill }: InfoProps) {
  const effects = useResearch();
  // Game speed and finished research both go into the time, so it is worked out here for level + 1
  // rather than read from a fixed table.
  const seconds = littleTimeSec(kind, level + 1, me.gameSpeed, effects);
  return (
    <View style={s.growth}>
      <T bold center>
        {`${standing ? "Growing" : "Building"} it takes · ⏱ ${formatDuration(seconds)}`}
      </T>
      <CostList center cost={littleCost(kind, level + 1)} have={have} onShort={onRefill} />
    </View>
  );
}

type LevelsProps = Pick<Plot, "kind" | "level"> & { inWork: boolean; me: PlayerState };

/**
 * The sheet is drawn again as the live stocks change, but none of these props depend on them. The
 * memo therefore skips the level cards until the plot or the player's record changes. Passing
 * inWork as a boolean keeps that comparison simple.
 */
const Levels = memo(function Levels({ kind, level, inWork, me }: LevelsProps) {
  // The level now being built is one above the current one: a job on level 1 marks level 2, and on
  // an empty plot it marks level 1.
  const building = inWork ? level + 1 : undefined;
  return <LevelCards levels={littleLevels(kind, me)} current={level} building={building} />;
});

function Stat({ label, value, good }: LittleStat) {
  return (
    <Paper style={s.stat}>
      <T bold center size={13}>
        {label}
      </T>
      <T display center size={16} style={good && s.good}>
        {value}
      </T>
    </Paper>
  );
}

const s = StyleSheet.create({
  tabs: {
    borderRadius: radius.md,
    borderWidth: 2.5,
    borderColor: colors.parchmentDeep,
    overflow: "hidden",
  },
  stats: { flexDirection: "row", gap: space.sm },
  stat: { flex: 1, gap: 2 },
  good: { color: colors.greenDark },
  heading: { color: colors.heading },
  growth: { gap: space.sm },
});
