/*
 * Lays out the quest's page from one CribState: the head with clock and progress, the team's goals
 * and rewards, the player's own points and two ladders. The parts for team and my appear only when
 * the state holds them. Collect links the page to the server: it counts the waiting stars and
 * sends one claim for them through deeds.act. Nothing is kept in local state, so the page changes
 * when its caller passes a new crib or the clock moves on.
 */
import { LinearGradient } from "expo-linear-gradient";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import type { CribState, CribTeam } from "@/client/records/crib";
import { Button } from "@/ui/controls/buttons";
import { Picture } from "@/ui/pictures/Picture";
import { CRIB_SPRITE } from "@/ui/pictures/sprites";
import { RewardTiles } from "@/ui/rewards/RewardTiles";
import { formatNumber } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { gradientBorder, space } from "@/ui/theme";
import { openPlace } from "@/ui/ways/places";
import { column } from "../column";
import { CribClock } from "./CribClock";
import { GOLD, NIGHT, PALE } from "./cribColors";
import { CribRays } from "./CribLights";
import { CribPanel } from "./CribPanel";
import { cribStarsWaiting } from "./cribPhase";
import { CribStars } from "./CribStars";
import { Ladder } from "./Ladder";
import type { CribDeeds } from "./useCrib";

type Props = { crib: CribState; deeds: CribDeeds };

/** The Great Bedtime as a quest: the team's stars, what they pay, and who is best. */
export function CribQuestDetail({ crib, deeds }: Props) {
  // The inset is added to the bottom padding, so the last button can be scrolled clear of the
  // phone's lower edge.
  const { bottom } = useSafeAreaInsets();
  // Missing lists become empty ones, for which Ladder draws nothing; without the defaults it would
  // fail on rows.length. A team without a name stands for a player without a clan: the panel then
  // says YOUR STARS and invites them to join one.
  const { team, my, clans = [], players = [] } = crib;
  return (
    <ScrollView contentContainerStyle={[s.column, { paddingBottom: bottom + 24 }]}>
      <LinearGradient colors={NIGHT} style={s.head}>
        <View style={s.rays}>
          <CribRays royal size={340} />
        </View>
        <Picture source={CRIB_SPRITE.source} style={s.crib} />
        <T display light center size={22}>
          THE GREAT BEDTIME
        </T>
        <CribClock long crib={crib} />
        {team && <CribStars big team={team} />}
      </LinearGradient>
      {team && (
        <CribPanel title={team.name ? "CLAN STARS" : "YOUR STARS"}>
          <T center size={14} style={s.pale}>
            {team.name
              ? "Every pacifier your clan mates win counts."
              : "Join a clan to collect pacifiers together."}
          </T>
          {team.goals.map((goal, index) => (
            <StarRow key={index} star={index + 1} goal={goal} team={team} />
          ))}
          <Collect crib={crib} deeds={deeds} />
        </CribPanel>
      )}
      {my && (
        <CribPanel title="YOUR PACIFIERS">
          <View style={s.mine}>
            <Icon name="pacifier" size={28} />
            <T display size={24} style={s.gold}>
              {formatNumber(Math.round(my.points))}
            </T>
          </View>
          {my.rank != null && (
            <T bold center size={14} style={s.pale}>
              {`#${my.rank} in the realm`}
            </T>
          )}
        </CribPanel>
      )}
      <Ladder title="BEST CLANS" rows={clans} />
      <Ladder title="MOST PACIFIERS" rows={players} />
      <Button variant="purple" title="OPEN THE ROYAL CRIB" onPress={() => openPlace("crib")} />
    </ScrollView>
  );
}

/**
 * star counts from 1, as team.stars and team.claimed do, while goals is indexed from 0: goals[0]
 * belongs to star 1.
 */
type StarRowProps = { star: number; goal: CribTeam["goals"][number]; team: CribTeam };

function StarRow({ star, goal: { pacifiers, reward }, team }: StarRowProps) {
  // With 2 stars, rows 1 and 2 are lit and row 3 is dimmed. Being reached and being collected are
  // separate: a lit row's reward is marked as collected only once its number is in team.claimed.
  const reached = team.stars >= star;
  return (
    <View style={[s.row, !reached && s.far]}>
      <View style={[s.badge, reached && s.lit]}>
        <Icon name="quest" size={18} />
        <T display light size={15}>
          {star}
        </T>
      </View>
      <View style={s.goal}>
        <Icon name="pacifier" size={16} />
        <T bold light size={14}>
          {formatNumber(pacifiers)}
        </T>
      </View>
      <View style={s.reward}>
        <RewardTiles small reward={reward} collected={team.claimed.includes(star)} />
      </View>
    </View>
  );
}

/**
 * Ends in one of three ways: nothing when no star waits, a hint when the player has no points of
 * their own, or else the button.
 */
function Collect({ crib, deeds: { act, busy } }: Props) {
  // The clock is read before the early returns because hooks must run in the same order at each
  // render; moved below them, it would break as soon as the count changed to or from zero.
  const waiting = cribStarsWaiting(crib, useNow(60_000));
  if (waiting <= 0) return null;
  // A missing my counts like zero points. So a clan mate who has won nothing sees the hint even
  // while the clan has stars waiting.
  if (!crib.my || crib.my.points <= 0) {
    return (
      <T bold center size={14} style={s.gold}>
        Tickle a Crib Guard or the Bedtime Vampire to collect your clan’s stars.
      </T>
    );
  }
  // The toast waits for act's result and shows only if that is truthy, so a claim that did not go
  // through is not reported as collected.
  const collect = async () => {
    // Read from the store at the press, so the component need not subscribe to it.
    const { collectCribStars, showToast } = useGame.getState();
    if (await act(collectCribStars)) showToast("Stars collected!", "info");
  };
  // The number and the noun go together: 1 gives COLLECT 1 STAR, 2 gives COLLECT 2 STARS. One
  // press claims them all.
  return (
    <Button
      icon="🎁"
      title={`COLLECT ${waiting} ${waiting === 1 ? "STAR" : "STARS"}`}
      busy={busy}
      onPress={collect}
    />
  );
}

/**
 * The rays are centred by hand: left is 50% and marginLeft is minus half of their size of 340, so
 * a new size needs a new margin. The crib's height follows from its width and aspect, which keeps
 * the picture undistorted.
 */
const s = StyleSheet.create({
  column: { ...column, gap: space.md, padding: space.md },
  head: {
    alignItems: "stretch",
    gap: 8,
    padding: 14,
    borderRadius: 22,
    borderWidth: 3,
    ...gradientBorder(GOLD),
    overflow: "hidden",
  },
  rays: { position: "absolute", top: -90, left: "50%", marginLeft: -170 },
  crib: { alignSelf: "center", width: 150, height: 150 / CRIB_SPRITE.aspect },
  pale: { color: PALE },
  gold: { color: GOLD },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  far: { opacity: 0.6 },
  badge: {
    flexDirection: "row",
    alignItems: "center",
    gap: 3,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 14,
    backgroundColor: "#3c2a5a",
  },
  lit: { backgroundColor: "#8a3324" },
  goal: { flexDirection: "row", alignItems: "center", gap: 3, minWidth: 58 },
  reward: { flex: 1 },
  mine: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 6 },
});
