import { create } from "zustand";
import { closeWindows } from "../windows/GameWindow";
import { goToTab, leaveScreens } from "./goTo";

/** The two full scenes. */
export type Scene = "city" | "map";

/** Their tabs, as the router names them. */
const TABS = { city: "index", map: "map" };

type Travel = {
  /** Where the running travel leads; null while none runs. */
  to: Scene | null;
  /** The arriving scene has drawn, or took too long. */
  ready: boolean;
  /** Device clock at the start. */
  shownAt: number;
  /** The scene that is drawn and in front. */
  here: Scene | null;
};

const RESTING: Travel = { to: null, ready: false, shownAt: 0, here: null };

export const useTravel = create<Travel>(() => RESTING);

export const goToScene = (scene: Scene) => goToTab(scene === "map" ? "/map" : "/");

/** Goes to the City or the Map: behind the scene curtain, unless that scene only has to be uncovered. */
export function travel(to: Scene) {
  closeWindows();
  if (useTravel.getState().to) return;
  if (useActiveTab.getState().name === TABS[to]) return goToScene(to);
  leaveScreens();
  useTravel.setState({ to, ready: false, shownAt: Date.now() });
}

/** A scene tells that it is drawn and shown. The one that a travel leaves still does so, too. */
export function sceneReady(here: Scene) {
  useTravel.setState(({ to }) => (to === here ? { ready: true, here } : { here }));
}

/** A scene tells that it is no longer in front. */
export function sceneGone(scene: Scene) {
  if (useTravel.getState().here === scene) useTravel.setState({ here: null });
}

/** After a sign-out nothing of a travel may hold up the next player's. */
export const resetTravel = () => useTravel.setState(RESTING);

const useActiveTab = create<{ name: string | null }>(() => ({ name: null }));

export function setActiveTab(name: string) {
  useActiveTab.setState({ name });
  const { to } = useTravel.getState();
  // a browser's own "back" ends a travel: nobody will report the scene that it led to
  if (to && name !== TABS[to]) useTravel.setState({ ready: true });
}

export const useSceneShown = (name: string) => useActiveTab((tab) => tab.name === name);

/** True for a tab behind another one. Before the first report no tab is. */
export const useTabHidden = (name: string) =>
  useActiveTab((tab) => tab.name !== null && tab.name !== name);
