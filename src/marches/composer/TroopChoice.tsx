/*
 * Lists the kinds of baby at home, best for the target first, with a row to set the count of each.
 * It keeps no state: a row's new count goes up through onChange, and the value and limit shown
 * come from the draft handed in.
 */
import { StyleSheet, View } from "react-native";
import type { WorldObject } from "@/client/records/world";
import { troopScore, type Troops } from "@/rules";
import { T } from "@/ui/text/Text";
import { space } from "@/ui/theme";
import { kindsAtHome, type Draft } from "./draft";
import { TroopRow } from "./TroopRow";

type Props = {
  target: WorldObject;
  have: Troops;
  draft: Draft;
  onChange: (babies: Troops) => void;
};

/** The babies at home, and how many of them come along. */
export function TroopChoice({ target, have, draft: { babies, total, room }, onChange }: Props) {
  const kinds = kindsAtHome(target, have);
  return (
    <View style={s.list}>
      {kinds.length === 0 && (
        <T light center>
          All your babies are busy. Train more at the Training Camp.
        </T>
      )}
      {kinds.map((troop) => {
        // The total counts this kind too, so its limit takes it out again: with room 100, total 90
        // and value 30, the others hold 60 and this row may reach 40.
        const value = babies[troop];
        return (
          <TroopRow
            key={troop}
            troop={troop}
            value={value}
            have={have[troop]}
            max={Math.max(0, Math.min(have[troop], room - (total - value)))}
            score={troopScore(troop, target.kind)}
            onChange={(count) => onChange({ ...babies, [troop]: count })}
          />
        );
      })}
    </View>
  );
}

const s = StyleSheet.create({ list: { gap: space.sm, paddingHorizontal: space.sm } });
