/*
 * Draws the armies of a fight in three ways: the foe's minions, the reader's babies kind by kind,
 * and a short row of totals for either side. All three read the same BattleSide, whose optional
 * fields stand for nothing when missing. The counting is shared through babyCount and minionCount,
 * and both picture panels use the same small Count and Name texts. Names, emojis and sprites are
 * looked up by kind, with a fallback for babies whose kind is unknown.
 */
import { StyleSheet, View } from "react-native";
import type { BattleSide } from "@/client/records/reports";
import { CRIB_VAMPIRE, ownRow, TROOPS, type TroopDef } from "@/rules";
import { monsterSprite, TROOP_SPRITES, type Sprite } from "@/ui/pictures/sprites";
import { formatCompact, formatNumber, wholePercent } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { ArmyNum, NUMBER_COLORS, PictureCell, PictureGrid, ReportPanel } from "./panels";
import { SpritePicture } from "./pictures";
import { babyCount, babyKinds, sideHeroes } from "./sides";

/**
 * Counts of 30 and 12 make 42; a side without minions makes 0, which lets ArmyRow call this for
 * both sides.
 */
const minionCount = ({ minions = [] }: BattleSide) =>
  minions.reduce((sum, { count }) => sum + count, 0);

/** What the Bedtime Vampire came with. */
export function MinionsPanel({ side }: { side: BattleSide }) {
  // A side without a recorded power is shown with 0. The heroes come before the minions and all
  // wear the same sprite, whatever their name; their number is a bonus in percent, while that of
  // the minions is a head count.
  const { name, power = 0, minions = [] } = side;
  const total = minionCount(side);
  return (
    <ReportPanel title={`${name.toUpperCase()}'S ARMY`} note={`${formatCompact(power)} power`}>
      <PictureGrid>
        {sideHeroes(side).map((hero, i) => (
          <PictureCell key={`hero${i}`}>
            <SpritePicture sprite={monsterSprite(CRIB_VAMPIRE)} height={58} />
            <Count text={wholePercent(hero.bonus)} foe />
            <Name text={hero.name} />
          </PictureCell>
        ))}
        {minions.map((minion, i) => (
          <PictureCell key={i}>
            <SpritePicture sprite={monsterSprite(minion.kind)} height={58} />
            <Count text={formatNumber(minion.count)} foe />
            <Name text={minion.name} />
          </PictureCell>
        ))}
      </PictureGrid>
      {total > 0 && <T dim center size={13}>{`${formatNumber(total)} minions`}</T>}
    </ReportPanel>
  );
}

/** The reader's babies, kind by kind, and how they came out of it. */
export function ArmyPanel({ side: { troops, losses = {}, injured = {} } }: { side: BattleSide }) {
  // No kinds means no panel, as after a trip that took no babies along.
  const kinds = babyKinds(troops);
  if (!kinds.length) return null;
  return (
    <ReportPanel title="TOTAL BABIES" note={`${formatCompact(babyCount(troops))} babies`}>
      <PictureGrid>
        {kinds.map(([kind, count]) => {
          // A kind that is not in the rules still gets its cell, with its key as the name and a
          // bottle as the emoji.
          const { emoji = "🍼", name = kind } = ownRow<TroopDef>(TROOPS, kind) ?? {};
          // The sprite is looked up apart from the rules, so a known kind may lack one; the emoji
          // is then drawn in its place.
          const sprite = ownRow<Sprite>(TROOP_SPRITES, kind);
          // Losses and injuries are kept by kind, like the troops. A kind missing from either
          // gives undefined, which harmText takes as 0.
          const harm = harmText(ownRow(losses, kind), ownRow(injured, kind));
          return (
            <PictureCell key={kind}>
              {sprite ? (
                <SpritePicture sprite={sprite} height={58} />
              ) : (
                <Glyph icon={emoji} size={46} />
              )}
              <Count text={formatNumber(count)} />
              <Name text={name} />
              {!!harm && (
                <T bold center size={12} style={s.foe}>
                  {harm}
                </T>
              )}
            </PictureCell>
          );
        })}
      </PictureGrid>
    </ReportPanel>
  );
}

/**
 * With 5 lost and 3 hurt both parts are joined by a dot; with one of them at 0 just the other is
 * left, without the dot. When both are 0 the result is an empty string, and the caller leaves the
 * line out.
 */
function harmText(lost = 0, hurt = 0): string {
  const parts = [lost > 0 && `−${formatCompact(lost)}`, hurt > 0 && `🩹${formatCompact(hurt)}`];
  return parts.filter(Boolean).join(" · ");
}

/**
 * Red for a foe and green otherwise, so leaving the flag out marks the reader's own.
 */
const Count = ({ text, foe }: { text: string; foe?: boolean }) => (
  <T display center size={16} style={foe ? s.foe : s.own}>
    {text}
  </T>
);

const Name = ({ text }: { text: string }) => (
  <T bold center size={12} numberOfLines={1}>
    {text}
  </T>
);

type RowProps = { icon: string; role: string; side: BattleSide };

/** One side's fight in four numbers. */
export function ArmyRow({ icon, role, side }: RowProps) {
  const { name, troops, losses, injured, hidden = 0 } = side;
  // A side may fight with babies, minions or both, so the two counts are added.
  const fought = babyCount(troops) + minionCount(side);
  // Of 100 that fought, 10 lost and 15 hurt leave 75 fine. The difference is kept from falling
  // below 0, in case a report counts more harm than fighters.
  const lost = babyCount(losses);
  const hurt = babyCount(injured);
  return (
    <View style={s.army}>
      <T bold size={14} style={s.white}>{`${icon} ${role}: ${name}`}</T>
      <View style={s.numbers}>
        <ArmyNum label="Fought" value={fought} color={NUMBER_COLORS.babies} />
        <ArmyNum label="Lost" value={lost} color={NUMBER_COLORS.bad} />
        <ArmyNum label="Hurt 🩹" value={hurt} color={NUMBER_COLORS.hurt} />
        <ArmyNum
          label="Fine"
          value={Math.max(0, fought - lost - hurt)}
          color={NUMBER_COLORS.good}
        />
      </View>
      {hidden > 0 && (
        <T size={12} style={s.white}>
          {`🏕️ ${formatNumber(hidden)} kept from being lost by the Blanket Fort`}
        </T>
      )}
    </View>
  );
}

/**
 * The red of foe also serves for the harm line under the reader's own babies.
 */
const s = StyleSheet.create({
  own: { color: colors.greenDark },
  foe: { color: colors.redDark },
  army: { gap: space.xs },
  numbers: { flexDirection: "row" },
  white: { color: colors.white },
});
