import { PopupTabs } from "@/ui/popups/PopupTabs";

const TABS = [
  { key: "info", label: "INFO" },
  { key: "levels", label: "LEVELS" },
] as const;
export type SheetTab = (typeof TABS)[number]["key"];

type Props = { value: SheetTab; onChange: (tab: SheetTab) => void };

/** What a building is now, or all its levels. */
export function SheetTabs(props: Props) {
  return <PopupTabs tabs={TABS} {...props} />;
}
