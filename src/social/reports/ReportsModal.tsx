/*
 * Keeps the report window, which shows either the list or one report from it. Both the rows and
 * the card's arrows go through open, which remembers the report's id, switches to the card and
 * marks the report as read if needed. The card is looked up again by that id at each render, so it
 * follows its report when the store's list changes. While the window is open, an effect also marks
 * everything as read whenever there are unread reports.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import type { Report } from "@/client/records/reports";
import { useRevealed } from "@/ui/coach";
import { Button } from "@/ui/controls/buttons";
import { Disc } from "@/ui/pictures/Disc";
import { RowCard } from "@/ui/RowCard";
import { timeAgo } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { GameWindow } from "@/ui/windows/GameWindow";
import { Card } from "@/ui/windows/Sheet";
import { ReportCard } from "./ReportCard";
import { rowSign } from "./rowSign";

/** The reports of trips and pillow fights: a list, and one of them as a card. */
export function ReportsModal({ onClose }: { onClose: () => void }) {
  // The list is used in the store's order. The arrows take the entry before as newer and the one
  // after as older, so it has to come newest first.
  const reports = useGame((game) => game.reports);
  const unread = useGame(({ me }) => me?.unreadReports ?? 0);
  // by id: new reports move the others down
  const [readId, setReadId] = useState<number | null>(null);
  // Kept apart from readId: going back clears this alone, so the list still knows which row to
  // bring into view.
  const [reading, setReading] = useState(false);
  const { loadReports, markReportsRead } = useGame.getState();

  // An effect may return nothing but a cleanup function, so void drops the promise.
  useEffect(() => void loadReports(), [loadReports]);
  // Runs on opening and again when the count changes, say from 0 to 2 while the list is on screen.
  // An unchanged count causes no further call.
  useEffect(() => {
    if (unread > 0) markReportsRead("all");
  }, [unread, markReportsRead]);

  // A report that is already read is opened without another call to the store.
  const open = ({ id, read }: Report) => {
    setReadId(id);
    setReading(true);
    if (!read) markReportsRead([id]);
  };
  // Passes undefined on for a missing neighbour, so the card gets no callback and leaves that
  // arrow out.
  const opener = (report?: Report) => report && (() => open(report));

  // With ids 3, 2, 1 and 2 open this is 1; once 4 arrives in front it is 2, and the same card
  // stays. If the report has left the list, findIndex gives -1 and the list is shown again, just
  // as when nothing is being read.
  const index = reading ? reports.findIndex(({ id }) => id === readId) : -1;
  // one window for both: with two, the bright scene would flash between them
  return (
    <GameWindow onClose={onClose}>
      {index >= 0 ? (
        <ReportCard
          report={reports[index]}
          onBack={() => setReading(false)}
          onClose={onClose}
          onPrev={opener(reports[index - 1])}
          onNext={opener(reports[index + 1])}
        />
      ) : (
        <Card
          title="Reports"
          icon="📜"
          onClose={onClose}
          footer={
            unread > 0 && (
              <Button
                variant="secondary"
                icon="✔️"
                title={`Mark all ${unread} as read`}
                onPress={() => markReportsRead("all")}
              />
            )
          }
        >
          <ReportList reports={reports} readId={readId} onOpen={open} />
        </Card>
      )}
    </GameWindow>
  );
}

type ListProps = {
  reports: Report[];
  /** The one read last, to which the reader comes back. */
  readId: number | null;
  onOpen: (report: Report) => void;
};

function ReportList({ reports, readId, onOpen }: ListProps) {
  // One clock for the whole list, so all rows count their age from the same moment.
  const now = useNow(30_000);
  if (!reports.length) {
    return (
      <T dim center>
        No reports yet. Send your babies out to play!
      </T>
    );
  }
  return reports.map((report) => (
    <ReportRow
      key={report.id}
      report={report}
      now={now}
      last={report.id === readId}
      onPress={() => onOpen(report)}
    />
  ));
}

type RowProps = { report: Report; now: number; last: boolean; onPress: () => void };

/**
 * An unread report stands out by its display type, a red dot and a golden frame; all three hang on
 * the same read flag.
 */
function ReportRow({ report, now, last, onPress }: RowProps) {
  const { title, createdAt, read, body } = report;
  const { glyph, color } = rowSign(body);
  // The ref has to reach a real native view. Android may flatten a plain wrapper away, which
  // collapsable={false} prevents.
  const place = useRevealed(last);
  return (
    <View ref={place} collapsable={false}>
      <RowCard
        testID="report"
        picture={
          <Disc size={42} color={color}>
            <Glyph icon={glyph} size={24} />
          </Disc>
        }
        title={
          <T display={!read} bold={read} numberOfLines={2}>
            {title}
          </T>
        }
        note={timeAgo(createdAt, now)}
        right={
          <View style={s.right}>
            {!read && <View testID="unread" style={s.dot} />}
            <T display dim size={22}>
              ›
            </T>
          </View>
        }
        style={read ? s.read : s.unread}
        onPress={onPress}
      />
    </View>
  );
}

const s = StyleSheet.create({
  right: { flexDirection: "row", alignItems: "center", gap: 6 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.red },
  unread: { backgroundColor: "#fff4d6", borderColor: colors.gold },
  read: { backgroundColor: colors.parchmentDark, borderColor: colors.parchmentDeep },
});
