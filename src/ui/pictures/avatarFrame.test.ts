/*
 * Checks which look and ornaments a face gets at a size, where its picture comes from, and how
 * unknown keys fall back. A season's face is registered first, because the cases for cribRuler
 * rely on its image.
 */
import { setSeasonArt } from "@/rules";
import { avatarFrame, avatarRarity, RARITY } from "./avatarFrame";

beforeAll(() => {
  const face = { name: "Ruler", free: false, rarity: "mythic", image: "ruler.webp" } as const;
  setSeasonArt({ avatars: { cribRuler: face }, icons: {} });
});

const { common, epic, legendary, mythic } = RARITY;

// Sizes 51 and 52, and 29 and 30, lie on both sides of the limits for ornaments. Rows without a
// look are the ruler's, whose look is not exported; the test just makes sure that its ring is not
// the mythic one.
test.each([
  { avatar: undefined, size: 100, look: common, ornaments: [] },
  { avatar: "epic face", size: 100, look: common, ornaments: [] },
  { avatar: "jester", size: 52, look: epic, ornaments: ["gem"] },
  { avatar: "king", size: 51, look: legendary, ornaments: [] },
  { avatar: "king", size: 52, look: legendary, ornaments: ["gem", "glow", "crown"] },
  { avatar: "pumpkinKing", size: 52, look: mythic, ornaments: ["gem", "glow", "crown"] },
  { avatar: "cribRuler", size: 29, ornaments: [] },
  { avatar: "cribRuler", size: 30, ornaments: ["halo", "crown"] },
  { avatar: "cribRuler", size: 52, ornaments: ["gem", "halo", "crown"] },
])("$avatar at $size points wears $ornaments", ({ avatar, size, look, ornaments }) => {
  const frame = avatarFrame(avatar, size);
  // The filter keeps this order, so the expected lists must follow it too.
  const worn = (["gem", "glow", "halo", "crown"] as const).filter((part) => frame[part]);
  expect(worn).toEqual(ornaments);
  if (look) expect(frame.look).toBe(look);
  else expect(frame.look.ring).not.toEqual(mythic.ring);
});

test("a face from the server shows the server's picture", () => {
  const { source } = avatarFrame("cribRuler", 46);
  expect(source).toEqual({ uri: expect.stringMatching(/\/season-art\/ruler\.webp$/) });
});

// "toString" exists on every plain object by inheritance, so it shows that only a table's own keys
// count.
test.each([
  ["", "common"],
  ["wraith", "legendary"],
  ["toString", "common"],
])("the rarity of %p is %s", (key, rarity) => expect(avatarRarity(key)).toBe(rarity));
