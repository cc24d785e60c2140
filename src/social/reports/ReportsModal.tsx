import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import type { Report } from "@/client/records/reports";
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
  const reports = useGame((game) => game.reports);
  const unread = useGame(({ me }) => me?.unreadReports ?? 0);
  // by id: new reports move the others down
  const [openId, setOpenId] = useState<number | null>(null);
  const { loadReports, markReportsRead } = useGame.getState();

  useEffect(() => void loadReports(), [loadReports]);
  useEffect(() => {
    if (unread > 0) markReportsRead("all");
  }, [unread, markReportsRead]);

  const open = ({ id, read }: Report) => {
    setOpenId(id);
    if (!read) markReportsRead([id]);
  };
  const opener = (report?: Report) => report && (() => open(report));

  const index = reports.findIndex(({ id }) => id === openId);
  // one window for both: with two, the bright scene would flash between them
  return (
    <GameWindow coach onClose={onClose}>
      {index >= 0 ? (
        <ReportCard
          report={reports[index]}
          onBack={() => setOpenId(null)}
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
          <ReportList reports={reports} onOpen={open} />
        </Card>
      )}
    </GameWindow>
  );
}

type ListProps = { reports: Report[]; onOpen: (report: Report) => void };

function ReportList({ reports, onOpen }: ListProps) {
  const now = useNow(30_000);
  if (!reports.length) {
    return (
      <T dim center>
        No reports yet. Send your babies out to play!
      </T>
    );
  }
  return reports.map((report) => {
    const { id, title, createdAt, read, body } = report;
    const { glyph, color } = rowSign(body);
    return (
      <RowCard
        key={id}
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
        onPress={() => onOpen(report)}
      />
    );
  });
}

const s = StyleSheet.create({
  right: { flexDirection: "row", alignItems: "center", gap: 6 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.red },
  unread: { backgroundColor: "#fff4d6", borderColor: colors.gold },
  read: { backgroundColor: colors.parchmentDark, borderColor: colors.parchmentDeep },
});
