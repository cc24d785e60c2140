/*
 * Draws what a scout learned as four titled rows on one dark panel: the reader's best march, then
 * the defender's numbers, babies and heroes. The reader's troops come live from the game store and
 * go with the research into bestMarch, while the defender's figures come from the intel kept in
 * the report. So the first row can change after the scouting, and the colour of its strength with
 * it, while the rows below stay as they were seen. The longer wording is left to the helpers in
 * intelTexts.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useResearch } from "@/client/live";
import type { ScoutIntel } from "@/client/records/reports";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { babiesText, bestMarch, defenceText, heroesText } from "./intelTexts";
import { ArmyNum, NightBox, NUMBER_COLORS } from "./panels";
import { babyCount } from "./sides";

/** What a peeker saw, beside the strongest trip that the reader could send against it. */
export function Intel({ intel, name }: { intel: ScoutIntel; name: string }) {
  const troops = useGame(({ me }) => me?.troops);
  // Until the player has loaded there are no troops, so an empty army goes in instead of
  // undefined.
  const { babies, strength } = bestMarch(troops ?? {}, useResearch());
  const { defense, crib, keep } = intel;
  // A tie is not a win: 500 against 500 is shown in red, 501 in green. If the intel has no defense
  // there is nothing to compare with, so this is falsy and the strength is red as well.
  const wins = defense && strength > defense.strength;
  const defence = defenceText(intel);
  return (
    <NightBox>
      <Row title="⚔️ Your best march">
        <View style={s.numbers}>
          <ArmyNum label="Babies" value={babies} color={NUMBER_COLORS.babies} />
          <ArmyNum
            label="Strength"
            value={strength}
            color={wins ? NUMBER_COLORS.good : NUMBER_COLORS.bad}
          />
        </View>
      </Row>
      <Row title={`🛡️ Defender: ${name} · ${crib ? "in the Royal Crib" : `Lv ${keep}`}`}>
        <View style={s.numbers}>
          <ArmyNum
            label={crib ? "In the crib" : "At home"}
            value={babyCount(intel.troops)}
            color={NUMBER_COLORS.babies}
          />
          {crib && <ArmyNum label="Hurt 🩹" value={crib.hurt} color={NUMBER_COLORS.hurt} />}
          {defense && (
            <>
              <ArmyNum label="Helpers 🤝" value={defense.helpers} color={NUMBER_COLORS.babies} />
              <ArmyNum label="Fort saves 🏕️" value={defense.hideout} color={NUMBER_COLORS.good} />
              <ArmyNum label="Defense" value={defense.strength} color={NUMBER_COLORS.bad} />
            </>
          )}
        </View>
        {defence && (
          <T size={12} style={s.text}>
            {defence}
          </T>
        )}
      </Row>
      <Row title={crib ? "🍼 Babies in the crib" : "🍼 Babies at home"}>
        <T style={s.text}>{babiesText(intel)}</T>
      </Row>
      <Row title="🤴 Heroes">
        <T style={s.text}>{heroesText(intel)}</T>
      </Row>
    </NightBox>
  );
}

function Row({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={s.row}>
      <T bold size={14} style={s.title}>
        {title}
      </T>
      {children}
    </View>
  );
}

const s = StyleSheet.create({
  row: { gap: space.xs },
  title: { color: colors.white },
  text: { color: colors.pale },
  numbers: { flexDirection: "row" },
});
