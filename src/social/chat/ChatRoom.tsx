/*
 * Shows the messages of one room and keeps the list at its newest line. ChatRoom asks the store to
 * load the messages and picks between the list and the invitation to find a clan. Lines reads them
 * from the store, leaves out blocked writers, and owns the report sheet and the window for a
 * shared report. ChatLine reports presses back to it through stable callbacks.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { SharedReport } from "@/client/records/reports";
import { Button } from "@/ui/controls/buttons";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { useInFront } from "@/ui/ways/inFront";
import { openPlace } from "@/ui/ways/places";
import { GameWindow } from "@/ui/windows/GameWindow";
import { ReportCard } from "../reports/ReportCard";
import { ReportSheet, type ReportTarget } from "../ReportSheet";
import { ChatLine } from "./ChatLine";

/** The lines of the realm's room or the clan's. */
export function ChatRoom({ inClan }: { inClan: boolean }) {
  const clanId = useGame(({ me }) => me?.clan?.id);
  const { loadChat } = useGame.getState();
  // `void` drops the promise, as React would otherwise take the effect's return value for a
  // cleanup function. The realm's lines are asked for even when the clan's room is shown first.
  useEffect(() => void loadChat(), [loadChat]);
  // Depends on the clan's id, so joining or changing a clan while its room is open loads the new
  // clan's lines. Without a clan there is nothing to ask for.
  useEffect(() => {
    if (inClan && clanId !== undefined) loadChat(true);
  }, [inClan, clanId, loadChat]);

  // The key makes React build a new list for each room, so a half-filled report sheet or an open
  // report does not carry over from one to the other.
  return inClan && clanId === undefined ? (
    <NoClan />
  ) : (
    <Lines key={String(inClan)} inClan={inClan} />
  );
}

function Lines({ inClan }: { inClan: boolean }) {
  const lines = useGame((game) => (inClan ? game.clanChat : game.chat));
  const myId = useGame(({ me }) => me?.id);
  const blocked = useGame(({ me }) => me?.blocked);
  const [target, setTarget] = useState<ReportTarget | null>(null);
  const [shared, openReport, closeReport] = useSharedReport();

  const list = useRef<ScrollView>(null);
  const toEnd = () => list.current?.scrollToEnd({ animated: false });

  // Filtered at drawing time, so blocking or unblocking somebody takes effect at once without
  // loading again. As long as there is no block list, everyone is shown.
  const shown = lines.filter(({ playerId }) => !blocked?.includes(playerId));
  return (
    <>
      <ScrollView
        ref={list}
        testID="chat:lines"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={s.lines}
        onContentSizeChange={toEnd}
        // the keyboard takes its room from the list
        onLayout={toEnd}
      >
        {shown.map((line) => (
          <ChatLine
            key={line.id}
            line={line}
            mine={line.playerId === myId}
            inClan={inClan}
            onComplain={setTarget}
            onOpenReport={openReport}
          />
        ))}
        {shown.length === 0 && (
          <T center style={s.text}>
            {inClan
              ? "No clan messages yet. Say hi to your clan!"
              : "No messages yet. Say hello to your neighbours!"}
          </T>
        )}
      </ScrollView>
      <ReportSheet target={target} onClose={() => setTarget(null)} />
      {shared && (
        <GameWindow fade={false} onClose={closeReport}>
          <ReportCard {...shared} onBack={closeReport} onClose={closeReport} />
        </GameWindow>
      )}
    </>
  );
}

/** The report of a clan mate that the player has asked for last; none once they have left the chat. */
function useSharedReport() {
  const [shared, setShared] = useState<SharedReport | null>(null);
  // A ref and not state: after the wait, `open` must see the id wanted by then, not the one from
  // the render it began in.
  const wanted = useRef<number | null>(null);
  // Answers may arrive out of order. If 7 is asked for and then 8, `wanted` is 8, so a late answer
  // for 7 is dropped. A null answer for the latest id leaves no report shown.
  const open = useCallback(async (id: number) => {
    wanted.current = id;
    const found = await useGame.getState().loadSharedReport(id);
    if (wanted.current === id) setShared(found);
  }, []);
  const close = useCallback(() => {
    wanted.current = null;
    setShared(null);
  }, []);
  const inFront = useInFront();
  // `close` is returned as the cleanup, so it runs when the screen stops being in front or is
  // taken down. Clearing `wanted` there also keeps an answer still under way from opening a window
  // later.
  useEffect(() => (inFront ? close : undefined), [inFront, close]);
  return [shared, open, close] as const;
}

function NoClan() {
  return (
    <View style={s.noClan}>
      <Glyph icon="🛡️" size={96} />
      <T display light center size={22}>
        No clan yet
      </T>
      <T center style={s.text}>
        Join a clan or start your own to chat with just your clan.
      </T>
      <Button title="🛡️ FIND A CLAN" onPress={() => openPlace("clan")} />
    </View>
  );
}

const s = StyleSheet.create({
  // few lines stand by the box, where the next one will
  lines: { flexGrow: 1, justifyContent: "flex-end", gap: space.md, padding: space.md },
  text: { color: colors.pale },
  noClan: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: space.md,
    padding: space.xl,
  },
});
