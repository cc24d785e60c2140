/*
 * Builds the switches for sound, vibration, display, badges and privacy from one table. Each entry
 * names the device setting it controls, and `FeelSection` turns every card into a section and
 * every choice into a switch. A flip stores the new value and then runs the entry's effect, if it
 * has one. A further switch for an existing boolean setting needs only another entry in the table.
 */
import { setUsageStats } from "@/client/phone/analytics";
import { type DeviceSettings, useSettings } from "@/client/phone/deviceSettings";
import { haptic } from "@/client/phone/haptics";
import { playSound } from "@/client/phone/sounds";
import { Section, SwitchRow } from "./settingsParts";

type Choice = {
  /**
   * Narrows the keys to settings that hold a boolean, since a switch can show nothing else. Other
   * keys map to `never`, which vanishes from the union: { a: boolean; b: number } leaves just "a".
   */
  setting: {
    [Key in keyof DeviceSettings]: DeviceSettings[Key] extends boolean ? Key : never;
  }[keyof DeviceSettings];
  icon: string;
  title: string;
  about: string;
  /** What else a change does at once. */
  effect?: (on: boolean) => void;
};

/**
 * Cards and their choices appear in the order written here. Titles serve as React keys, so no two
 * cards may share one.
 */
const CARDS: { title: string; choices: Choice[] }[] = [
  {
    title: "Sound",
    choices: [
      {
        setting: "sounds",
        icon: "🔔",
        title: "Sounds",
        about: "Pops and chimes on buttons, rewards and warnings",
        // Gives a sample when switched on; switching off stays silent.
        effect: (on) => on && playSound("success"),
      },
      {
        setting: "music",
        icon: "🎵",
        title: "Music",
        about: "A music-box lullaby while you play",
      },
    ],
  },
  {
    title: "Haptics",
    choices: [
      {
        setting: "haptics",
        icon: "📳",
        title: "Vibration",
        about: "Little taps on buttons, rewards and warnings",
        // Likewise, one tap shows what has just been switched on.
        effect: (on) => on && haptic("success"),
      },
    ],
  },
  {
    title: "Display",
    choices: [
      {
        setting: "keepAwake",
        icon: "🔆",
        title: "Keep screen on",
        about: "The phone won't dim or lock while you play",
      },
    ],
  },
  {
    title: "Badge notifications",
    choices: [
      {
        setting: "badgeRank",
        icon: "🎖️",
        title: "Ranking up heroes",
        about: "When a hero can join or rank up with stickers",
      },
      {
        setting: "badgeTier",
        icon: "📈",
        title: "Tiering up heroes",
        about: "When a hero can clip a rattle or grow a tier",
      },
      {
        setting: "badgeLevel",
        icon: "🎂",
        title: "Levelling up heroes",
        about: "When a hero can eat cake",
      },
    ],
  },
  {
    title: "Privacy",
    choices: [
      {
        setting: "usageStats",
        icon: "📊",
        title: "Share usage stats",
        about:
          "Which screens and buttons get used, so we can make the game better. Nothing you write is sent.",
        effect: setUsageStats,
      },
    ],
  },
];

/** How the game sounds, feels and behaves on this phone. */
export function FeelSection() {
  const settings = useSettings();
  return CARDS.map(({ title, choices }) => (
    <Section key={title} title={title}>
      {choices.map(({ setting, effect, ...row }) => (
        <SwitchRow
          key={setting}
          {...row}
          value={settings[setting]}
          onChange={(on) => {
            // Stored before the effect runs, so that the sample sound or tap is requested with the
            // switch already set.
            settings.set(setting, on);
            effect?.(on);
          }}
        />
      ))}
    </Section>
  ));
}
