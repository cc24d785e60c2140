import { balance, realmDecree, setRealmDecree } from "@/rules";
import { refreshSeasons } from "./snapshot";
import { redrawTables } from "./state";

/**
 * The ruler's rule for the whole realm counts at once, in all that the app works out. Where the crib names none any
 * more, the season art says whether one still holds.
 */
export function followDecree(decree: string | null | undefined): void {
  if (!decree) {
    if (realmDecree()) void refreshSeasons();
    return;
  }
  const before = balance();
  setRealmDecree(decree);
  if (balance() !== before) redrawTables();
}
