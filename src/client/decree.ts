import { balance, setRealmDecree } from "@/rules";
import { store } from "./state";

/** The ruler's rule for the whole realm counts at once, in all that the app works out. */
export function followDecree(decree: string): void {
  const before = balance();
  setRealmDecree(decree);
  if (balance() === before) return;
  store.setState(({ seasonsVersion }) => ({ seasonsVersion: seasonsVersion + 1 }));
}
