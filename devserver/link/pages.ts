/*
 * Answers the paths listed in `PAGES` with a small HTML page made of a title and paragraphs. For
 * other paths it writes nothing and returns false, so the caller can still answer with the same
 * response.
 */
import type { ServerResponse } from "node:http";

const PAGES: Record<string, { title: string; lines: string[] }> = {
  "/terms": {
    title: "Terms of the playground",
    lines: [
      "Be kind to the other lords. Pillows are soft, and so should words be.",
      "Sparkles, babies and Playhouses live in the game and have no worth outside it.",
      "This server is for development: it forgets everything when it stops.",
    ],
  },
  "/privacy": {
    title: "Privacy",
    lines: [
      "This server keeps what you type in its memory until it stops, and sends it nowhere.",
      "Your e-mail address is only used to sign you in.",
    ],
  },
};

/** Answers the two legal pages that the app opens in a browser. */
export function sendPage(path: string, response: ServerResponse): boolean {
  const page = Object.hasOwn(PAGES, path) && PAGES[path];
  if (!page) return false;
  // Titles and lines go into the markup as they stand, so a `<` or `&` in `PAGES` has to be
  // written as an entity.
  const lines = page.lines.map((line) => `<p>${line}</p>`).join("\n");
  response.writeHead(200, { "Content-Type": "text/html; charset=utf-8" });
  response.end(`<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${page.title}</title>
<style>body { font: 17px/1.5 sans-serif; max-width: 36em; margin: 2em auto; padding: 0 1em }</style>
<h1>${page.title}</h1>
${lines}
`);
  return true;
}
