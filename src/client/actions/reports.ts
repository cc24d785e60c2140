/*
 * Keeps the list of reports in the store in step with the server, while single reports may arrive
 * and be read during a load. Whatever changes locally is noted with `notePush` first, and a load
 * asks `pushed` about those notes before it replaces the list. Thus an older answer neither drops
 * a new report nor turns a read one back to unread.
 */
import { reportListed } from "@/rules";
import { loadList } from "../lists";
import { notePush } from "../pushedRecords";
import type { Report, SharedReport } from "../records/reports";
import { expectList } from "../server/api";
import { ask } from "../server/calls";
import { store } from "../state";

export async function loadReports(): Promise<void> {
  await loadList("reports", "/reports", (loaded: Report[], { pushed }) => {
    const allRead = pushed("readReport", "all");
    const listed = expectList(loaded)
      .filter(({ id, body }) => reportListed(body) && !pushed("report", id))
      .map((report) => ({
        ...report,
        read: report.read || allRead || pushed("readReport", report.id),
      }));
    // The store's own copy of a pushed report goes in front, and the loaded one was filtered out
    // above. With 9 pushed, a store of 9, 4 and an answer of 9, 5, 4 give 9, 5, 4 without a
    // double.
    store.setState(({ reports }) => ({
      reports: [...reports.filter(({ id }) => pushed("report", id)), ...listed],
    }));
  });
}

export function receiveReport(report: Report): void {
  if (!reportListed(report.body)) return;
  notePush("report", report.id);
  store.setState(({ reports }) => ({
    reports: [report, ...reports.filter(({ id }) => id !== report.id)],
  }));
}

export async function markReportsRead(ids: number[] | "all"): Promise<void> {
  // "all" is wrapped so that it is noted as one word, the one `loadReports` asks for; looping over
  // the string itself would note single letters.
  for (const id of ids === "all" ? [ids] : ids) notePush("readReport", id);
  store.setState(({ reports }) => ({
    reports: reports.map((report) =>
      ids === "all" || ids.includes(report.id) ? { ...report, read: true } : report,
    ),
  }));
  // the badge tells what is still unread, and the next look at the list marks it
  await ask("POST", "/reports/read", { ids }, () => {}, { whenDone: () => {} });
}

/** A report that a clan mate has shared in the chat. */
export function loadSharedReport(reportId: number): Promise<SharedReport | null> {
  return ask("GET", `/reports/shared/${reportId}`, undefined, (shared: SharedReport) => shared);
}
