import { create } from "zustand";
import { keptRecord } from "./kept";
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
    const saved = await keptRecord<DeviceSettings & OldSettings>(KEY).catch(() => null);
    if (saved) write({ ...DEFAULTS, ...saved, ...oldBadges(saved) });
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
type OldSettings = { heroBadges: boolean };

function oldBadges(saved: Partial<DeviceSettings & OldSettings>): Partial<DeviceSettings> {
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
