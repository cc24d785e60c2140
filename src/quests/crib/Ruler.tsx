/*
 * Shows who rules and what rule holds: an empty crib, a standing rule, the picker for the ruler,
 * or a note to others that none is picked yet. A tap goes from Picker through deeds.act to the
 * store's pickDecree. Once a crib with a decree comes back, DecreeBox takes the picker's place,
 * and the picker's going calls onPicked.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import type { CribState } from "@/client/records/crib";
import { balance, type Decree } from "@/rules";
import { Pressy } from "@/ui/motion/anim";
import { Avatar } from "@/ui/pictures/Avatar";
import { formatTimeLeft } from "@/ui/text/format";
import { Glyph, Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { GOLD, PALE } from "./cribColors";
import { CribPanel } from "./CribPanel";
import { decreeOf, taggedName } from "./cribTexts";
import type { CribDeeds } from "./useCrib";

/**
 * onPicked must stay the same function between renders. Picker's effect returns it as its cleanup,
 * so a new one would make React call the old one while the picker is still on the screen.
 */
type Props = {
  crib: CribState;
  deeds: CribDeeds;
  /** The picker has gone. */
  onPicked: () => void;
};

/** Who rules the realm, and by which rule. The ruler picks it here. */
export function Ruler({ crib, deeds, onPicked }: Props) {
  const { ruler, isRuler } = crib;
  // Leaves before anything reads the ruler's fields, so the code below can count on a ruler.
  if (!ruler) {
    return (
      <CribPanel title="THE CRIB IS EMPTY">
        <T center size={14} style={s.pale}>
          {`No ruler right now. The clan that holds the crib on the last night wins it, and its rally leader rules the realm for ${balance().crib.reignDays} days.`}
        </T>
      </CribPanel>
    );
  }
  // The decree is looked at before isRuler, so a ruler whose rule stands sees that rule and gets
  // no second choice.
  const decree = decreeOf(crib);
  return (
    <CribPanel golden>
      <View style={s.lord}>
        <Icon name="crown" size={34} />
        <T display size={18} style={s.gold}>
          RULER OF THE REALM
        </T>
        <Avatar avatar={ruler.avatar} size={72} />
        <T display light center size={18}>
          {taggedName(ruler.clanTag, ruler.username)}
        </T>
        <TimeLeft until={ruler.endsAt} />
      </View>
      {decree ? (
        <DecreeBox decree={decree} />
      ) : isRuler ? (
        <Picker deeds={deeds} onPicked={onPicked} />
      ) : (
        <T center size={14} style={s.pale}>
          {"The ruler hasn't picked a rule yet."}
        </T>
      )}
    </CribPanel>
  );
}

/**
 * A component of its own, so the one-second clock redraws this line and not the whole panel with
 * its picker.
 */
function TimeLeft({ until }: { until: number }) {
  // until and the clock are in milliseconds and the formatter gets seconds: an end 90,000 ms ahead
  // is passed on as 90.
  const left = formatTimeLeft((until - useNow(1000)) / 1000, true);
  return <T size={14} style={s.pale}>{`Rules for ${left} more`}</T>;
}

/** The ruler's one choice: a tap makes it. */
function Picker({ deeds: { act, busy }, onPicked }: Omit<Props, "crib">) {
  // also when the answer got lost, and the next load brings the rule
  useEffect(() => onPicked, [onPicked]);
  // While a request runs, all the choices are dimmed and disabled, as only one may count. After a
  // refusal the crib still has no decree, so the picker stays and the ruler can tap again.
  return (
    <>
      <T display center size={17} style={s.gold}>
        PICK ONE RULE FOR THE WHOLE REALM
      </T>
      <T center size={14} style={s.pale}>
        It holds until your week is over, and you can only choose once.
      </T>
      {balance().crib.decrees.map((decree) => (
        <Pressy
          key={decree.id}
          accessibilityRole="button"
          accessibilityLabel={decree.name}
          testID={`decree:${decree.id}`}
          squish={0.97}
          disabled={busy}
          style={busy && s.busy}
          onPress={() => act(() => useGame.getState().pickDecree(decree.id))}
        >
          <DecreeBox decree={decree} />
        </Pressy>
      ))}
    </>
  );
}

/**
 * Used both for the choices and for the rule that stands, so the picked one looks the same
 * afterwards. It handles no press itself; in the picker the Pressy around it does.
 */
function DecreeBox({ decree: { emoji, name, blurb } }: { decree: Decree }) {
  return (
    <View style={s.decree}>
      <View style={s.sign}>
        <Glyph icon={emoji} size={32} />
      </View>
      <View style={s.words}>
        <T display light size={16}>
          {name}
        </T>
        <T size={13} style={s.pale}>
          {blurb}
        </T>
      </View>
    </View>
  );
}

/**
 * The sign's fixed width lines up the names, however wide each emoji is.
 */
const s = StyleSheet.create({
  lord: { alignItems: "center", gap: 4 },
  gold: { color: GOLD },
  pale: { color: PALE },
  busy: { opacity: 0.6 },
  decree: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 12,
    borderRadius: 14,
    backgroundColor: "#1a1033",
  },
  sign: { width: 38, alignItems: "center" },
  words: { flex: 1, gap: 2 },
});
