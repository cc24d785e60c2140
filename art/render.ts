/*
 * Command-line entry that turns one argument into a drawing or sound run. For pictures it pairs
 * catalogue entries with their sources, makes an SVG of each pair, and stores the packed result
 * under assets and the working material under build/art. Tables and sheets made from finished
 * pictures come after the pictures. Complaints are collected as text and end in a failing exit
 * code, while the files stay written.
 */
import { mkdir, writeFile } from "node:fs/promises";
import { dirname, join } from "node:path";

import { APP_PICTURES, appDocument } from "./app";
import { atlas, ATLAS_FOLDERS } from "./atlas";
import { svg } from "./blocks/figure";
import { sampler } from "./blocks/sampler";
import { budget } from "./budget";
import { CATALOG, type Picture } from "./catalog";
import { problems } from "./checks";
import { city } from "./city";
import { closeUp, underGrid } from "./closeUp";
import { flatPng, flatWebp, FONT, image, rasterize, softWebp } from "./files";
import { lullaby, seamProblems } from "./lullaby";
import { ogg } from "./ogg";
import { pictureTable } from "./pictureTable";
import { contactSheets } from "./sheets";
import { EFFECTS, effect, soundProblems } from "./sounds";
import { type Source, sourcesOf, standIn } from "./sources";
import { wav } from "./synth";

const ROOT = join(__dirname, "..");
const ASSETS = join(ROOT, "assets");
const BUILD = join(ROOT, "build/art");
/** Small files wait for each other's packing. */
const AT_ONCE = 8;

/**
 * isStandIn is kept apart because source is already filled with the fallback by then, and render
 * could not tell the two cases from it.
 */
interface Job {
  path: string;
  picture: Picture;
  source: Source;
  isStandIn: boolean;
}

async function jobsOf(folder: string): Promise<Job[]> {
  const sources = await sourcesOf(folder);
  const unlisted = Object.keys(sources).filter((name) => !CATALOG[folder][name]);
  if (unlisted.length)
    throw new Error(`${folder}: add ${unlisted.join(", ")} to art/catalog.ts, with a canvas`);
  return Object.entries(CATALOG[folder]).map(([name, picture]) => ({
    path: `${folder}/${name}`,
    picture,
    source: sources[name] ?? (() => standIn(folder, picture)),
    isStandIn: !sources[name],
  }));
}

/** The pictures of one name: a few are called alike in several folders. */
async function jobsCalled(name: string): Promise<Job[]> {
  // Accepts a bare name or one with its folder, so both hunter and troops/hunter find the same
  // picture.
  const folders = Object.keys(CATALOG).filter((folder) =>
    Object.keys(CATALOG[folder]).some((own) => [own, `${folder}/${own}`].includes(name)),
  );
  if (!folders.length)
    throw new Error(`No picture is called ${name}. Add it to art/catalog.ts, with a canvas`);
  const jobs = (await Promise.all(folders.map(jobsOf))).flat();
  // jobsOf returns whole folders, so the name is applied again here. The slash matters: /hunter
  // matches troops/hunter, whereas a longer name that merely ends alike is left out.
  return jobs.filter(({ path }) => path === name || path.endsWith(`/${name}`));
}

/**
 * Hands the path back so that callers can print where the result went.
 */
async function write(file: string, content: string | Buffer): Promise<string> {
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, content);
  return file;
}

async function render({ path, picture, source, isStandIn }: Job): Promise<string[]> {
  const document = svg(picture, path, source);
  const pixels = rasterize(document);
  // quality applies to flat pictures; soft ones take the other packer, which is not given it.
  const file = picture.soft ? await softWebp(pixels) : await flatWebp(pixels, picture.quality);
  await write(join(BUILD, "svg", `${path}.svg`), document);
  await write(join(ASSETS, "game", `${path}.webp`), file);
  if (isStandIn) return [`${path} is still a stand-in`];
  return problems(path, picture, pixels).map((text) => `${path} ${text}`);
}

/** Draws whole folders, with their contact sheets and all that is made of them. */
async function renderFolders(folders: readonly string[]): Promise<void> {
  const jobs = (await Promise.all(folders.map(jobsOf))).flat();
  const found: string[] = [];
  // Eight workers empty one shared list. shift runs without a pause between looking and taking, so
  // no job is taken twice, and undefined ends the loop. Complaints arrive in the order the
  // pictures finish.
  const work = async () => {
    for (let job = jobs.shift(); job; job = jobs.shift()) found.push(...(await render(job)));
  };
  await Promise.all(Array.from({ length: AT_ONCE }, work));
  // Waits for the workers, because the table, the contact sheets and the city are given the asset
  // folder and need the new pictures in it.
  await renderTable();
  for (const folder of folders) await contactSheets(ASSETS, BUILD, folder);

  if (folders.includes("city") || folders.includes("buildings")) {
    for (const look of [1, 2, 3] as const)
      await write(join(BUILD, `city-${look}.png`), await city(ASSETS, look));
  }
  if (ATLAS_FOLDERS.some((folder) => folders.includes(folder))) await renderAtlas();
  // Comes last so that the weights are taken after the files have been written.
  await report(found);
}

