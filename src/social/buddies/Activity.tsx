/*
 * Shows the player's own standing as a buddy, then the log, and below the scrolling part a bar
 * with the candy to collect. Everything comes from one `view`, and nothing is kept here: COLLECT
 * only calls back, and the numbers change when a new view is passed in. The log keeps the order in
 * which it came.
 */
import { StyleSheet, View } from "react-native";
import type { BuddyLogEntry, BuddyView } from "@/client/records/buddies";
import { Button } from "@/ui/controls/buttons";
import { Paper } from "@/ui/panels";
import { formatNumber } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { DarkBox, Fact } from "../Facts";
import { Notice, Page } from "../Page";
import { agoText, entryTexts } from "./activityTexts";
import { BiomeStats } from "./BiomeStats";
import { Money } from "./Money";

/**
 * `busy` touches only the COLLECT button; the page above it stays as it is during a deal.
 */
type Props = { view: BuddyView; busy: boolean; onCollect: () => void };

/** What the player is worth as a buddy, what has happened, and the candy that it brought. */
export function Activity({ view, busy, onCollect }: Props) {
  // `me` is the player as others see them for adoption. An empty owner name reads "Nobody yet",
  // just like a missing one. `candy` is what waits to be collected, not what the player has to
  // spend; at 0 there is nothing to collect and the button is disabled.
  const { me, log, candy } = view;
  return (
    <>
      <Page>
        <DarkBox>
          <Fact icon="gold" label="My price" value={formatNumber(me.price)} color={colors.gold} />
          <BiomeStats shares={me.gifts} label={(biome) => `I give in ${biome}`} />
          <Fact icon="💞" label="Owned by" value={me.ownerName || "Nobody yet"} />
        </DarkBox>
        {log.length === 0 && (
          <Notice>
            Nothing has happened yet. Adopt a buddy, or wait for someone to adopt you!
          </Notice>
        )}
        {log.map((entry) => (
          <LogCard key={entry.id} entry={entry} />
        ))}
      </Page>
      <View style={s.bar}>
        <View style={s.earned}>
          <T display style={s.gold}>
            BUDDY CANDY EARNED!
          </T>
          <View style={s.candy}>
            <Icon name="gold" size={22} />
            <T display light size={20}>
              {formatNumber(candy)}
            </T>
          </View>
        </View>
        <Button
          variant="purple"
          title="COLLECT"
          disabled={candy === 0}
          busy={busy}
          onPress={onCollect}
        />
      </View>
    </>
  );
}

/**
 * The row of money appears only if there is some: a refund of 500 with no profit gives a single
 * REFUND, and with neither the row is left out, so no empty gap remains.
 */
function LogCard({ entry }: { entry: BuddyLogEntry }) {
  // Amounts that an entry lacks count as 0, which keeps the comparisons below simple. `kind`
  // matters here only for the name of the profit.
  const { kind, at, refund = 0, profit = 0 } = entry;
  const { who, what } = entryTexts(entry);
  return (
    <Paper>
      <View style={s.head}>
        <T display size={16} numberOfLines={1} style={s.who}>
          {who}
        </T>
        <T size={12} style={s.when}>
          {agoText(at)}
        </T>
      </View>
      <T bold size={14}>
        {what}
      </T>
      {(refund > 0 || profit > 0) && (
        <View style={s.money}>
          {refund > 0 && <Money label="REFUND" value={refund} />}
          {profit > 0 && (
            <Money label={kind === "adoptedMe" ? "YOUR CUT" : "PROFIT"} value={profit} />
          )}
        </View>
      )}
    </Paper>
  );
}

const s = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    padding: space.sm,
    borderTopWidth: 3,
    borderTopColor: colors.outline,
    backgroundColor: colors.night,
  },
  earned: { flex: 1, gap: 2 },
  candy: { flexDirection: "row", alignItems: "center", gap: 6 },
  gold: { color: colors.gold },
  head: { flexDirection: "row", alignItems: "center", gap: space.sm },
  who: { flex: 1, color: colors.heading },
  when: { color: colors.slate },
  money: { flexDirection: "row", flexWrap: "wrap", gap: space.sm },
});
