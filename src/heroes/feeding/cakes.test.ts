/*
 * Tests the arithmetic of cakes and the order in which several kinds are fed. The first three
 * tests call cakeOffers and afterCakes directly with a hero and a bag. The others put a small
 * server into the game store through serve, let feedChosen talk to it, and check both the calls
 * that it heard and the cheer that comes back. The store is shared, so each of these tests begins
 * with serve, which sets the player and feedHero anew.
 */
import { examplePlayer, exampleHero } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { feastXp, heroLevel, heroXpLimit, type ItemType } from "@/rules";
import { afterCakes, cakeOffers, feedChosen } from "./cakes";

const wayfarer = { ...exampleHero, level: 1, xp: 0 };
const unicorn = { ...wayfarer, template: "unicorn" };

/**
 * Cuts offers down to kind, count and most, and leaves the bonus at 0 unless told otherwise.
 */
const offers = (hero: typeof wayfarer, items: Record<string, number>, chosen = {}, bonus = 0) =>
  cakeOffers(hero, items, bonus, chosen).map(({ cake, count, most }) => [cake, count, most]);

test("a hero is offered what it eats, the biggest first, and no more than fills it", () => {
  const bag = { heroFeast: 50, heroFeastMud: 3, heroFeastBigGrass: 1, heroFeastDream: 4 };
  // Without a bonus a plain cake gives 100 XP, and tier 1 ends above 3300 but not above 3400, so
  // the 40 wished become 34. The two mud cakes do not lower that number: most is counted for each
  // kind by itself.
  expect(offers(wayfarer, bag, { heroFeast: 40, heroFeastMud: 2 })).toEqual([
    ["heroFeastDream", 0, 1],
    ["heroFeastBigGrass", 0, 1],
    ["heroFeastMud", 2, 3],
    ["heroFeast", 34, 34],
  ]);
  expect(offers(unicorn, bag).map(([cake]) => cake)).not.toContain("heroFeastMud");
  const full = { ...wayfarer, level: 10, xp: heroXpLimit(1) };
  // A full hero is still offered the cake, with nothing to choose.
  expect(offers(full, bag, { heroFeast: 1 })).toContainEqual(["heroFeast", 0, 0]);
});

test("cakes promise no more than the hero still takes", () => {
  const hungry = { ...wayfarer, xp: heroXpLimit(1) - 150 };
  const gains = (hero: typeof wayfarer, chosen: object) =>
    cakeOffers(hero, { heroFeast: 3, heroFeastMega: 1 }, 0, chosen).map(({ gain }) => gain);
  // Gains come in the order of the offers, the mega cake first. With room for 150 XP, one plain
  // cake gives its 100, two give 150 instead of 200, and a mega cake takes the whole 150 and
  // leaves the plain ones 0.
  expect(gains(hungry, { heroFeast: 1 })).toEqual([0, 100]);
  expect(gains(hungry, { heroFeast: 2 })).toEqual([0, 150]);
  expect(gains(hungry, { heroFeast: 2, heroFeastMega: 1 })).toEqual([150, 0]);
});

test("the preview ends at the top of the tier", () => {
  const bag = { heroFeast: 3, heroFeastMega: 2 };
  const after = (chosen: object) => afterCakes(wayfarer, cakeOffers(wayfarer, bag, 0, chosen));
  // Three times 100 and one mega cake of 2000. A second mega cake would make 4300, which is cut to
  // the limit of the tier.
  expect(after({ heroFeast: 3, heroFeastMega: 1 })).toEqual({ xp: 2300, level: 8 });
  expect(after({ heroFeast: 3, heroFeastMega: 2 })).toEqual({ xp: heroXpLimit(1), level: 10 });
});

/** A server that takes cakes and feeds them, and refuses one kind. */
function serve(items: Record<string, number>, refused?: string) {
  const heard: [string, number][] = [];
  const feedHero = async (_: number, count: number, cake = "heroFeast") => {
    // Noted before the refusal, so that a refused cake shows up among the calls as well.
    heard.push([cake, count]);
    // Read afresh on each call, since the feeding before has put a new hero and a new bag into the
    // store.
    const { me } = useGame.getState();
    if (cake === refused || !me) return false;
    // The hero's id is ignored; serve gives the player a single hero.
    const [hero] = me.heroes;
    const xp = Math.min(heroXpLimit(hero.tier), hero.xp + count * feastXp(0, cake as ItemType));
    const heroes = [{ ...hero, xp, level: heroLevel(xp, hero.tier) }];
    const left = { ...me.items, [cake]: me.items[cake] - count };
    useGame.setState({ me: { ...me, heroes, items: left } });
    return true;
  };
  useGame.setState({ me: examplePlayer({ heroes: [wayfarer], items }), feedHero });
  return heard;
}

describe("feeding several kinds", () => {
  test("sends only what still fits, and cheers the XP that the hero got", async () => {
    const heard = serve({ heroFeast: 50, heroFeastMega: 1 });
    const cheer = await feedChosen(wayfarer, { heroFeast: 34, heroFeastMega: 1 }, 0);
    // The mega cake goes first and leaves room for more than 1300 XP, so 14 of the 34 plain cakes
    // are sent. The cheer shows those 14 as three pictures.
    expect(heard).toEqual([
      ["heroFeastMega", 1],
      ["heroFeast", 14],
    ]);
    expect(cheer).toMatchObject({ cakes: ["🍰", "🎂", "🎂", "🎂"], text: "+3.3k XP" });
  });

  test("leaves the smaller cakes in the bag once the hero is full", async () => {
    const heard = serve({ heroFeast: 5, heroFeastDream: 1 });
    await feedChosen(wayfarer, { heroFeast: 5, heroFeastDream: 1 }, 0);
    expect(heard).toEqual([["heroFeastDream", 1]]);
  });

  test("ends at a refusal, and cheers only what was eaten before", async () => {
    const heard = serve({ heroFeast: 5, heroFeastBig: 2, heroFeastMega: 1 }, "heroFeastBig");
    const all = { heroFeast: 5, heroFeastBig: 2, heroFeastMega: 1 };
    expect(await feedChosen(wayfarer, all, 0)).toMatchObject({ cakes: ["🍰"], text: "+2k XP" });
    // The plain cakes are not sent after the refusal, although the hero had room for them.
    expect(heard.map(([cake]) => cake)).toEqual(["heroFeastMega", "heroFeastBig"]);

    serve({ heroFeast: 5 }, "heroFeast");
    expect(await feedChosen(wayfarer, { heroFeast: 5 }, 0)).toBeNull();
  });

  test("ends with the session", async () => {
    const heard = serve({ heroFeast: 5, heroFeastMega: 1 });
    // Taken out before it is replaced, so that the new feedHero calls the server and not itself.
    const { feedHero } = useGame.getState();
    useGame.setState({
      feedHero: async (...cake) => {
        const fed = await feedHero(...cake);
        // The player vanishes after the first cake was accepted. The answer is still true, yet no
        // second kind is sent and there is no cheer.
        useGame.setState({ me: null });
        return fed;
      },
    });
    expect(await feedChosen(wayfarer, { heroFeast: 5, heroFeastMega: 1 }, 0)).toBeNull();
    expect(heard).toHaveLength(1);
  });
});
