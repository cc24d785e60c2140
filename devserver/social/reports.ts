/*
 * Keeps each player's reports, newest first and limited in number, and serves them. Other code
 * files a report through addReport, which also pushes it to the player. A shared report is looked
 * up in its owner's list, so it can be opened only while it is still kept there.
 */
import type { Report, ReportBody } from "@/client/records/reports";
import { type Game, type Player, newId, now } from "../game";
import { playerChanged, pushTo } from "../link/changes";
import { type Routes, refuse } from "../link/http";
import { ids, whole } from "../link/input";

const KEPT_REPORTS = 100;

export function addReport(game: Game, player: Player, title: string, body: ReportBody): Report {
  const report: Report = { id: newId(game), title, createdAt: now(game), read: false, body };
  const { reports } = player.backstage;
  reports.unshift(report);
  // Cuts the oldest off the end: 101 become 100. Math.min keeps a list of 7 from being stretched
  // with empty slots.
  reports.length = Math.min(reports.length, KEPT_REPORTS);
  pushTo(game, player.id, "report", report);
  playerChanged(game, player);
  return report;
}

export const reportRoutes: Routes = {
  "GET /reports": ({ player }) => player.backstage.reports,
  "GET /reports/shared/:id": ({ game, part }) => {
    const id = whole(part.id);
    if (!game.chat.some(({ reportId }) => reportId === id)) refuse("This report is not shared");
    for (const { username, avatar, backstage } of game.players.values()) {
      const report = backstage.reports.find((one) => one.id === id);
      if (report) return { report, owner: { username, avatar } };
    }
    return refuse("This report is gone");
  },
  "POST /reports/read": ({ game, player, body }) => {
    // From here on null means every report.
    const read = body.ids === "all" ? null : ids(body.ids);
    const { backstage } = player;
    backstage.reports = backstage.reports.map((report) =>
      !read || read.includes(report.id) ? { ...report, read: true } : report,
    );
    playerChanged(game, player);
    return {};
  },
};
