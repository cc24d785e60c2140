/*
 * Joins the game's state, the drawn world and the windows over it for a signed-in player. Crib
 * news and the clock go through useWorld into the scene that WorldMap draws; the map answers with
 * its viewport, which loads that area, and with taps, which select a tile. The selected tile and
 * the window opened from the HUD are separate states, so closing one leaves the other, and only
 * closeAll clears both.
 */
import { useFocusEffect } from "expo-router";
import { useCallback, useMemo, useState } from "react";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import { useSettings } from "@/client/phone/deviceSettings";
import type { Tile } from "@/client/records/world";
import { PinsSheet } from "@/marches/places/PinsSheet";
import { useCribState } from "@/quests/crib/useCrib";
import { useAnimate } from "@/ui/motion/motion";
import { useInFront } from "@/ui/ways/inFront";
import { Mishap } from "@/ui/windows/Mishap";
import { RealmMap } from "./chart/RealmMap";
import { cribObject, cribTarget, isCribOpen, isCribTile, revealKey, type CribNews } from "./crib";
import { useCoachOnMap, useFirstFocus, useHome, useMovedHome } from "./mapFocus";
import { MapHud, type MapWindow } from "./MapHud";
import { useLoadedWorld, useRallies } from "./mapLoading";
import { GoToSheet } from "./pills/GoToSheet";
import { setMapCenter } from "./pills/mapCenter";
import { RulerReveal } from "./ruler/RulerReveal";
import { SearchSheet } from "./search/SearchSheet";
import { TileSheet } from "./TileSheet";
import { tellDrawn, useMapReady } from "./useMapReady";
import { useWorld } from "./useWorld";
import { WorldMap } from "./world/WorldMap";

/**
 * Dividing the time by this gives a turn number that changes every two minutes: 600,000 to 719,999
 * is turn 5, and 720,000 begins turn 6.
 */
const CRIB_EVERY_MS = 120_000;

/** The Map tab: the world, the HUD over it, and what a tap there opens. */
export function MapScreen() {
  const signedIn = useGame((game) => !!game.me);
  // Signing out unmounts Realm, so the selected tile and the open window are gone at the next
  // sign-in.
  return signedIn && <Realm />;
}

function Realm() {
  const focused = useInFront();
  const inFront = useAnimate();
  const home = useHome();
  const theme = useGame(({ me }) => me?.mapTheme ?? "normal");
  const focus = useGame((game) => game.focus);
  const { focusTile, loadArea } = useGame.getState();

  const now = useNow(60_000);
  const turn = Math.floor(now / CRIB_EVERY_MS);
  const { reply: crib } = useCribState(focused, turn);
  // Keeps the same object until the reply or the minute clock changes, so other renders hand
  // useWorld nothing new.
  const cribNow = useMemo(() => cribObject(crib, now), [crib, now]);
  const scene = useWorld(inFront, cribNow, now);

  useLoadedWorld(focused);
  useFirstFocus(home);
  useMovedHome(home);
  useRallies(inFront);
  const coach = useCoachOnMap(focused, home);
  useMapReady();

  const [selected, setSelected] = useState<Tile | null>(null);
  const [open, setOpen] = useState<MapWindow | null>(null);
  // Has to stay the same function: the focus effect below returns it as its cleanup, and a new one
  // on each render would run that cleanup and shut every window just opened.
  const closeAll = useCallback(() => {
    setSelected(null);
    setOpen(null);
  }, []);
  // windows of their own, which would stand over the City
  useFocusEffect(useCallback(() => closeAll, [closeAll]));
  const seen = useSettings((settings) => settings.rulerSeen);
  const ruler = crib?.ruler;
  // True only in front, for a ruler whose end still lies ahead and whose key is not the stored
  // one. Once onDone stores that key, this turns false and the reveal goes away.
  const news = focused && !!ruler && ruler.endsAt > now && !["", seen].includes(revealKey(ruler));
  const close = () => setOpen(null);
  const go = ({ x, y }: Tile) => {
    close();
    focusTile(x, y);
  };
  return (
    <>
      <WorldMap
        scene={scene}
        inFront={inFront}
        theme={theme}
        focus={focus}
        selected={selected}
        home={home}
        coach={coach}
        onTapTile={setSelected}
        onViewport={({ x0, y0, x1, y1 }) => void loadArea(x0, y0, x1, y1)}
        onCenter={setMapCenter}
        onDrawn={tellDrawn}
      >
        <MapHud onOpen={setOpen} />
      </WorldMap>
      {news && (
        <RulerReveal
          ruler={ruler}
          onDone={() => useSettings.getState().set("rulerSeen", revealKey(ruler))}
        />
      )}
      <Mishap leave={closeAll}>
        {selected && (
          <Selected tile={selected} crib={crib} now={now} onClose={() => setSelected(null)} />
        )}
        <PinsSheet visible={open === "pins"} onClose={close} />
        {open === "goto" && <GoToSheet onClose={close} onGo={go} />}
        {open === "chart" && (
          <RealmMap home={home} onTravel={(x, y) => go({ x, y })} onClose={close} />
        )}
        {open === "search" && (
          <SearchSheet
            onClose={close}
            onGo={(tile) => {
              go(tile);
              // Opens the card of the found tile once the map travels there; go closes only the
              // search window and leaves the selection alone.
              setSelected(tile);
            }}
          />
        )}
      </Mishap>
    </>
  );
}

type SelectedProps = {
  tile: Tile;
  crib: CribNews;
  /** By which the map shows the crib. */
  now: number;
  onClose: () => void;
};

/** The card of the tapped tile, which follows what stands there. */
function Selected({ tile, crib, now, onClose }: SelectedProps) {
  // If several objects share the tile, the last one in the record wins; if none does, this is
  // undefined and TileSheet falls back to the land card. The hook stands before the crib's branch
  // because it must run on every render.
  const object = useGame(({ objects }) =>
    Object.values(objects).findLast(({ x, y }) => x === tile.x && y === tile.y),
  );
  // On a crib tile the object from the store is passed over: target, hold and openness come from
  // the crib's news, judged by the same clock as the map's picture.
  if (!isCribTile(tile)) return <TileSheet tile={tile} obj={object} onClose={onClose} />;
  const hold = crib?.hold ?? null;
  return (
    <TileSheet
      tile={tile}
      obj={cribTarget(crib, now)}
      crib={{ hold, open: isCribOpen(hold, now) }}
      onClose={onClose}
    />
  );
}
