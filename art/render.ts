import { mkdir, writeFile } from "node:fs/promises";
import { dirname, join } from "node:path";

import { APP_PICTURES, appDocument } from "./app";
import { atlas, ATLAS_FOLDERS } from "./atlas";
import { budget } from "./budget";
import { CATALOG, type Picture } from "./catalog";
import { city } from "./city";
import { problems } from "./checks";
import { flatPng, flatWebp, FONT, image, rasterize, softWebp } from "./files";
import { svg } from "./blocks/figure";
import { sampler } from "./blocks/sampler";
import { lullaby, seamProblems } from "./lullaby";
import { ogg } from "./ogg";
import { pictureSizes } from "./pictureSizes";
import { contactSheets } from "./sheets";
import { EFFECTS, effect, soundProblems } from "./sounds";
import { type Source, sourcesOf, standIn } from "./sources";
import { wav } from "./synth";

const ROOT = join(__dirname, "..");
const ASSETS = join(ROOT, "assets");
const BUILD = join(ROOT, "build/art");

interface Job {
  path: string;
  picture: Picture;
  source: Source;
  isStandIn: boolean;
}

/** The pictures of all folders, of one folder, or of one name. */
async function jobsFor(wanted: string | undefined): Promise<Job[]> {
  const jobs: Job[] = [];
  for (const [folder, pictures] of Object.entries(CATALOG)) {
    const asked = (name: string) => !wanted || [folder, name, `${folder}/${name}`].includes(wanted);
    const names = Object.keys(pictures).filter(asked);
    if (!names.length) continue;
    const sources = await sourcesOf(folder);
    const strange = Object.keys(sources).filter((name) => !pictures[name]);
    if (strange.length) throw new Error(`${folder}: no picture is called ${strange.join(", ")}`);
    for (const name of names) {
      const picture = pictures[name];
      jobs.push({
        path: `${folder}/${name}`,
        picture,
        source: sources[name] ?? (() => standIn(folder, picture)),
        isStandIn: !sources[name],
      });
    }
  }
  if (!jobs.length) throw new Error(`No folder or picture is called ${wanted}`);
  return jobs;
}

async function write(file: string, content: string | Buffer): Promise<void> {
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, content);
}

async function render({ path, picture, source, isStandIn }: Job): Promise<string[]> {
  const document = svg(picture, path, source);
  const pixels = rasterize(document);
  const file = picture.soft ? await softWebp(pixels) : await flatWebp(pixels, picture.quality);
  await write(join(BUILD, "svg", `${path}.svg`), document);
  await write(join(ASSETS, "game", `${path}.webp`), file);
  return isStandIn ? [] : problems(path, picture, pixels).map((text) => `${path} ${text}`);
}

/** Draws the pictures asked for, with their contact sheets; every complaint comes at the end. */
async function renderPictures(wanted: string | undefined): Promise<void> {
  const jobs = await jobsFor(wanted);
  const found: string[] = [];
  for (const job of jobs) found.push(...(await render(job)));
  await write(join(ROOT, "src/ui/pictureSizes.ts"), pictureSizes());
  const folders = new Set(jobs.map(({ path }) => dirname(path)));
  for (const folder of folders) await contactSheets(ASSETS, BUILD, folder);

  if (folders.has("city") || folders.has("buildings")) {
    for (const look of [1, 2, 3] as const)
      await write(join(BUILD, `city-${look}.png`), await city(ASSETS, look));
  }

  if (ATLAS_FOLDERS.some((folder) => folders.has(folder))) await renderAtlas();

  const standIns = jobs.filter((job) => job.isStandIn).map((job) => job.path);
  if (standIns.length) found.push(`still stand-ins: ${standIns.join(" ")}`);
  await report(found);
}

/** The world map's sheets and their table. */
async function renderAtlas(): Promise<void> {
  const { sheets, table } = await atlas();
  for (const [i, sheet] of sheets.entries())
    await write(join(ASSETS, "game/atlas", `map-${i + 1}.webp`), sheet);
  await write(join(ROOT, "src/ui/mapAtlas.ts"), table);
}

/** All blocks on one sheet. */
async function renderBlocks(): Promise<void> {
  const file = join(BUILD, "blocks.png");
  await write(
    file,
    await image(rasterize(sampler(), [FONT]))
      .png()
      .toBuffer(),
  );
  console.log(file);
}

async function renderApp(): Promise<void> {
  for (const name of Object.keys(APP_PICTURES))
    await write(
      join(ASSETS, "app", `${name}.png`),
      await flatPng(rasterize(appDocument(name), [FONT])),
    );
  await report([]);
}

async function renderSounds(): Promise<void> {
  const found: string[] = [];
  for (const [name, wanted] of Object.entries(EFFECTS)) {
    const sound = effect(wanted);
    await write(join(ASSETS, "sounds", `${name}.wav`), wav(sound));
    found.push(...soundProblems(wanted, sound).map((text) => `${name} ${text}`));
  }
  const music = lullaby();
  await write(join(ASSETS, "sounds/music.ogg"), await ogg(music));
  found.push(...music.flatMap(seamProblems).map((text) => `music ${text}`));
  await report(found);
}

/** Prints the weights, then all complaints. */
async function report(found: string[]): Promise<void> {
  const weights = await budget(ASSETS);
  console.log(weights.table);
  const complaints = [...found, ...weights.problems];
  if (complaints.length) {
    console.error(complaints.join("\n"));
    process.exitCode = 1;
  }
}

const wanted = process.argv[2];
if (wanted === "blocks") renderBlocks();
else if (wanted === "app") renderApp();
else if (wanted === "sounds") renderSounds();
else renderPictures(wanted);
