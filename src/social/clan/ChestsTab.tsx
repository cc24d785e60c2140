/*
 * Lists the clan chests a player can open, with what the opened ones gave above them. Waiting
 * chests come from the `clan` prop, while the opened ones are kept only in this component and are
 * gone once it is taken down. Opening one chest or all of them runs through the same `open`
 * function and the same busy state, so the other buttons for opening wait until the answer is
 * there.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { ClanChest, ClanView, OpenedClanChest } from "@/client/records/clans";
import { monsterName } from "@/rules";
import { ButtonPair } from "@/ui/controls/ButtonPair";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { useHeld } from "@/ui/controls/useHeld";
import { Panel } from "@/ui/panels";
import { RowCard } from "@/ui/RowCard";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { Notice, Page } from "../Page";
import { RewardChips } from "./RewardChips";

/** The chests that wait for the player, and what the opened ones gave. */
export function ChestsTab({ clan }: { clan: ClanView }) {
  // The newest rewards come first. Clearing one or all of them only tidies this list and touches
  // nothing the player has received.
  const [opened, setOpened] = useState<OpenedClanChest[]>([]);
  const [busy, run] = useBusy();
  // a chest makes room for what was in it, and not before
  const { chests = [], chestCap = 0 } = useHeld(clan, busy);
  // Takes a list of ids even for a single chest, or "all" to leave the choice of chests to the
  // store's function.
  const open = (ids: number[] | "all") =>
    run(async () => {
      // Without rewards in the answer the list stays as it was. The updater form adds to the
      // latest list, so a reward cleared during the wait does not come back.
      const rewards = await useGame.getState().openClanChests(ids);
      if (rewards) setOpened((before) => [...rewards, ...before]);
    });
  // The buttons for all appear from two entries on, as a single one has its own button. With one
  // chest and one opened reward the pair is left out altogether.
  return (
    <Page>
      <Shelf count={chests.length} cap={chestCap} />
      {(chests.length > 1 || opened.length > 1) && (
        <ButtonPair>
          {chests.length > 1 && (
            <Button
              variant="purple"
              title={`Open all ${chests.length}`}
              busy={busy}
              onPress={() => open("all")}
            />
          )}
          {opened.length > 1 && (
            <Button
              variant="danger"
              title={`Clear all ${opened.length}`}
              onPress={() => setOpened([])}
            />
          )}
        </ButtonPair>
      )}
      {opened.map(({ id, reward }) => (
        <RowCard
          key={id}
          style={s.opened}
          picture={<Glyph icon="📦" size={40} />}
          title={<RewardChips reward={reward} />}
          right={
            <Button
              small
              variant="danger"
              title="CLEAR"
              onPress={() => setOpened((list) => list.filter((one) => one.id !== id))}
            />
          }
        />
      ))}
      {!chests.length && !opened.length && (
        <Notice>No chests yet. Go tickle some monsters with your clan!</Notice>
      )}
      {chests.map((chest) => (
        <RowCard
          key={chest.id}
          picture={<Glyph icon="🎁" size={44} />}
          title={chest.pack?.toUpperCase() ?? `LV ${chest.level} CLAN CHEST`}
          note={sourceOf(chest)}
          right={
            <Button
              small
              variant="purple"
              title="OPEN"
              disabled={busy}
              onPress={() => open([chest.id])}
            />
          }
        />
      ))}
    </Page>
  );
}

/**
 * A chest with a `pack` is a gift and names only its giver. The others name `from` and the
 * monster, whose missing id becomes an empty string before the lookup.
 */
const sourceOf = ({ pack, from, monster = "" }: ClanChest) =>
  pack ? `A gift from ${from}` : `${from} · ${monsterName(monster)}`;

function Shelf({ count, cap }: { count: number; cap: number }) {
  // Uses `>=` so that a count above the cap also reads as full: 5/5 and 6/5 both turn the text red
  // and ask the player to open some.
  const full = count >= cap;
  return (
    <Panel>
      <View style={s.shelf}>
        <Glyph icon="🎁" size={44} />
        <View style={s.texts}>
          <T display size={17}>{`CLAN CHESTS ${count}/${cap}`}</T>
          <T size={13} style={{ color: full ? colors.redDark : colors.inkSoft }}>
            {full
              ? "Your Clan House is full! Open chests to make room, or grow it to hold more."
              : "When anyone in the clan tickles a monster to sleep, everyone sometimes gets a chest. Grow your Clan House to hold more."}
          </T>
        </View>
      </View>
    </Panel>
  );
}

/**
 * The greenish card sets opened rewards apart from chests still waiting.
 */
const s = StyleSheet.create({
  opened: { backgroundColor: "#e8f6dc", borderColor: "#a9c993" },
  shelf: { flexDirection: "row", alignItems: "center", gap: space.sm },
  texts: { flex: 1, gap: 2 },
});
