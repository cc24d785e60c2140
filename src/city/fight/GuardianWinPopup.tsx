/*
 * Shows what one won guardian brought, with the freed hero, the loot and the XP only where there
 * are some. Pressing COLLECT changes no data here: it finds where the item medals stand, lets them
 * fly in the popup's overlay and closes the popup when the time for the flight is up. The reward
 * tiles and the collect step share one map of views, which links the tiles on screen with the
 * start of the flight.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { haptic } from "@/client/phone/haptics";
import type { GuardianWin } from "@/client/records/player";
import { HEROES, ownRow, RESOURCE_TYPES, type HeroTemplate } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { HeroPicture } from "@/ui/pictures/HeroPicture";
import { GamePopup } from "@/ui/popups/GamePopup";
import { popupStyles } from "@/ui/popups/popupStyles";
import { medalsInPlace, useRewardFlight } from "@/ui/rewards/rewardFlight";
import { RewardTiles } from "@/ui/rewards/RewardTiles";
import { formatCompact, formatExact } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, radius, space } from "@/ui/theme";
import { useOwnClose } from "@/ui/windows/useOwnClose";

/**
 * The popup stays open for this many milliseconds after the launch, because the overlay with the
 * flying medals goes when it closes.
 */
const FLIGHT_MS = 1300;

type Props = { win: GuardianWin; onClose: () => void };

/** What a sleeping guardian leaves behind. It is in the player's bag already. */
export function GuardianWinPopup({ win, onClose }: Props) {
  const { name, titan, loot, items, hero, xp } = win;
  // Made once per mounted popup. A new map on each render would part the views handed to
  // RewardTiles from those that collect looks up.
  const [views] = useState(() => new Map<string, View>());
  const [busy, run] = useBusy();
  const close = useOwnClose(onClose);
  const { overlay, launch } = useRewardFlight();

  const collect = () =>
    run(async () => {
      // The places are asked for first, while the tiles are still mounted. If this promise fails,
      // nothing flies and the popup is not closed from here.
      const medals = await medalsInPlace({ items }, views);
      haptic("success");
      launch(medals);
      await new Promise((landed) => setTimeout(landed, FLIGHT_MS));
      close();
    });

  // Loot may lack a type or hold zero of it. The filter drops both, so loot[type]! further down
  // has a number above zero.
  return (
    <GamePopup title={titan ? "Giant asleep!" : "Fast asleep!"} onClose={onClose} overlay={overlay}>
      <View style={s.card}>
        <ScrollView style={popupStyles.list} contentContainerStyle={s.body}>
          {hero && <FreedHero template={hero} />}
          <T bold center size={14}>
            {`${name} ${titan ? "snores" : "snore"} away, and the plot is yours to build on.`}
          </T>
          <View style={s.loot}>
            {RESOURCE_TYPES.filter((type) => (loot[type] ?? 0) > 0).map((type) => (
              <View key={type} style={s.treat}>
                <Icon name={type} size={30} />
                <T display size={17}>
                  {`+${formatCompact(loot[type]!)}`}
                </T>
              </View>
            ))}
          </View>
          {xp > 0 && (
            <T bold center size={14}>
              {`+${formatExact(xp)} XP for each hero who tickled`}
            </T>
          )}
          <RewardTiles reward={{ items }} views={views} />
        </ScrollView>
        <Button icon="🎁" title="COLLECT" testID="win:collect" busy={busy} onPress={collect} />
      </View>
    </GamePopup>
  );
}

/** Whom a giant has kept for itself. */
function FreedHero({ template }: { template: string }) {
  const hero = ownRow<HeroTemplate>(HEROES, template);
  // The template is a plain string and may have no row in HEROES. Then just this part is left out,
  // and the other prizes still show.
  if (!hero) return null;
  return (
    <View style={s.hero}>
      <HeroPicture hero={{ template }} height={120} />
      <View style={s.heroText}>
        <T display size={19}>
          {hero.name}
        </T>
        <T bold size={14}>
          was kept by the Giant, and joins your team!
        </T>
      </View>
    </View>
  );
}

const s = StyleSheet.create({
  card: {
    flexShrink: 1,
    gap: space.md,
    margin: space.sm,
    padding: space.md,
    borderRadius: radius.md,
    borderWidth: 3,
    borderColor: colors.parchmentDeep,
    backgroundColor: colors.parchment,
  },
  body: { gap: space.md },
  loot: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 12 },
  treat: { flexDirection: "row", alignItems: "center", gap: 4 },
  hero: { flexDirection: "row", alignItems: "center", gap: space.md },
  heroText: { flex: 1, gap: 2 },
});
