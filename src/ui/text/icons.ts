import type { ImageRequireSource } from "react-native";
import { PICTURES } from "../pictures/pictures";

const { icons } = PICTURES;

export type IconName = Exclude<keyof typeof icons, `mystery${string}`>;

/** The game's own symbols, all square. */
export const ICONS = Object.fromEntries(
  Object.entries(icons)
    .filter(([name]) => !name.startsWith("mystery"))
    .map(([name, { source }]) => [name, source]),
) as Record<IconName, ImageRequireSource>;

/** Which emoji of texts and content each symbol stands for. */
const EMOJI: Partial<Record<IconName, string>> = {
  bag: "🎒",
  barrel: "🛢️",
  basket: "🧺",
  bed: "🛌 🛏️",
  bee: "🐝",
  bell: "🔔",
  bolt: "⚡",
  book: "📕 📖",
  boot: "👢",
  brew: "🍺 🍼",
  brick: "🧱",
  bucket: "🪣",
  build: "🔨 🏗️ 👷 🚧 🪑",
  burst: "💥",
  cake: "🎂",
  cakeMega: "🍰",
  cakeParty: "🧁",
  calendar: "📅",
  cart: "🛒",
  castle: "🏰 🏠",
  chart: "📈 📊",
  chat: "💬",
  clock: "🕓 🕒 🕐 ⏱️ ⏱ ⏰",
  coinCommon: "⚪",
  coinRare: "🔵",
  coinUncommon: "🟢",
  crates: "🗃️ 📦",
  crown: "👑",
  door: "🚪",
  dragon: "🐉",
  dumbbell: "🏋️",
  eye: "👁️ 👁",
  feather: "🪶",
  fire: "🔥",
  food: "🍖 🥩 🌾 🍪",
  gear: "⚙️ 🔧",
  gems: "💎",
  glass: "🥛",
  glove: "🧤",
  gold: "🪙 💰",
  gradcap: "🎓 🏛️",
  hands: "🤝",
  heart: "❤️ 💞 💝 🤗",
  helmet: "🤴 👥 🦸 🎭",
  horn: "📯",
  horse: "🐎",
  hut: "🛖",
  idol: "🗿",
  key: "🔓 🔑",
  leaf: "🌿",
  letter: "✉️ 📨 📩 💌 📬",
  lock: "🔒",
  lotus: "🪷",
  magnifier: "🔍",
  map: "🗺️ 🌍 🌎",
  march: "🚩",
  medalBronze: "🥉",
  medalGold: "🥇 🏅 🎖️",
  medalSilver: "🥈",
  mud: "🟫 🟤",
  mule: "🫏",
  ninja: "🥷",
  nope: "⛔ 🚫",
  note: "🎵",
  ogre: "👹 👺 👾",
  ore: "🪨",
  pickaxe: "⛏️",
  pin: "📍",
  plaster: "🩹",
  quest: "⭐",
  quill: "✏️ 📝",
  rattle: "🪇",
  reports: "📜",
  research: "📚 🧪",
  reward: "🎁",
  saucepan: "🪖",
  shard: "🔷",
  shield: "🛡️",
  skull: "💀 ☠️",
  snore: "💤",
  sparkle: "✨ 💫",
  sprout: "🌱",
  sword: "⚔️ 🗡️",
  teleport: "🔮",
  tack: "📌",
  target: "🎯",
  telescope: "🔭",
  tent: "⛺ 🏕️",
  ticket: "🎟️",
  timers: "⏳ ⌛ ⏩",
  trophy: "🏆",
  vault: "🔐",
  volcano: "🌋",
  warning: "⚠️",
};

const iconOfEmoji = new Map(
  Object.entries(EMOJI).flatMap(([name, emoji]) =>
    emoji.split(" ").map((one) => [one, name as IconName]),
  ),
);

const COLOUR_SIGN = "\uFE0F";

/** The symbol for an icon name or an emoji, written with or without the sign that asks for colour. */
export function iconFor(key: string): IconName | undefined {
  if (Object.hasOwn(ICONS, key)) return key as IconName;
  return (
    iconOfEmoji.get(key) ??
    iconOfEmoji.get(key.replaceAll(COLOUR_SIGN, "")) ??
    iconOfEmoji.get(key + COLOUR_SIGN)
  );
}

/** What of a symbol can stand in a text: an emoji, but not the name that a season gives to its own picture. */
export const textEmoji = (symbol = "") => (/\p{L}/u.test(symbol) ? "" : symbol);
