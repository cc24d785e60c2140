import { realmDecree, setRealmDecree } from "@/rules";
import { store } from "./state";

/** The ruler's rule for the whole realm counts at once, in all that the app works out. */
export function followDecree(decree: string | null = null): void {
  if (decree === (realmDecree()?.id ?? null)) return;
  setRealmDecree(decree);
  store.setState(({ seasonsVersion }) => ({ seasonsVersion: seasonsVersion + 1 }));
}
