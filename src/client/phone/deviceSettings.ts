import { create } from "zustand";
import { tokenStorage } from "./storage";

const KEY = "device-settings";

/** The player's choices for this device. Their order is that of the saved record. */
const DEFAULTS = {
  haptics: true,
  sounds: true,
  music: true,
  keepAwake: false,
  usageStats: true,
  questHelpSeen: false,
  chatRoom: "realm" as "realm" | "clan",
  badgeRank: true,
  badgeTier: true,
  badgeLevel: true,
  /** The last ruler reveal shown: crib event and decree. */
  rulerSeen: "",
};

export type DeviceSettings = typeof DEFAULTS;

type SettingsStore = DeviceSettings & {
  load(): Promise<void>;
  set<Key extends keyof DeviceSettings>(key: Key, value: DeviceSettings[Key]): void;
};

export const useSettings = create<SettingsStore>()((write, read) => ({
  ...DEFAULTS,

  async load() {
    try {
      const saved: unknown = JSON.parse((await tokenStorage.get(KEY)) || "null");
      if (saved === null || typeof saved !== "object" || Array.isArray(saved)) return;
      write({ ...DEFAULTS, ...saved, ...oldBadges(saved) });
    } catch {
      // the defaults serve
    }
  },

  set(key, value) {
    write({ [key]: value } as Partial<SettingsStore>);
    const now = read();
    const names = Object.keys(DEFAULTS) as (keyof DeviceSettings)[];
    const record = Object.fromEntries(names.map((name) => [name, now[name]]));
    tokenStorage.set(KEY, JSON.stringify(record)).catch(() => {});
  },
}));

/** Hero badges once had a single switch. */
function oldBadges(saved: { heroBadges?: unknown; badgeRank?: unknown }): Partial<DeviceSettings> {
  if (saved.heroBadges !== false || "badgeRank" in saved) return {};
  return { badgeRank: false, badgeTier: false, badgeLevel: false };
}

/** A hero's need, if the player wants to see badges of its kind. */
export function shownHeroNeed<Need extends string>(
  need: Need | null | undefined,
  settings: Pick<DeviceSettings, "badgeRank" | "badgeTier">,
): Need | null {
  if (!need) return null;
  const shown = need === "unlock" || need === "rank" ? settings.badgeRank : settings.badgeTier;
  return shown ? need : null;
}
