/*
 * Checks which figure, border and fill an event's portrait gets, from daily monsters and hourly
 * art to seasons, their quests and events that cannot be placed. Expected pictures and proportions
 * are read from the sprite tables, so new art with another shape changes both sides of a
 * comparison. The season cases each alter one example season and set it before asking for the
 * portrait.
 */
import { setSeasons, type EventRef, type SeasonDef } from "@/rules";
import { season } from "@/rules/testing";
import { HERO_SPRITES, monsterSprite, NODE_SPRITES, QUEST_ART } from "@/ui/pictures/sprites";
import { eventPortrait } from "./portraits";

const figure = (event: EventRef) => eventPortrait(event).figure;

test.each([
  ["grass", "day:2026-05-10", "goblins"],
  ["mud", "day:2026-05-11", "skeletons"],
  ["swamp", "day:2026-05-12", "wraiths"],
])("on a %s day the daily event shows its monster", (_, id, monster) => {
  const { source, aspect } = monsterSprite(monster);
  // The whole portrait is compared, so a daily one that gained a fill would fail.
  expect(eventPortrait({ id, kind: "daily" })).toEqual({
    border: "#e8a43a",
    figure: { picture: source, width: 0.62, height: 0.62 / aspect },
  });
});

test("pictures of hourly events fit a square, however high or wide they are", () => {
  const { aspect } = HERO_SPRITES.wayfarer;
  // Guards the example itself: only a picture higher than wide shows that the height is what gets
  // held at 0.7.
  expect(aspect).toBeLessThan(1);
  expect(figure({ id: "hour:5", kind: "power" })).toMatchObject({
    width: expect.closeTo(0.7 * aspect),
    height: expect.closeTo(0.7),
  });
  // The opposite case, a picture wider than high, where the width is held at 0.7 and the height
  // shrinks.
  expect(NODE_SPRITES.food.aspect).toBeGreaterThan(1);
  expect(figure({ id: "hour:1", kind: "gathering" })).toMatchObject({
    width: 0.7,
    height: expect.closeTo(0.7 / NODE_SPRITES.food.aspect),
  });
});

describe("a season", () => {
  const image = "https://game.example/spooky.webp";
  const theme = { ...season().theme, image };
  // A prize list with a single row for first place, the row from which a season's portrait takes
  // its face.
  const prized = (reward: object) => [{ from: 1, to: 1, reward }];
  const quests = season().loop;

  // The changes are laid over the example season, so a row names only what matters to it. What it
  // leaves out, such as the pumpkin emoji, comes from the example.
  test.each<[string, string, Partial<SeasonDef>, object]>([
    [
      "season",
      "its prize's face",
      { theme, prizes: prized({ avatar: "king" }) },
      { avatar: "king" },
    ],
    [
      "season",
      "the first of several faces",
      { prizes: prized({ avatars: ["jester", "king"] }) },
      { avatar: "jester" },
    ],
    ["season", "its picture", { theme, prizes: prized({ gems: 5 }) }, { picture: { uri: image } }],
    ["season", "its emoji", { prizes: [] }, { glyph: "🎃" }],
    ["loop", "the quest's emoji", { theme, prizes: prized({ avatar: "king" }) }, { glyph: "🍬" }],
    [
      "loop",
      "the season's emoji for a quest without one",
      { loop: [{ ...quests[0], emoji: "" }] },
      { glyph: "🎃" },
    ],
    [
      "loop",
      "the art of its kind",
      { loop: [{ ...quests[0], scoring: "trail" }] },
      { picture: QUEST_ART.trail.source, height: 0.7 },
    ],
  ])("event of kind %s shows %s", (kind, _, changes, shown) => {
    setSeasons([season(changes)]);
    const id = kind === "loop" ? "loop:spooky:0" : "season:spooky";
    const portrait = eventPortrait({ id, kind });
    expect(portrait).toMatchObject({ border: "#000000", fill: "#222222", figure: shown });
  });
});

// The last kind is the name of a method that every plain object inherits. A simple lookup in the
// art table would find that function and take it for a sprite.
test.each([
  ["season:gone", "season"],
  ["loop:gone:1", "loop"],
  ["picnic:7", "toString"],
])("%s, which the calendar cannot place, shows a star", (id, kind) => {
  expect(figure({ id, kind })).toEqual({ glyph: "quest" });
});
