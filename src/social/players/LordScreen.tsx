/*
 * Fetches one player's card by the id in the route and shows it in a popup, with a notice until
 * the answer arrives. useLord yields the card or, when there is only an error, shows a toast and
 * leaves the screen. Card then compares the fetched data with the reader's own state in useGame to
 * decide what is offered: messaging, reporting, and which clan screen opens. The report target is
 * held in LordScreen, because the sheet is drawn in the popup's overlay while the button that sets
 * it sits deep in the page.
 */
import { useLocalSearchParams } from "expo-router";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { LordCard } from "@/client/records/lords";
import { useAnswer } from "@/client/useAnswer";
import { BIOME_INFO, ownRow } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { GamePopup } from "@/ui/popups/GamePopup";
import { formatExact, formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { goBack, replaceScreen } from "@/ui/ways/goTo";
import { useInFront } from "@/ui/ways/inFront";
import { openClan } from "@/ui/ways/places";
import { rankName } from "../clan/ranks";
import { Fact } from "../Facts";
import { HeaderButton } from "../HeaderButton";
import { Notice, Page } from "../Page";
import { ReportSheet, type ReportTarget } from "../ReportSheet";
import { BuddyInfoBox } from "./BuddyInfoBox";
import { BoxText, ProfileBox } from "./ProfileBox";
import { ProfileHeader } from "./ProfileHeader";

/** Another player's card. */
export function LordScreen() {
  // Route parameters arrive as text, so the id is turned into a number before use; Card compares
  // it strictly with numeric ids from the game state.
  const { id } = useLocalSearchParams<{ id: string }>();
  const lord = useLord(Number(id));
  const [reported, setReported] = useState<ReportTarget | null>(null);
  return (
    <GamePopup
      screen
      tall
      title="Player profile"
      overlay={<ReportSheet showCard={false} target={reported} onClose={() => setReported(null)} />}
      onClose={goBack}
    >
      {lord ? <Card lord={lord} onReport={setReported} /> : <Notice>Loading…</Notice>}
    </GamePopup>
  );
}

/** The card of a player. Where there is none to be had the screen closes, as soon as it is in front. */
function useLord(id: number): LordCard | null {
  // The path holds the id, so each player has an answer of their own.
  const { reply, error } = useAnswer<LordCard>(`/lords/${id}`);
  const focused = useInFront();
  // An error beside a reply is ignored: a card that can be shown stays on screen.
  const failure = reply ? null : error;
  // Kept apart from the closing effect below, which also runs when focus changes. In one effect, a
  // failure that came while the screen was covered would be told again once it was in front.
  useEffect(() => {
    if (failure) useGame.getState().showToast(failure.message);
  }, [failure]);
  // goBack takes no target, so it has to wait until this screen is the one in front. A failure
  // that comes earlier is kept, and the change of focused runs this again.
  useEffect(() => {
    if (failure && focused) goBack();
  }, [failure, focused]);
  return reply;
}

type CardProps = { lord: LordCard; onReport: (target: ReportTarget) => void };

/**
 * The three selectors give plain booleans, so a change elsewhere in the game state does not redraw
 * the card by itself.
 */
function Card({ lord, onReport }: CardProps) {
  // A card without masteries counts as having none, which keeps the length test and the map below
  // from failing.
  const { id, username, clan, masteries = [] } = lord;
  const mine = useGame(({ me }) => me?.id === id);
  // The clan is tested first because clan.id would fail for a player without one. A reader without
  // a clan compares undefined with an id and gets false.
  const sameClan = useGame(({ me }) => !!clan && me?.clan?.id === clan.id);
  const blocked = useGame(({ me }) => !!me?.blocked.includes(id));
  // The reader's own clan opens on the clan screen, another one by its id. Without a clan this
  // does nothing, and neither the button nor the role box is drawn then.
  const seeClan = () => (sameClan ? replaceScreen("/clan") : clan && openClan(clan.id));
  return (
    <Page>
      <ProfileHeader
        avatar={lord.avatar}
        name={username}
        power={lord.power}
        castle={lord.castle}
        clan={clan}
        sameClan={sameClan}
        left={clan && <HeaderButton icon="🛡️" label="Clan" onPress={seeClan} />}
        right={
          !mine && (
            <HeaderButton
              icon="✉️"
              label="Message"
              disabled={blocked}
              onPress={() => replaceScreen(`/letters/${id}`)}
            />
          )
        }
      />
      {clan && (
        <ProfileBox title="Clan role" onPress={seeClan}>
          <BoxText>{rankName(clan.rank) ?? "Member"}</BoxText>
        </ProfileBox>
      )}
      <RealmBox lord={lord} />
      <BuddyInfoBox lordId={id} mine={mine} />
      {masteries.length > 0 && (
        <ProfileBox title="Masteries">
          <View style={s.chips}>
            {masteries.map((biome) => (
              <View key={biome} style={s.chip}>
                <T bold size={13}>{`👑 ${ownRow(BIOME_INFO, biome)?.name ?? biome} Master`}</T>
              </View>
            ))}
          </View>
        </ProfileBox>
      )}
      {!mine && (
        <Button
          small
          variant="secondary"
          icon="🚩"
          title={blocked ? "Blocked · report or unblock" : "Report or block"}
          onPress={() => onReport({ playerId: id, username })}
        />
      )}
    </Page>
  );
}

/**
 * The labels double as React keys, so no two lines may share one. A rank of 3 among 250 reads "#3
 * of 250", and the date follows the locale and time zone of the device.
 */
function RealmBox({ lord }: { lord: LordCard }) {
  const { rank, total, power, keepLevel, heroes, joinedAt } = lord;
  const lines = [
    ["🏆", "Highscore", `#${formatNumber(rank)} of ${formatNumber(total)}`],
    ["⚡", "Power", formatExact(power)],
    ["🏰", "Playhouse", `Level ${keepLevel}`],
    ["🦸", "Heroes", formatNumber(heroes)],
    ["📅", "In the realm since", new Date(joinedAt).toLocaleDateString()],
  ];
  return (
    <ProfileBox title="Realm" onPress={() => replaceScreen("/tasks?event=realm")}>
      {lines.map(([icon, label, value]) => (
        <Fact key={label} icon={icon} label={label} value={value} color={colors.gold} />
      ))}
    </ProfileBox>
  );
}

const s = StyleSheet.create({
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 6 },
  chip: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: colors.goldDark,
    backgroundColor: colors.gold,
  },
});
