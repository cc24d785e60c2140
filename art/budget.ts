/*
 * Weighs the files under an assets folder and holds them against three kinds of ceiling: one for
 * each part, one for the whole set and one for single pictures. `budget` takes the sizes from
 * `weigh` once, sorts them into parts by path and returns a printable table along with the
 * complaints. Paths are relative to the folder and use forward slashes, which the anchored
 * patterns rely on.
 */
import { readdir, stat } from "node:fs/promises";
import { join } from "node:path";

const KB = 1024;

/** What each part of the set may weigh; the first part whose pattern fits a file counts it. */
const PARTS: [name: string, files: RegExp, ceilingKb: number][] = [
  ["buildings", /^game\/buildings\//, 1350],
  ["City backdrop, walls, sign, pine, dust", /^game\/city\//, 700],
  ["map and map decor", /^game\/map\//, 700],
  ["the map's sheets", /^game\/atlas\//, 1400],
  ["heroes, mystery heroes", /^game\/(heroes\/|icons\/mystery)/, 850],
  ["troops, monsters, lairs, magic, events", /^game\/(troops|monsters|lairs|magic|events)\//, 750],
  ["decor, avatars, icons", /^game\/(decor|avatars|icons)\//, 950],
  ["app pictures", /^app\//, 200],
  ["sounds", /^sounds\/.*\.wav$/, 200],
  ["music", /^sounds\/.*\.ogg$/, 450],
];
/**
 * The part ceilings add up to 7550, so every part can pass while the whole set fails.
 */
const WHOLE_KB = 7 * 1000;

/** One picture that weighs more has too much detail for its size. */
function fileCeilingKb(file: string): number {
  // The two exceptions must come before the general rule, which would hold them to 60. Infinity
  // leaves a file to the ceilings of its part and the set.
  if (file === "game/city/iso-main.webp") return 150;
  if (file.startsWith("game/city/iso-strip")) return 45;
  return file.startsWith("game/") && !file.startsWith("game/atlas/") ? 60 : Infinity;
}

async function weigh(assets: string): Promise<{ file: string; kb: number }[]> {
  const names = await readdir(assets, { recursive: true });
  const files = await Promise.all(
    names.map(async (name) => {
      // The recursive listing names folders too; they become empty arrays, which `flat` drops.
      const info = await stat(join(assets, name));
      return info.isFile() ? [{ file: name.replaceAll("\\", "/"), kb: info.size / KB }] : [];
    }),
  );
  return files.flat();
}

/** The table of weights, and what is too heavy. */
export async function budget(assets: string): Promise<{ table: string; problems: string[] }> {
  const files = await weigh(assets);
  const problems: string[] = [];
  // Compares the unrounded weight, so 200.3 breaks a ceiling of 200 though both print as 200.
  const row = (name: string, count: number, kb: number, ceiling: number) => {
    if (kb > ceiling) problems.push(`${name}: ${Math.round(kb)} KB, ceiling ${ceiling} KB`);
    const figures = `${String(count).padStart(4)} files ${String(Math.round(kb)).padStart(5)} KB of ${String(ceiling).padStart(4)}`;
    return name.padEnd(40) + figures;
  };
  const sum = (list: { kb: number }[]) => list.reduce((total, { kb }) => total + kb, 0);
  // The first match wins: `game/icons/mysteryEpic.webp` counts with the heroes, not the icons. A
  // file that fits no part gets -1 and enters the table through the whole set alone.
  const partOf = (file: string) => PARTS.findIndex(([, pattern]) => pattern.test(file));
  const lines = PARTS.map(([name, , ceiling], part) => {
    const own = files.filter(({ file }) => partOf(file) === part);
    return row(name, own.length, sum(own), ceiling);
  });
  lines.push(row("whole set", files.length, sum(files), WHOLE_KB));
  for (const { file, kb } of files) {
    if (kb > fileCeilingKb(file))
      problems.push(`${file}: ${Math.round(kb)} KB, ceiling ${fileCeilingKb(file)} KB`);
  }
  return { table: lines.join("\n"), problems };
}
