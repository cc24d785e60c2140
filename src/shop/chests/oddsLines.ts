/** A text that begins with a symbol, as the rules and the server write them: "📦 Each of 3 boxes: …". */
export function splitGlyph(text: string): { glyph: string | null; label: string } {
  const blank = text.indexOf(" ");
  if (blank < 1) return { glyph: null, label: text };
  const glyph = text.slice(0, blank);
  // the coins in chests are heroes'; everywhere else this emoji is Candy
  return { glyph: glyph === "🪙" ? "⚪" : glyph, label: text.slice(blank + 1) };
}

export type Chance = { text: string; percent: string | null };
export type Roll = { glyph: string | null; heading: string; groups: Chance[][] };

/** Takes a line of odds apart: what is rolled for, and in groups what can come of it. */
export function oddsLine(text: string): Roll {
  const { glyph, label } = splitGlyph(text);
  const colon = label.indexOf(": ");
  if (colon < 1) return { glyph, heading: label, groups: [] };
  const groups = label
    .slice(colon + 2)
    .split("; ")
    // with their blanks: "600–1,150" is one number
    .map((group) => group.split(/ · |, /).map(chance));
  return { glyph, heading: label.slice(0, colon), groups };
}

function chance(text: string): Chance {
  const blank = text.lastIndexOf(" ");
  if (!text.endsWith("%") || blank < 1) return { text, percent: null };
  return { text: text.slice(0, blank), percent: text.slice(blank + 1) };
}