/** Draws single pictures and tells where to look at them. */
async function renderPictures(name: string): Promise<void> {
  const jobs = await jobsCalled(name);
  for (const job of jobs) {
    // Begun before render and awaited after it, so the two can overlap, and complaints are printed
    // ahead of the close-up's path.
    const sheet = closeUp(job.path, job.picture, job.source);
    complain(await render(job));
    console.log(await write(join(BUILD, "one", `${job.path}.png`), await sheet));
  }
  await renderTable();
  // The atlas is not redrawn for a single picture, so the reminder appears when a job's folder,
  // such as troops in troops/hunter, is one the atlas uses.
  if (jobs.some(({ path }) => ATLAS_FOLDERS.includes(dirname(path))))
    console.log("The map still shows the old picture: npm run art atlas");
}

async function renderUnderGrid(name: string): Promise<void> {
  // Writes to build/grid and leaves the packed pictures as they are.
  for (const { path, picture, source } of await jobsCalled(name)) {
    const sheet = await underGrid(path, picture, source);
    console.log(await write(join(BUILD, "grid", `${path}.png`), sheet));
  }
}

/** Where the app finds its pictures, and how much of its canvas each building fills. */
const renderTable = async () =>
  write(join(ROOT, "src/ui/pictures/pictures.ts"), await pictureTable(ASSETS));

/** The world map's sheets and their table. */
async function renderAtlas(): Promise<void> {
  const { sheets, table } = await atlas();
  // Sheets are numbered from 1, so index 0 becomes map-1.webp.
  for (const [i, sheet] of sheets.entries())
    await write(join(ASSETS, "game/atlas", `map-${i + 1}.webp`), sheet);
  await write(join(ROOT, "src/ui/pictures/mapAtlas.ts"), table);
}

/** All blocks on one sheet. */
async function renderBlocks(): Promise<void> {
  const sheet = image(rasterize(sampler(), [FONT])).png();
  console.log(await write(join(BUILD, "blocks.png"), await sheet.toBuffer()));
}

async function renderApp(): Promise<void> {
  for (const name of Object.keys(APP_PICTURES)) {
    const file = await flatPng(rasterize(appDocument(name), [FONT]));
    console.log(await write(join(ASSETS, "app", `${name}.png`), file));
  }
  // There are no complaints of its own to pass on, but the weights are still printed and checked.
  await report([]);
}

async function renderSounds(): Promise<void> {
  const found: string[] = [];
  for (const [name, wanted] of Object.entries(EFFECTS)) {
    // The same samples go to the file and to the check, so a complaint describes what was written.
    const sound = effect(wanted);
    await write(join(ASSETS, "sounds", `${name}.wav`), wav(sound));
    found.push(...soundProblems(wanted, sound).map((text) => `${name} ${text}`));
  }
  const music = lullaby();
  await write(join(ASSETS, "sounds/music.ogg"), await ogg(music));
  found.push(...music.flatMap(seamProblems).map((text) => `music ${text}`));
  await report(found);
}

/**
 * Sets the exit code instead of exiting, so the remaining work goes on. An empty list returns
 * early and leaves a failure from an earlier call in place.
 */
function complain(found: readonly string[]): void {
  if (!found.length) return;
  console.error(found.join("\n"));
  process.exitCode = 1;
}

/** Prints the weights, then all complaints. */
async function report(found: readonly string[]): Promise<void> {
  const weights = await budget(ASSETS);
  console.log(weights.table);
  complain([...found, ...weights.problems]);
}

/**
 * The order decides between equal names: a catalogue folder wins over a command, and a command
 * over a picture. grid without a name falls through and is looked up as a picture.
 */
function run([wanted, name]: string[]): Promise<void> {
  if (!wanted) return renderFolders(Object.keys(CATALOG));
  if (CATALOG[wanted]) return renderFolders([wanted]);
  if (wanted === "grid" && name) return renderUnderGrid(name);
  const others = {
    atlas: renderAtlas,
    blocks: renderBlocks,
    app: renderApp,
    sounds: renderSounds,
  };
  return Object.hasOwn(others, wanted)
    ? others[wanted as keyof typeof others]()
    : renderPictures(wanted);
}

// The first two arguments are the node program and the script. A thrown error is shown as its
// message alone, without a stack, and fails the run like other complaints.
run(process.argv.slice(2)).catch((error: Error) => complain([error.message]));
