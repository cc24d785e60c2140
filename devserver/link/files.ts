import { createReadStream, statSync } from "node:fs";
import type { ServerResponse } from "node:http";
import { extname, join, normalize, sep } from "node:path";

const CONTENT_TYPES: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".mjs": "text/javascript; charset=utf-8",
  ".css": "text/css; charset=utf-8",
  ".json": "application/json; charset=utf-8",
  ".map": "application/json; charset=utf-8",
  ".txt": "text/plain; charset=utf-8",
  ".wasm": "application/wasm",
  ".webp": "image/webp",
  ".png": "image/png",
  ".jpg": "image/jpeg",
  ".svg": "image/svg+xml",
  ".ico": "image/x-icon",
  ".ttf": "font/ttf",
  ".otf": "font/otf",
  ".woff": "font/woff",
  ".woff2": "font/woff2",
  ".mp3": "audio/mpeg",
  ".ogg": "audio/ogg",
  ".wav": "audio/wav",
};

/** The build names these after what they hold, so a browser may keep them. */
const NAMED_BY_CONTENT = /[.-][0-9a-f]{32}[.@]/;

const isFile = (path: string) => statSync(path, { throwIfNoEntry: false })?.isFile() ?? false;

/** Sends a file of a browser build; a page path without a file gets the app itself. */
export function sendFile(folder: string, urlPath: string, response: ServerResponse): boolean {
  const root = normalize(folder + sep);
  const wanted = join(root, decodeURIComponent(urlPath));
  const page = !extname(urlPath);
  const file = isFile(wanted) ? wanted : page ? join(root, "index.html") : null;
  if (!file?.startsWith(root) || !isFile(file)) return false;

  const type = CONTENT_TYPES[extname(file)] ?? "application/octet-stream";
  response.writeHead(200, {
    "Content-Type": type,
    "Content-Length": statSync(file).size,
    "Cache-Control": NAMED_BY_CONTENT.test(file) ? "max-age=31536000, immutable" : "no-cache",
  });
  createReadStream(file).pipe(response);
  return true;
}

const SEASON_ART = "/season-art/";

/** A season's pictures come from the server. This one has the app's own faces. */
export const sendSeasonArt = (path: string, response: ServerResponse) =>
  path.startsWith(SEASON_ART) &&
  sendFile("assets/game/avatars", path.slice(SEASON_ART.length), response);
