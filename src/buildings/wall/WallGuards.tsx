/*
 * Shows the wall slot by slot and lets the player fill one at a time, where the popup's overview
 * toggles heroes by card. Pressing an open slot stores its index in `picking`, which opens the
 * candidates below the slots. A candidate or the take-down button then goes through `put`, which
 * builds the full list of ids with `changeSlot`, sends it and closes the choice. Slots, bonuses
 * and notes are read from the player record, so they change when a new record arrives.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import { castleDefense, WALL_HERO_SLOT_LEVELS, wallHeroSlots } from "@/rules";
import { useRevealed } from "@/ui/coach";
import { useBusy } from "@/ui/controls/useBusy";
import { Pressy } from "@/ui/motion/anim";
import { Paper } from "@/ui/panels";
import { HeroPicture } from "@/ui/pictures/HeroPicture";
import { Tag } from "@/ui/Tag";
import { formatCompact } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import {
  awayText,
  bonusText,
  changeSlot,
  defenceText,
  homeLand,
  homeText,
  wallCandidates,
  type WallHero,
} from "./wallHeroes";

/** How well the Playhouse is guarded, and who stands on which slot of the wall. */
export function WallGuards({ me }: { me: PlayerState }) {
  // The index of the slot being filled, or null while the choice is closed. It must be compared
  // with null, as the first slot is 0 and would count as false.
  const [picking, setPicking] = useState<number | null>(null);
  const [busy, run] = useBusy();
  // Nobody is filtered out: heroes on a trip or already on the wall are listed too, and
  // `Candidate` marks them.
  const heroes = wallCandidates(me);
  // Slots with an index below this can be used. At wall level 5 it is 1, so slot 0 can be pressed
  // and slot 1 shows the level that opens it, 10.
  const open = wallHeroSlots(me.buildings.wall);
  // the heroes to pick from open below what a small phone shows
  const choice = useRevealed(picking !== null);

  // With `null` the slot is emptied and later heroes move up: taking slot 0 down from `[1, 2]`
  // gives `[2]`, so hero 2 then shows on the first slot.
  async function put(slot: number, hero: number | null) {
    // Starts from the whole stored list, not just the open slots. A hero picked from another slot
    // moves and replaces whoever stood here: hero 1 put on slot 1 of `[1, 2]` makes `[1, 1]`,
    // which is reduced to `[1]`.
    await run(() => useGame.getState().setWallHeroes(changeSlot(me.wallHeroes, slot, hero)));
    // Comes after the wait, so the choice stays on screen, disabled, while the change is under
    // way. What the call returned is not looked at.
    setPicking(null);
  }

  return (
    <Paper>
      <DefenseLine me={me} />
      <T display size={16} style={s.heading}>
        HEROES ON THE WALL
      </T>
      <T dim size={13}>
        {`They help your babies when someone attacks. ${homeText(me)}`}
      </T>
      <View ref={choice} style={s.choice}>
        <View style={s.slots}>
          {WALL_HERO_SLOT_LEVELS.map((level, slot) => (
            <Slot
              key={slot}
              me={me}
              hero={heroes.find(({ id }) => id === me.wallHeroes[slot])}
              lockedUntil={slot < open ? null : level}
              chosen={slot === picking}
              disabled={busy}
              onPress={() => setPicking(slot === picking ? null : slot)}
            />
          ))}
        </View>
        {open === 0 && <T size={13}>Build the Wall to put a hero on it.</T>}
        {picking !== null && (
          <View style={s.list}>
            {heroes.map((hero) => (
              <Candidate
                key={hero.id}
                hero={hero}
                me={me}
                slot={picking}
                disabled={busy}
                onPress={() => put(picking, hero.id)}
              />
            ))}
            {me.wallHeroes[picking] !== undefined && (
              <Pressy
                accessibilityRole="button"
                disabled={busy}
                style={s.down}
                onPress={() => put(picking, null)}
              >
                <T bold style={s.missing}>
                  Take the hero down
                </T>
              </Pressy>
            )}
          </View>
        )}
      </View>
    </Paper>
  );
}

/**
 * Puts the shortened total above the parts it is made of. The babies at home are named even at
 * zero, the other parts only when they add something.
 */
function DefenseLine({ me }: { me: PlayerState }) {
  const defence = castleDefense(me);
  // Null while no wall hero is away, which leaves the warning out.
  const away = awayText(defence);
  return (
    <View style={s.defence}>
      <Glyph icon="🛡️" size={34} />
      <View style={s.text}>
        <T bold size={12}>
          YOUR DEFENSE
        </T>
        <T display size={26} style={s.heading}>
          {formatCompact(defence.total)}
        </T>
        <T dim size={13}>
          {defenceText(defence)}
        </T>
        {away && (
          <T bold size={13} style={s.missing}>
            {away}
          </T>
        )}
      </View>
    </View>
  );
}

