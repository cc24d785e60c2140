/** Why one player reports another. */
export const REPORT_REASONS = [
  { key: "rude", name: "Rude or bullying" },
  { key: "words", name: "Bad words" },
  { key: "spam", name: "Spam" },
  { key: "name", name: "Bad player name" },
  { key: "other", name: "Something else" },
] as const;
export type ReportReason = (typeof REPORT_REASONS)[number]["key"];

/** Reports that mute a player, and for how long. */
export const MUTE_AFTER_REPORTS = 3;
export const AUTO_MUTE_HOURS = 24;

const LOOK_ALIKES: Record<string, string> = {
  "0": "o",
  "1": "i",
  "!": "i",
  "3": "e",
  "4": "a",
  "@": "a",
  "5": "s",
  $: "s",
  "7": "t",
  "8": "b",
  "9": "g",
};

/** Without accents, capitals, look-alike digits and stretched letters. */
function normalize(word: string): string {
  return word
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .toLowerCase()
    .replace(/[0-9!@$]/g, (sign) => LOOK_ALIKES[sign] ?? sign)
    .replace(/(.)\1{2,}/gu, "$1");
}

/** Without double letters too. */
function squeeze(word: string): string {
  return normalize(word).replace(/(.)\1+/gu, "$1");
}

/** Found anywhere inside a word, so none may hide in a harmless one, in any of the languages. */
const BAD_STEMS = [
  "arschloch",
  "arsehole",
  "asshole",
  "blowjob",
  "bullshit",
  "cabron",
  "caralho",
  "cocksuck",
  "coglione",
  "connard",
  "cunts",
  "dickhead",
  "encule",
  "fuck",
  "gilipollas",
  "hijueput",
  "hurensohn",
  "klootzak",
  "kurwa",
  "pedophil",
  "pendejo",
  "pierdol",
  "pizda",
  "putain",
  "retarded",
  "schwuchtel",
  "shithead",
  "stronzo",
  "vaffanculo",
  "wanker",
  "wichser",
].map(squeeze);

/** Bad only as whole words: "shiitake", "therapist" and "computation" are fine. */
const BAD_WORDS = new Set(
  [
    "bitch",
    "bitches",
    "cazzo",
    "cunt",
    "faggot",
    "faggots",
    "nazi",
    "nigga",
    "nigger",
    "niggers",
    "puta",
    "rapist",
    "shit",
    "shitty",
    "whore",
  ].map(normalize),
);

function holdsBadStem(word: string): boolean {
  const squeezed = squeeze(word);
  return BAD_STEMS.some((stem) => squeezed.includes(stem));
}

interface Patterns {
  word: RegExp;
  letter: RegExp;
}
let patterns: Patterns | undefined;

/** Built on first use: as literals, these could stop the whole bundle on an old script engine. */
function textPatterns(): Patterns {
  patterns ??= {
    word: new RegExp("[\\p{L}\\p{N}@$!][\\p{L}\\p{N}\\p{M}@$!]*", "gu"),
    letter: new RegExp("\\p{L}", "u"),
  };
  return patterns;
}

/** Numbers are never bad, whatever their digits look like. */
function isBadWord(word: string): boolean {
  return textPatterns().letter.test(word) && (BAD_WORDS.has(normalize(word)) || holdsBadStem(word));
}

/** The text with a star for each letter of an offensive word, six at most. */
export function cleanText(text: string): string {
  return text.replace(textPatterns().word, (word) =>
    isBadWord(word) ? "★".repeat(Math.min(6, word.length)) : word,
  );
}

/** Whether a player's name is offensive, also with separators inside its words. */
export function isBadName(name: string): boolean {
  return holdsBadStem(name.replace(/[_\-\s]/g, "")) || name.split(/[_\-\s]+/).some(isBadWord);
}
