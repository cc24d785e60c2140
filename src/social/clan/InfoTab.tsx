/*
 * Lays out a clan's facts in two versions: a plain card with an optional way to join, and the
 * player's own clan with its hive, chests, settings and the way out. InfoTab chooses by whether
 * myRank is present. Both share Crest, MainFacts and Statement, and both leave opening the members
 * page to the caller. OwnInfo also decides which of its three sheets is open.
 */
import { useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { ClanView } from "@/client/records/clans";
import { CLAN_MAX_MEMBERS, clanCan } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { CountBadge } from "@/ui/CountBadge";
import { Pressy } from "@/ui/motion/anim";
import { formatNumber } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { colors } from "@/ui/theme";
import { showOnMap } from "@/ui/ways/places";
import { DarkBox, Fact } from "../Facts";
import { HeaderButton } from "../HeaderButton";
import { Page } from "../Page";
import { Crest, Statement } from "./Crest";
import { HiveSheet } from "./HiveSheet";
import { LeaveSheet } from "./LeaveSheet";
import { rankName } from "./ranks";
import { SettingsSheet } from "./SettingsSheet";

type Props = {
  clan: ClanView;
  onMembers: () => void;
  /** The way into another clan, for players without one. */
  join?: ReactNode;
};

/** Who a clan is, and what the viewer can do about it. */
export function InfoTab(props: Props) {
  // only the player's own clan tells a rank
  return props.clan.myRank === undefined ? <OtherInfo {...props} /> : <OwnInfo {...props} />;
}

function OtherInfo({ clan, onMembers, join }: Props) {
  // Someone who is already in a clan can look at others, but gets no join button even when the
  // caller passes one.
  const free = useGame(({ me }) => !me?.clan);
  return (
    <Page>
      <Crest clan={clan} />
      <DarkBox>
        <MainFacts clan={clan} onMembers={onMembers} />
        {!!clan.rank && <Fact icon="medalGold" label="Leaderboard Rank" value={`#${clan.rank}`} />}
      </DarkBox>
      <Statement text={clan.description} />
      {free && join}
    </Page>
  );
}

function OwnInfo({ clan, onMembers }: Props) {
  // InfoTab has already ruled out an undefined myRank, so its default just satisfies the type.
  // Missing chests count as none.
  const { myRank = 1, chests = [], hiveX, hiveY } = clan;
  // A single value instead of three flags, so two sheets can't be open at once.
  const [open, setOpen] = useState<"hive" | "settings" | "leave" | null>(null);
  // Kept here and not in LeaveSheet, which is gone by the time the request runs; the "Leave clan"
  // button shows the wait instead.
  const [leaving, run] = useBusy();
  const close = () => setOpen(null);
  // Compares with null because 0 is a valid coordinate: 0 and 5 give "X: 0 Y: 5". If either is
  // missing, hive is false and the fact reads "Not set" with no eye beside it.
  const hive = hiveX != null && hiveY != null && { x: hiveX, y: hiveY };
  // Hive and settings are asked for as separate rights, so a rank may see one button without the
  // other.
  return (
    <Page>
      <Crest
        clan={clan}
        left={
          clanCan.lead(myRank) && (
            <HeaderButton icon="📍" label="Hive" onPress={() => setOpen("hive")} />
          )
        }
        right={
          clanCan.settings(myRank) && (
            <HeaderButton icon="⚙️" label="Settings" onPress={() => setOpen("settings")} />
          )
        }
      />
      <DarkBox>
        <MainFacts clan={clan} onMembers={onMembers} />
        <Fact icon="medalGold" label="Your Rank" value={rankName(myRank) ?? ""} />
        {!!clan.rank && <Fact icon="trophy" label="Leaderboard Rank" value={`#${clan.rank}`} />}
        <Fact
          icon="reward"
          label="Clan Chests"
          value={`${chests.length}/${clan.chestCap ?? 0}`}
          color={colors.gold}
        />
        <Fact icon="map" label="Clan Hive" value={hive ? `X: ${hive.x} Y: ${hive.y}` : "Not set"}>
          {hive && <Eye label="See the hive" onPress={() => showOnMap(hive.x, hive.y)} />}
        </Fact>
      </DarkBox>
      <Statement text={clan.description} />
      <Button
        small
        variant="danger"
        title="Leave clan"
        busy={leaving}
        style={s.leave}
        onPress={() => setOpen("leave")}
      />
      {open === "hive" && <HiveSheet clan={clan} onClose={close} />}
      {open === "settings" && <SettingsSheet clan={clan} onClose={close} />}
      {open === "leave" && (
        <LeaveSheet
          clan={clan}
          onClose={close}
          onLeave={() => {
            // Closes the sheet first, so the question can't be confirmed a second time while the
            // clan is being left.
            close();
            run(useGame.getState().leaveClan);
          }}
        />
      )}
    </Page>
  );
}

function MainFacts({ clan, onMembers }: Props) {
  // Without a list of requests the badge gets undefined rather than a number. With one, the eye
  // shows how many lords are waiting behind it.
  const { leader, members, power, requests } = clan;
  return (
    <>
      <Fact icon="crown" label="Clan Leader" value={leader} />
      <Fact icon="castle" label="Clan Members" value={`${members}/${CLAN_MAX_MEMBERS}`}>
        <Eye label="See the members" badge={requests?.length} onPress={onMembers} />
      </Fact>
      <Fact icon="trophy" label="Total Power" value={formatNumber(power)} color={colors.gold} />
    </>
  );
}

type EyeProps = { label: string; badge?: number; onPress: () => void };

/**
 * The glyph has no words of its own, so label is what screen readers announce and what the tests
 * look for. The hitSlop makes the small eye easier to hit.
 */
function Eye({ label, badge, onPress }: EyeProps) {
  return (
    <Pressy accessibilityRole="button" accessibilityLabel={label} hitSlop={8} onPress={onPress}>
      <View style={s.eye}>
        <Glyph icon="👁" size={20} />
      </View>
      <CountBadge count={badge} size={20} />
    </Pressy>
  );
}

const s = StyleSheet.create({
  leave: { minWidth: 160, alignSelf: "center" },
  eye: {
    paddingHorizontal: 10,
    paddingVertical: 1,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: colors.outline,
    backgroundColor: colors.pearl,
  },
});
