import type { ReportBody } from "@/client/records/reports";
import { emptyResources, emptyTroops } from "@/rules";
import { type Game, type Player, newId, now } from "../game";

/** One report of every kind, already read, for players who have not been anywhere yet. */
export function sampleReports(game: Game, player: Player, neighbour: Player) {
  const at = { x: neighbour.castleX, y: neighbour.castleY };
  const me = { name: player.username, avatar: player.avatar, level: 1 };
  const them = { name: neighbour.username, avatar: neighbour.avatar, level: 0 };
  const crawlers = (recruit: number) => ({ ...emptyTroops(), recruit });
  const loot = { ...emptyResources(), food: 1200, ore: 700 };
  const mine = { name: player.username, troops: crawlers(120), losses: emptyTroops() };
  const theirs = { name: neighbour.username, troops: crawlers(80), losses: crawlers(8) };
  const hero = { template: "wayfarer", name: "Little Revura", emoji: "🤴", bonus: 0.1, level: 1 };

  const samples: [title: string, body: ReportBody][] = [
    ["Welcome to the Rizidevizur", { type: "info", text: "Your Playhouse stands. Sleep tight!" }],
    ["Back with full pockets", { type: "gather", load: { food: 900 }, taskPoints: 900, ...at }],
    [
      "Treasure found",
      {
        type: "gather",
        pile: "keys",
        load: {},
        items: { eventKey: 10 },
        ...at,
      },
    ],
    [
      "Peekaboo",
      {
        type: "scout",
        role: "scout",
        success: true,
        scout: me,
        target: them,
        intel: {
          resources: { ...neighbour.resources },
          lootable: loot,
          troops: { ...neighbour.troops },
          keep: neighbour.buildings.keep,
          wall: neighbour.buildings.wall,
          power: 12_000,
          heroes: [{ emoji: hero.emoji, name: hero.name, level: 1, away: false, wall: true }],
        },
        ...at,
      },
    ],
    [
      "Somebody peeked",
      { type: "scout", role: "target", success: false, scout: them, target: me, ...at },
    ],
    [
      "Pillow fight won",
      {
        type: "battle",
        role: "attacker",
        victory: true,
        loot,
        attacker: mine,
        defender: theirs,
        ...at,
      },
    ],
    [
      "Pillow fight lost",
      {
        type: "battle",
        role: "defender",
        victory: false,
        loot,
        attacker: theirs,
        defender: mine,
        ...at,
      },
    ],
    [
      "Tickled Grumpy Goblins",
      {
        type: "battle",
        victory: true,
        loot,
        attacker: { ...mine, heroes: [hero] },
        defender: { name: "Grumpy Goblins" },
        monster: { kind: "goblins", level: 1, damage: 12.5, health: 87.5, slain: false },
        feast: 1,
        heroXp: 18,
        brew: 25,
        ...at,
      },
    ],
  ];
  const createdAt = now(game);
  player.backstage.reports = samples.map(([title, body], index) => ({
    id: newId(game),
    title,
    createdAt: createdAt - index * 60_000,
    read: true,
    body,
  }));
}