type SlotProps = {
  me: PlayerState;
  /**
   * Undefined for a slot without a hero, and also when the stored id matches none of the player's
   * heroes.
   */
  hero?: WallHero;
  /**
   * The wall level that opens the slot, or null once it is open. One value thus carries both the
   * lock and its label.
   */
  lockedUntil: number | null;
  chosen: boolean;
  disabled: boolean;
  onPress: () => void;
};

/**
 * Shows a guard, a lock or an invitation to pick, tested in that order. For a guard the trip tag
 * wins over the home tag, so a hero who is away is not shown as at home.
 */
function Slot({ me, hero, lockedUntil, chosen, disabled, onPress }: SlotProps) {
  const locked = lockedUntil !== null;
  // A locked slot hides its hero even if an id is stored for it: with `[1, 2]` at wall level 5 the
  // second slot shows the lock, and its spoken label calls it empty.
  const guard = locked ? undefined : hero;
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={guard ? `Wall hero ${guard.name}` : "Empty wall slot"}
      disabled={disabled || locked}
      style={[s.slot, chosen && s.chosen, locked && s.locked]}
      onPress={onPress}
    >
      {guard ? (
        <>
          <HeroPicture hero={guard} height={58} />
          <T bold center size={13} numberOfLines={1}>
            {guard.name}
          </T>
          <View style={s.tagRow}>
            {guard.marchId ? (
              <Tag text="ON A TRIP" color={colors.goldDark} />
            ) : (
              guard.homeBonus > 0 && (
                <Tag text={`${homeLand(me).emoji} AT HOME`} color={colors.green} />
              )
            )}
          </View>
        </>
      ) : locked ? (
        <>
          <Glyph icon="🔒" size={34} />
          <T bold size={13}>{`Wall Lv ${lockedUntil}`}</T>
        </>
      ) : (
        <>
          <View style={s.plus}>
            <T display light size={26}>
              +
            </T>
          </View>
          <T bold size={13}>
            Pick a hero
          </T>
        </>
      )}
    </Pressy>
  );
}

type CandidateProps = {
  hero: WallHero;
  me: PlayerState;
  slot: number;
  disabled: boolean;
  onPress: () => void;
};

function Candidate({ hero, me, slot, disabled, onPress }: CandidateProps) {
  // This hero's row is disabled, since picking it again would send the same list.
  const here = me.wallHeroes[slot] === hero.id;
  // Such a hero can still be pressed: `changeSlot` moves it here and keeps no second copy.
  const elsewhere = !here && me.wallHeroes.includes(hero.id);
  // The trip comes first, so a hero who is away and on the other slot gets only the trip note.
  // With neither, the value is false and no line is drawn.
  const note = hero.marchId
    ? "On a trip now: guards once home"
    : elsewhere && "On the other slot now";
  return (
    <Pressy
      accessibilityRole="button"
      testID={`guard:${hero.template}`}
      disabled={disabled || here}
      squish={0.97}
      style={s.candidate}
      onPress={onPress}
    >
      <View style={s.face}>
        <HeroPicture hero={hero} height={40} />
      </View>
      <View style={s.text}>
        <T bold size={14}>{`${hero.name} · Lv ${hero.level}`}</T>
        <T dim bold size={12} style={hero.homeBonus > 0 && s.good}>
          {bonusText(hero, me)}
        </T>
        {note && (
          <T dim size={11}>
            {note}
          </T>
        )}
      </View>
      {here && <Glyph icon="✅" size={24} />}
    </Pressy>
  );
}

/**
 * `face` has a fixed width, so the names in the list line up however wide each hero's picture is.
 * `slot` uses `flex: 1` to share the row equally.
 */
const s = StyleSheet.create({
  heading: { color: colors.heading },
  missing: { color: colors.missing },
  good: { color: colors.greenDark },
  text: { flex: 1 },
  defence: { flexDirection: "row", alignItems: "center", gap: space.sm },
  choice: { gap: space.sm },
  slots: { flexDirection: "row", gap: space.sm },
  slot: {
    flex: 1,
    minHeight: 108,
    alignItems: "center",
    justifyContent: "center",
    gap: 2,
    padding: 6,
    borderRadius: 12,
    borderWidth: 2.5,
    borderColor: colors.parchmentDeep,
    backgroundColor: colors.parchment,
  },
  chosen: { borderColor: colors.greenDark, backgroundColor: "#dff5cf" },
  locked: { backgroundColor: colors.parchmentDark },
  plus: {
    width: 46,
    height: 46,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 23,
    borderWidth: 2.5,
    borderColor: colors.greenDark,
    backgroundColor: colors.green,
  },
  // keeps both heroes at one height
  tagRow: { minHeight: 20 },
  list: { gap: 6 },
  candidate: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    padding: 6,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: colors.parchmentDeep,
    backgroundColor: colors.parchment,
  },
  face: { width: 44, alignItems: "center" },
  down: { alignSelf: "center", paddingVertical: space.xs, paddingHorizontal: space.md },
});
