/*
 * Draws the crib's own screen: a fixed head with the close button above a scrolling page of art,
 * winner, ruler, explanation and past rulers. useCrib brings the state, the deeds and the reload,
 * and usePull turns that reload into pull-to-refresh. Until there is a crib, only the head and the
 * art are shown. The screen also notes where the ruler's part begins, so it can scroll back there
 * once Ruler reports that its picker has gone.
 */
import { LinearGradient } from "expo-linear-gradient";
import { useCallback, useRef } from "react";
import { RefreshControl, ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useTables } from "@/client/live";
import type { CribState } from "@/client/records/crib";
import { CoachSpot } from "@/ui/coach";
import { Avatar } from "@/ui/pictures/Avatar";
import { Glyph, Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { goBack } from "@/ui/ways/goTo";
import { column } from "../column";
import { HeadButton } from "../HeadButton";
import { usePull } from "../usePull";
import { CribArt } from "./CribArt";
import { GOLD, PALE } from "./cribColors";
import { CribPanel } from "./CribPanel";
import { cribPrizes, phaseTexts, taggedName } from "./cribTexts";
import { Ruler } from "./Ruler";
import { useCrib } from "./useCrib";

/** The Royal Crib: who rules the realm and by which rule, how one comes to rule it, and who has. */
export function CribScreen() {
  useTables();
  const { top, bottom } = useSafeAreaInsets();
  const { crib, deeds, loading, askAgain } = useCrib();
  const pull = usePull(loading, askAgain);
  // crib may not be there yet, hence the empty object: ruler and hold are then undefined and hall
  // is empty, so their parts stay away.
  const { ruler, hold, hall = [] } = crib ?? {};
  // The winner and the ruler are shown independently of each other, and either is enough for the
  // art to count as won.
  const winner = hold?.winner;
  const page = useRef<ScrollView>(null);
  // A ref and not state, since a new layout should not cause a render. showRuler reads both refs
  // only when called, so it needs no dependencies and stays the same function, as Picker's effect
  // requires. Picker also calls it when the whole screen closes, and the optional call covers a
  // page that is already gone.
  const rulerTop = useRef(0);
  // the picker is longer than many a phone: as it goes, the page would show what stands below
  const showRuler = useCallback(() => page.current?.scrollTo({ y: rulerTop.current }), []);
  return (
    <LinearGradient colors={["#2b2350", "#141228"]} style={s.screen}>
      <View style={[s.head, { paddingTop: top + 8 }]}>
        <T display light size={24}>
          ROYAL CRIB
        </T>
        <HeadButton icon="✖️" label="Close" color={colors.red} onPress={goBack}>
          <CoachSpot id="close" style={StyleSheet.absoluteFill} />
        </HeadButton>
      </View>
      <ScrollView
        ref={page}
        refreshControl={<RefreshControl {...pull} />}
        contentContainerStyle={[s.column, { paddingBottom: bottom + 24 }]}
      >
        <CribArt won={!!ruler || !!winner} />
        {winner && (
          <CribPanel golden style={s.winner}>
            <Icon name="crown" size={34} />
            <T display light center size={20}>
              {taggedName(winner.clanTag, winner.clanName)}
            </T>
            <T center size={14} style={s.pale}>
              {`Won the Royal Crib! ${winner.leader} led the rally that held on to it.`}
            </T>
          </CribPanel>
        )}
        {crib && (
          <View
            onLayout={({ nativeEvent }) => {
              // This y is measured from the parent, here the scroll content, which is also what
              // scrollTo counts from. A wrapper around this View would make it a distance within
              // the wrapper, and the scroll would land wrong.
              rulerTop.current = nativeEvent.layout.y;
            }}
          >
            <Ruler crib={crib} deeds={deeds} onPicked={showRuler} />
          </View>
        )}
        {crib && <HowItWorks crib={crib} />}
        {hall.length > 0 && (
          <CribPanel title="HALL OF RULERS">
            {hall.map((reign) => (
              <HallRow key={reign.eventId} reign={reign} />
            ))}
          </CribPanel>
        )}
      </ScrollView>
    </LinearGradient>
  );
}

/**
 * The phases are worded from the crib's state, while the prizes take nothing from it. Titles and
 * icons serve as keys, so each must be unique within its list.
 */
function HowItWorks({ crib }: { crib: CribState }) {
  return (
    <CribPanel title="HOW IT WORKS">
      {phaseTexts(crib).map(({ title, text }) => (
        <View key={title}>
          <T display size={15} style={s.gold}>
            {title}
          </T>
          <T size={14} style={s.pale}>
            {text}
          </T>
        </View>
      ))}
      {cribPrizes().map(({ icon, text }) => (
        <View key={icon} style={s.row}>
          <Glyph icon={icon} size={26} />
          <T size={14} style={[s.pale, s.words]}>
            {text}
          </T>
        </View>
      ))}
    </CribPanel>
  );
}

function HallRow({ reign }: { reign: CribState["hall"][number] }) {
  // startedAt is shown as a date in the phone's own locale and time zone, so a reign begun near
  // midnight can bear different dates on two phones.
  const { avatar, username, clanTag, startedAt } = reign;
  return (
    <View style={s.row}>
      <Avatar avatar={avatar} size={36} />
      <View style={s.words}>
        <T bold light numberOfLines={1}>
          {taggedName(clanTag, username)}
        </T>
        <T size={13} style={[s.pale, s.faint]}>
          {new Date(startedAt).toLocaleDateString()}
        </T>
      </View>
    </View>
  );
}

/**
 * words takes the width that the picture leaves, so long texts wrap or are cut there and do not
 * push past the edge.
 */
const s = StyleSheet.create({
  screen: { flex: 1 },
  head: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: space.lg,
    paddingBottom: space.sm,
  },
  column: { ...column, gap: space.md, padding: space.md },
  winner: { alignItems: "center" },
  pale: { color: PALE },
  gold: { color: GOLD },
  faint: { opacity: 0.7 },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  words: { flex: 1 },
});
