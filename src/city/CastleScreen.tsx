/*
 * Joins the scrolling picture of the City with its HUD, its windows and its guardian fights. One
 * value, open, says which window is up; the viewport zooms to what that window is about and
 * reports back the point on screen, which the windows then use to place themselves. Wins come from
 * the guardian sheet, go into the fights state, and play out in the scene before the prize popup
 * shows. The callbacks handed to the scene and the HUD keep their identity, since both are
 * memoized and would otherwise be drawn anew with each window.
 */
import { useCallback, useMemo, useRef, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { buildingAction } from "@/buildings/buildingAction";
import { useGame } from "@/client/game";
import type { GuardianWin } from "@/client/records/player";
import type { BuildingType } from "@/rules";
import { SceneReport } from "@/scene/SceneReport";
import { useInFront } from "@/ui/ways/inFront";
import { Mishap } from "@/ui/windows/Mishap";
import { CityHud } from "./CityHud";
import { CityScene } from "./CityScene";
import { CityWindows } from "./CityWindows";
import { GuardianSheet } from "./fight/GuardianSheet";
import { GuardianWinPopup } from "./fight/GuardianWinPopup";
import { useFights } from "./fight/useFights";
import { GuideWatch } from "./GuideWatch";
import { CITY_ISLANDS, cityLayout } from "./plan/cityLayout";
import { cityPlan } from "./plan/cityPlan";
import { buildingPoint, windowPoint } from "./plan/citySpot";
import { useCityWindow } from "./useCityWindow";
import { CityViewport, type CityCamera } from "./view/CityViewport";
import type { Point } from "./view/zoom";

const WIDEST = 520;
/** How much of the sea shows below the wall at first. */
const SHORE = 70;

/** The City tab: the player's home, its HUD, and what a tap there opens. */
export function CastleScreen() {
  const me = useGame((game) => game.me);
  const focused = useInFront();
  const [open, setOpen] = useCityWindow(focused);
  const { fights, addWin, closePrizes } = useFights(focused);
  // The guide watcher and the scene report mount only once the viewport says that it is placed, so
  // the guide doesn't move the camera before then.
  const [placed, setPlaced] = useState(false);
  /** Where on screen stands what the open window is about. */
  const [zoomedPoint, setZoomedPoint] = useState<Point | null>(null);
  const camera = useRef<CityCamera>(null);

  const window = useWindowDimensions();
  // On a window 800 wide the City is 520 wide, and all layout sizes follow from that.
  const W = Math.min(window.width, WIDEST);
  // Null until the player is loaded. The layout below then works with 0 rows, so that the hooks
  // run in the same order on every render.
  const plan = useMemo(() => me && cityPlan(me), [me]);
  const rows = plan?.rows ?? 0;
  const layout = useMemo(() => cityLayout(W, rows), [W, rows]);
  const shore = layout.wallBase + SHORE;

  // A ref and not state: tapBuilding reads the newest value at the moment of the tap, and a change
  // here draws nothing anew.
  const guided = useRef(false);
  const tapBuilding = useCallback(
    (type: BuildingType) => {
      // Read from the store at the tap, so that the callback needn't depend on the player and
      // change with every bit of news.
      const { me } = useGame.getState();
      // the guide leads through the sheets
      const choices = me && !guided.current && buildingAction(type, me);
      setOpen({ kind: choices ? "bubble" : "building", type });
    },
    [setOpen],
  );
  const visitBuilding = useCallback(
    (type: BuildingType) => {
      // The HUD can ask for a building that is scrolled out of sight, so the camera goes there
      // before the sheet opens.
      camera.current?.show(buildingPoint(layout, type).y);
      setOpen({ kind: "building", type });
    },
    [layout, setOpen],
  );
  if (!me || !plan) return null;

  const close = () => setOpen(null);
  const closeAll = () => {
    close();
    closePrizes();
  };
  // The player may have moved on while the tickle was under way. A win on plot 3 closes the sheet
  // of plot 3, but leaves a sheet for plot 5 or a building's window open.
  const won = (win: GuardianWin) => {
    addWin(win);
    setOpen((now) => (now?.kind === "guardian" && now.spot === win.spot ? null : now));
  };
  // Without a height the camera stays where it is, but whether the guide points is still noted for
  // the next tap.
  const followGuide = (points: boolean, y?: number) => {
    guided.current = points;
    if (y !== undefined) camera.current?.show(y);
  };
  return (
    <View style={s.screen}>
      <CityViewport
        ref={camera}
        width={W}
        height={layout.height}
        background={CITY_ISLANDS.sea}
        home={shore}
        onPlaced={() => setPlaced(true)}
        zoom={open && windowPoint(layout, open)}
        onZoomed={setZoomedPoint}
      >
        <CityScene
          layout={layout}
          plan={plan}
          fights={fights}
          onBuilding={tapBuilding}
          onOpen={setOpen}
        />
      </CityViewport>
      {placed && (
        <>
          <GuideWatch layout={layout} plan={plan} onPoint={followGuide} />
          <SceneReport scene="city" />
        </>
      )}
      <CityHud shore={shore} onBuilding={visitBuilding} />
      <Mishap leave={closeAll}>
        <GuardianSheet
          me={me}
          spot={open?.kind === "guardian" ? open.spot : null}
          onClose={close}
          onWon={won}
        />
        {open && open.kind !== "guardian" && (
          <CityWindows me={me} layout={layout} open={open} at={zoomedPoint} onOpen={setOpen} />
        )}
        {fights.over && focused && <GuardianWinPopup win={fights.over} onClose={closePrizes} />}
      </Mishap>
    </View>
  );
}

const s = StyleSheet.create({ screen: { flex: 1 } });
