import { useGame } from "@/client/game";
import type { GuidePlace } from "@/rules";
import { closeWindows } from "../windows/GameWindow";
import { goToTab, openScreen, turnTo } from "./goTo";
import { travel } from "./travel";

const SCREENS: Partial<Record<GuidePlace & string, string>> = {
  heroes: "/hero",
  shop: "/shop",
  quests: "/tasks",
  profile: "/profile",
  university: "/university",
  settings: "/settings",
  clan: "/clan",
  items: "/items",
  crib: "/crib",
  buddies: "/buddies",
  letters: "/letters",
};

/** What of a place to show: a hero and its section, a pocket of the bag, a shelf of the shop, a quest, a lesson. */
export type PlaceParams = Partial<
  Record<"template" | "section" | "pocket" | "tab" | "event" | "lesson", string>
>;

/** Leads the player to where something is done. Open windows close first. */
export function openPlace(place: GuidePlace, params: PlaceParams = {}) {
  const game = useGame.getState();
  if (typeof place === "object") {
    game.openBuilding(place.building);
    return travel("city");
  }
  const pathname = SCREENS[place];
  if (pathname) return turnTo({ pathname, params });
  if (place === "city" || place === "map") return travel(place);
  closeWindows();
  if (place === "chat") goToTab("/chat");
  if (place === "reports") game.setReportsOpen(true);
  if (place === "training") game.openTrain();
}

/** Another player's card. */
export const openLord = (id: number) => openScreen(`/lord/${id}`);

/** Another clan's card; the player's own clan is a place. */
export const openClan = (id: number) => openScreen({ pathname: "/clan", params: { id } });

/** The letters exchanged with another player. */
export const openLetters = (id: number) => openScreen(`/letters/${id}`);

/** Centres the map on a tile. */
export function showOnMap(x: number, y: number) {
  useGame.getState().focusTile(x, y);
  travel("map");
}
