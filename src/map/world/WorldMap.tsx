import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from "react";
import { StyleSheet, View, type LayoutChangeEvent } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import { useSharedValue } from "react-native-reanimated";
import { useStore } from "zustand";
import { serverNow, useGame } from "@/client/game";
import { MarchFollowCard } from "@/marches/trips/MarchFollowCard";
import { isMoving, legOf } from "../trips/legs";
import { withoutClick } from "../withoutClick";
import { CoachOnMap } from "./CoachOnMap";
import { clamp, tilesOf, type Size, type TileBox, type TilePoint } from "./geometry";
import { HomePointer } from "./HomePointer";
import { lookAt, type SceneStore } from "./scene";
import { SEA } from "./sea";
import { take, taken } from "./taken";
import { tapped } from "./tapped";
import { useBeat } from "./useBeat";
import { useCamera, type CameraEvents } from "./useCamera";
import { useCanvas } from "./useCanvas";
import { useTestHandle } from "./useTestHandle";

type Props = {
  scene: SceneStore;
  /** Nothing moves behind another screen. */
  inFront: boolean;
  theme: string;
  /** A wish to see a tile. Each `at` is a new one. */
  focus: (TilePoint & { at: number }) | null;
  selected: TilePoint | null;
  home: TilePoint;
  /** What the guide points at. */
  coach: { tile: TilePoint; spot: string } | null;
  onTapTile: (tile: TilePoint) => void;
  /** Tells what part of the world must be loaded. */
  onViewport: (tiles: TileBox) => void;
  onCenter: (tile: TilePoint) => void;
  /** Whether all that is in view is drawn. */
  onDrawn: (drawn: boolean) => void;
  /** Stands over the map and does not move with it. */
  children?: ReactNode;
};

/** What the card of a followed trip, the trip below it and the buttons at the map's foot need. */
const FOLLOW_ROOM = 532;
/** Of that, the trip below it. */
const FIGURES = 72;
/** How far the babies walk beside their leader. */
const COMPANY = 50;
/** A followed trip walks so far down the view, or further down where its card needs the room. */
const FOLLOW_AT = 0.72;

/** The world under one finger. */
export function WorldMap(props: Props) {
  const { scene, inFront, theme, focus, selected, home, coach, children } = props;
  const { onTapTile, onViewport, onCenter, onDrawn } = props;
  const [followed, follow] = useFollowed();
  const events: CameraEvents = {
    onWindow(win) {
      // sent before a flight that has begun meanwhile, whose goal stays in the scene
      if (scene.getState().windows.length > 1) return;
      lookAt(scene, [win]);
      onViewport(tilesOf(win));
    },
    onCentre: onCenter,
    onTap(at) {
      const { trip, tile } = tapped(at, scene.getState(), serverNow());
      if (trip) follow(trip.id);
      if (tile) onTapTile(tile);
    },
    onRest({ left, top }, byTouch) {
      if (byTouch) follow(null);
      const [start, goal] = scene.getState().windows;
      // the start of a flight is out of sight now, unless the next flight has begun meanwhile
      if (start && goal?.left === left && goal.top === top) lookAt(scene, [goal]);
    },
  };
  const clockOffset = useClockOffset();
  const { camera, gesture, show, resize, walkWith } = useCamera(inFront, clockOffset, events);
  const held = useTestHandle(scene, camera);
  const beat = useBeat(inFront && !held, clockOffset);

  const [size, setSize] = useState<Size | null>(null);
  const cardFoot = useStore(taken, ({ trip }) => (followed && trip?.bottom) || 0);
  const feet = Math.max(FOLLOW_AT * (size?.height ?? 0), cardFoot + FIGURES);
  const middle = (size?.width ?? 0) / 2;
  useEffect(() => {
    walkWith(followed && legOf(followed), feet);
    const reach = followed ? COMPANY : 0;
    const walkers = { left: middle - reach, right: middle + reach, top: feet - FIGURES };
    taken.setState({ walkers: { ...walkers, bottom: feet } });
  }, [followed, feet, middle, walkWith]);
  const layOut = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    // a hidden tab has no width
    if (width > 0) setSize({ width, height });
  };
  const fly = (tile: TilePoint, animated = true) => {
    if (!size) return;
    follow(null);
    const next = show(tile, size, animated);
    // until the flight ends, the place that it leaves stands too
    const left = animated ? scene.getState().windows.slice(-1) : [];
    lookAt(scene, [...left, next]);
    onViewport(tilesOf(next));
  };

  const shown = useRef<number | null>(null);
  const seek = useEffectEvent((seen: Size) => {
    const opened = shown.current !== null;
    if (focus && focus.at !== shown.current) fly(focus, opened);
    shown.current = focus?.at ?? 0;
    resize(seen);
  });
  const wish = focus?.at;
  useEffect(() => {
    if (size) seek(size);
  }, [wish, size]);

  const cardTop = size ? clamp(size.height - FOLLOW_ROOM, 4, 78) : 0;
  const canvas = useCanvas();
  const biomes = useGame((game) => game.biomes);
  return (
    <View style={s.fill}>
      <GestureDetector gesture={gesture}>
        <View
          style={s.sea}
          collapsable={false}
          testID="map"
          onLayout={layOut}
          onTouchEnd={withoutClick}
        >
          {canvas && size && (
            <canvas.MapCanvas
              studio={canvas.studio}
              scene={scene}
              camera={camera}
              beat={beat}
              biomes={biomes}
              theme={theme}
              selected={selected}
              onDrawn={onDrawn}
            />
          )}
        </View>
      </GestureDetector>
      {coach && (
        <CoachOnMap
          scene={scene}
          camera={camera}
          {...coach}
          quiet={!!followed}
          onLost={() => fly(coach.tile)}
        />
      )}
      {children}
      {size && (
        <>
          <View style={[s.follow, { top: cardTop }]} onLayout={take("trip")}>
            {followed && (
              <MarchFollowCard
                march={followed}
                mine={followed.playerId === scene.getState().world.me.id}
                onClose={() => follow(null)}
                onLook={(x, y) => fly({ x, y })}
              />
            )}
          </View>
          <HomePointer home={home} camera={camera} size={size} onPress={() => fly(home)} />
        </>
      )}
    </View>
  );
}

/** The trip with which the camera walks, as long as it is on its way. */
function useFollowed() {
  const [id, follow] = useState<number | null>(null);
  const trip = useGame(({ marches }) => (id === null ? undefined : marches[id]));
  const walks = trip && trip.kind !== "teleport" && isMoving(trip);
  if (id !== null && !walks) follow(null);
  return [walks ? trip : null, follow] as const;
}

/** How far the server's clock is ahead, for what happens in each frame. */
function useClockOffset() {
  const offset = useGame((game) => game.clockOffset);
  const shared = useSharedValue(offset);
  useEffect(() => shared.set(offset), [shared, offset]);
  return shared;
}

const s = StyleSheet.create({
  fill: { flex: 1 },
  sea: { ...StyleSheet.absoluteFill, overflow: "hidden", backgroundColor: SEA },
  follow: { position: "absolute", left: 16, right: 16, pointerEvents: "box-none" },
});
