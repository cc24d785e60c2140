/*
 * Shows a building's picture and text, its extras, and then one of three states: under
 * construction, at its top level, or ready to be upgraded with gains and requirements. Level and
 * job are read once from the player and decide which papers appear. The requirement rows lead the
 * player onward through the callbacks: to another building, back to the city, or to a refill of a
 * resource.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { useLiveResources } from "@/client/live";
import type { BuildJob, PlayerState } from "@/client/records/player";
import { BUILDINGS, buildCost, type BuildingType, type ResourceType } from "@/rules";
import { CoachSpot } from "@/ui/coach";
import { Paper } from "@/ui/panels";
import { LonePicture } from "@/ui/pictures/LonePicture";
import { buildingSprite } from "@/ui/pictures/sprites";
import { T } from "@/ui/text/Text";
import { colors, gradientBorder, radius, space } from "@/ui/theme";
import { levelOf, ownJob } from "../bigBuilding";
import { effect, upgradeGains } from "../upgradeRules";
import { WallGuards } from "../wall/WallGuards";
import { BuildersAtWork } from "./BuildersAtWork";
import { Extras } from "./Extras";
import { prices, requirements } from "./nextLevel";
import { Check, Eye, GainRow, Plus, Row } from "./rows";

type Props = {
  type: BuildingType;
  me: PlayerState;
  /**
   * Within this component it only hides the guards of the wall.
   */
  upgradeOnly: boolean;
  onClose: () => void;
  onOpenBuilding: (type: BuildingType) => void;
  onRefill: (resource: ResourceType) => void;
};

/** What a building is and does, and what its next level brings and needs. */
export function Info({ type, me, upgradeOnly, onClose, ...needs }: Props) {
  const level = levelOf(type, me);
  const job = ownJob(type, me);
  // Gains, requirements and prices look one level ahead, so they are drawn only while this is
  // false.
  const atTop = level >= BUILDINGS[type].maxLevel;
  // Becomes false below the top level, where the effect is not worked out and the gains are listed
  // instead.
  const does = atTop && effect(type, level, me);
  return (
    <>
      {type === "wall" && level > 0 && !upgradeOnly && <WallGuards me={me} />}
      <Showcase type={type} level={level} />
      {job && <Upgrading job={job} />}
      <Extras type={type} level={level} me={me} onClose={onClose} />
      {atTop && (
        <Paper>
          <T display center size={17} style={s.heading}>
            🏆 MAX LEVEL REACHED
          </T>
          {!!does && (
            <T dim center size={14}>
              {does}
            </T>
          )}
        </Paper>
      )}
      {!atTop && !job && (
        <Paper>
          <T display center size={17} style={s.heading}>
            {level > 0 ? `UPGRADE TO LV ${level + 1}?` : "BUILD IT?"}
          </T>
          {upgradeGains(type, level, me).map((gain) => (
            <GainRow key={gain.key} gain={gain} />
          ))}
          <T display center size={16} style={s.needs}>
            REQUIREMENTS
          </T>
          <Requirements type={type} me={me} onClose={onClose} {...needs} />
        </Paper>
      )}
    </>
  );
}

/**
 * Level 0 still gets a picture, with "Not built" in the corner.
 */
function Showcase({ type, level }: { type: BuildingType; level: number }) {
  return (
    <View style={s.showcase}>
      <LinearGradient colors={["#a9e2f8", "#e4f6d8"]} style={s.stage}>
        <View style={s.hill} />
        <LonePicture sprite={buildingSprite(type, level)} size={128} />
        <View style={s.built}>
          <T bold light size={12}>
            {level > 0 ? "1/1 Built" : "Not built"}
          </T>
        </View>
      </LinearGradient>
      <T center size={14} style={s.description}>
        {BUILDINGS[type].description}
      </T>
    </View>
  );
}

/**
 * Takes the place of the requirements while this building has its own job; a job elsewhere shows
 * up there as busy builders.
 */
function Upgrading({ job }: { job: BuildJob }) {
  return (
    <Paper>
      <T display center size={17} style={s.heading}>{`UPGRADING TO LV ${job.toLevel}`}</T>
      <BuildersAtWork job={job} />
    </Paper>
  );
}

type NeedsProps = Omit<Props, "upgradeOnly">;

function Requirements({ type, me, onClose, onOpenBuilding, onRefill }: NeedsProps) {
  const rows = requirements(type, me);
  // The first unmet need other than the builders. It is one of the row objects themselves, so the
  // comparison with === below finds it; when only the builders are missing it is undefined and no
  // row matches.
  const first = rows.find(({ key, ok }) => key !== "builders" && !ok);
  return (
    <>
      {rows.map((row) => {
        const { key, icon, label, ok, leadsTo } = row;
        // "city" is not a building: closing the sheet is enough to get there. Any other value
        // names the building whose sheet opens next.
        const go = () => (leadsTo === "city" ? onClose() : leadsTo && onOpenBuilding(leadsTo));
        return (
          <Row key={key} icon={icon} label={label} missing={!ok}>
            {!ok && leadsTo && (
              <CoachSpot id={leadsTo === "keep" ? "sheet:keep" : "sheet:need"} when={row === first}>
                <Eye onPress={go} />
              </CoachSpot>
            )}
            <Check ok={ok} />
          </Row>
        );
      })}
      <Prices type={type} me={me} onRefill={onRefill} />
    </>
  );
}

function Prices({ type, me, onRefill }: Pick<Props, "type" | "me" | "onRefill">) {
  // The live amounts can run ahead of the player's record, which fills in until they are there.
  const have = useLiveResources()?.resources ?? me.resources;
  // The cost of the level after the present one, so a building not yet built is priced at level 1.
  const cost = buildCost(type, levelOf(type, me) + 1);
  // "missing" is null when there is enough, otherwise a text ready to show: with 11,000 of 12,500
  // blocks it is "1.5k", and the row notes "need 1.5k" and offers the refill.
  return prices(cost, have).map(({ resource, label, missing }) => (
    <Row
      key={resource}
      icon={resource}
      label={label}
      note={missing && `need ${missing}`}
      missing={missing !== null}
    >
      {missing && <Plus onPress={() => onRefill(resource)} />}
      <Check ok={missing === null} />
    </Row>
  ));
}

/**
 * The hill is 900 wide and starts 90 below the top of the stage. The stage cuts off what
 * overflows, which leaves only a gently curved strip of ground.
 */
const s = StyleSheet.create({
  heading: { color: colors.heading },
  needs: { color: colors.missing, marginTop: space.xs },
  showcase: { gap: space.sm },
  stage: {
    alignItems: "center",
    paddingVertical: space.sm,
    borderRadius: radius.md,
    borderWidth: 2.5,
    ...gradientBorder(colors.parchmentDeep),
    overflow: "hidden",
  },
  // the top of a big disc
  hill: {
    position: "absolute",
    top: 90,
    width: 900,
    height: 900,
    borderRadius: 450,
    backgroundColor: colors.grassLight,
  },
  built: {
    position: "absolute",
    top: 6,
    right: 6,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: colors.shade,
  },
  description: { color: colors.ink },
});
