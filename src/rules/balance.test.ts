/*
 * Checks how the tuning table is built from the built-in one, the server's override and the
 * realm's decree, and how it reaches the catalog rows. The table, the decree and the rows are
 * state shared by the whole module, so each test starts from what the reset after the previous one
 * left.
 */
import { TROOPS } from "./babies/troops";
import { balance, realmDecree, setBalance, setRealmDecree, type BalanceOverride } from "./balance";
import { DEFAULT_BALANCE } from "./defaultBalance";
import { SHOP_PRICES } from "./shop/shopPrices";

afterEach(() => {
  setRealmDecree(null);
  setBalance(null);
});

test("starts with the built-in table", () => {
  // Needs a module registry of its own: after a reset, balance() is an equal copy made by the
  // merge, and toBe would fail on it. The default table has to come from the same registry.
  jest.isolateModules(() => {
    const fresh = jest.requireActual<typeof import("./balance")>("./balance");
    const table = jest.requireActual<typeof import("./defaultBalance")>("./defaultBalance");
    expect(fresh.balance()).toBe(table.DEFAULT_BALANCE);
  });
});

test("an override changes some records key by key and replaces the others whole", () => {
  setBalance({
    drops: { itemWeights: { teleport: 0 } },
    monsters: { power: { 5: 7000 } },
    shop: { chestPrices: { royalChest: [1] } },
    buildings: {
      timeCurve: [
        [1, 5],
        [25, 500],
      ],
    },
    research: null,
  });
  const { drops, monsters, shop, buildings, research } = balance();
  expect(drops).toEqual({
    ...DEFAULT_BALANCE.drops,
    itemWeights: { ...DEFAULT_BALANCE.drops.itemWeights, teleport: 0 },
  });
  // A merged key keeps its old place, so an override cannot shift the order of the item weights.
  expect(Object.keys(drops.itemWeights).slice(27, 30)).toEqual([
    "speedAny24h",
    "teleport",
    "shield4h",
  ]);
  expect(monsters.power).toEqual({ ...DEFAULT_BALANCE.monsters.power, 5: 7000 });
  expect(shop.chestPrices).toMatchObject({ royalChest: [1], birthdayBox: [100, 200, 500, 1000] });
  expect(buildings.timeCurve).toHaveLength(2);
  expect(research).toEqual(DEFAULT_BALANCE.research);

  // Each override starts from the built-in table again, so the changes of the one before are gone.
  setBalance({ economy: { production: 2 } });
  expect(balance()).toEqual({
    ...DEFAULT_BALANCE,
    economy: { ...DEFAULT_BALANCE.economy, production: 2 },
  });
});

test("the catalog's own rows and prices follow the table, and return", () => {
  // Held across both calls on purpose: the rows are rewritten in place, so an old reference must
  // show the new values.
  const crawler = TROOPS.recruit;
  setBalance({
    troops: { each: { recruit: { trainTimeSec: 5, cost: { food: 100 } } } },
    shop: { prices: { teleport: 400, gold100: 7 } },
  });
  expect(crawler).toMatchObject({ trainTimeSec: 5, cost: { food: 100 }, name: "Crawler" });
  expect(SHOP_PRICES.teleport).toBe(400);

  setBalance();
  expect(crawler).toMatchObject({ trainTimeSec: 10, cost: { food: 80 } });
  // Prices are assigned over the list and no key is removed, so one that only an override brought
  // stays after the reset.
  expect(SHOP_PRICES).toMatchObject({ teleport: 500, gold100: 7 });
});

test("a broken override changes nothing at all", () => {
  setBalance({ economy: { production: 3 } });
  const before = balance();
  // Without an active decree the table is passed on unscaled and the null list would go unnoticed;
  // with one, mapping over it throws.
  setRealmDecree("sparkle");
  const broken = {
    troops: { each: { recruit: { power: 99 } } },
    giants: { killSparkles: null },
  } as unknown as BalanceOverride;
  expect(() => setBalance(broken)).toThrow();
  expect(TROOPS.recruit.power).toBe(1);
  setRealmDecree(null);
  // Ending the decree computes the table anew from the merged one, which shows that the failed
  // call did not replace that either.
  expect(balance()).toBe(before);
});

describe("the realm's decree", () => {
  test("every factor scales what its text says, and nothing else", () => {
    const scaled: Record<string, object> = {
      picnic: { economy: { gatherSpeed: 1.1 } },
      snacks: { economy: { production: 1.1 } },
      drill: { troops: { trainTime: 0.9 } },
      milk: { milk: { perHour: 150 } },
      treasure: { monsters: { lootBase: 1500 * 1.1 } },
      heroes: { heroes: { huntXp: 10, gatherXp: 80 } },
      study: { research: { cost: 0.8 } },
      sparkle: { giants: { killSparkles: [1500, 3000, 4500], pileSparkles: [750, 1500, 3000] } },
      lucky: { drops: { itemChanceBase: 0.06 * 1.5, itemChancePerLevel: 0.02 * 1.5 } },
      cuddle: { hospital: { healShare: 0.75 } },
    };
    expect(DEFAULT_BALANCE.crib.decrees.map(({ id }) => id)).toEqual(Object.keys(scaled));
    for (const [id, changes] of Object.entries(scaled)) {
      setRealmDecree(id);
      // Setting the same decree again must not scale a second time.
      setRealmDecree(id);
      const expected = Object.fromEntries(
        Object.entries(DEFAULT_BALANCE).map(([name, section]) => [
          name,
          { ...section, ...(changes as Record<string, object>)[name] },
        ]),
      );
      expect(balance()).toEqual(expected);
      expect(realmDecree()?.id).toBe(id);
    }
    setRealmDecree();
    expect(balance()).toEqual(DEFAULT_BALANCE);
  });

  test("scales the server's table too, and healing never beyond the whole", () => {
    setRealmDecree("cuddle");
    setBalance({ hospital: { healShare: 0.8 } });
    expect(balance().hospital.healShare).toBe(1);
  });

  test("a factor of 0 counts, and sparkles stay whole", () => {
    const mine = {
      id: "mine",
      name: "",
      emoji: "",
      blurb: "",
      researchCost: 0,
      giantSparkles: 0.3,
    };
    // The id may come before the table that defines it: no decree is active until setBalance
    // brings its row.
    setRealmDecree("mine");
    expect(realmDecree()).toBeNull();
    setBalance({ crib: { decrees: [mine] }, giants: { killSparkles: [5, 11] } });
    expect(balance().research.cost).toBe(0);
    // 5 * 0.3 = 1.5 rounds to 2, and 11 * 0.3 = 3.3 to 3.
    expect(balance().giants.killSparkles).toEqual([2, 3]);
    expect(realmDecree()).toBe(mine);
  });
});
