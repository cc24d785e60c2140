import { newcomer } from "./newcomer";
import { testApp } from "./testApp";

const app = testApp(() => app.playAsGuest({ lessons: true }));
const { shows, obeyUntil, helpUntil } = newcomer(app);

// two minutes of play, and many more on a busy machine
test("a newcomer who only does as told learns the lessons, and has a Playhouse of level 3 later on", async () => {
  await obeyUntil(() => shows("guide:farewell"), 400);
  await app.page.getByText("BYE-BYE, RODIVARU!").click();
  const { buildings, marks } = await app.dev("grant");
  expect(buildings).toMatchObject({ keep: 1, mill: 1, barracks: 1 });
  expect(marks).toEqual(expect.arrayContaining(["train", "hunt"]));

  // his next one after the bigger Playhouse
  await helpUntil("giant");
  expect((await app.dev("grant")).buildings.keep).toBe(3);
}, 900_000);
