import { Canvas, Fill, Group, Picture } from "@shopify/react-native-skia";
import { useEffect, useEffectEvent, useMemo } from "react";
import { StyleSheet } from "react-native";
import { useDerivedValue, useSharedValue, type SharedValue } from "react-native-reanimated";
import { serverNow } from "@/client/game";
import type { BiomeGrid } from "@/client/world/biomeGrid";
import { colors } from "@/ui/theme";
import type { TilePoint, Window } from "../world/geometry";
import type { Scene, SceneStore } from "../world/scene";
import { SEA } from "../world/sea";
import type { Camera } from "../world/useCamera";
import { backdrop, groundPainter, onTile } from "./ground/ground";
import { labelsOf, standingOf, type Standing } from "./layers";
import { drawRuns, type Run } from "./moving/runs";
import { drawTravellers } from "./moving/travellers";
import { travelsOf, type Travels } from "./moving/travels";
import { fillPaint, linePaint } from "./paint";
import { NOTHING, record } from "./record";
import type { Studio } from "./sheets/studio";
import { ringTags } from "./signs/ringTags";

type MapCanvasProps = {
  studio: Studio;
  scene: SceneStore;
  camera: Camera;
  /** The server's time, for living things. */
  beat: SharedValue<number>;
  biomes: BiomeGrid | null;
  theme: string;
  selected: TilePoint | null;
  /** Tells whether everything in view is drawn, the ground too. */
  onDrawn: (drawn: boolean) => void;
};

const NOBODY: Standing = { shadows: [], bodies: [], partings: [] };
const NO_TRIPS: Travels = {
  ground: [],
  shadows: [],
  walkers: [],
  fights: [],
  dots: [],
  flyers: [],
};

/**
 * The world in one canvas. React draws it once: the camera and the beat of living things change it on the
 * UI thread, and the scene hands over new pictures.
 */
export function MapCanvas(props: MapCanvasProps) {
  const { studio, scene, camera, beat, theme, selected } = props;
  const ground = useGround(props);
  const { standing, labels, travels } = usePictures(studio, scene);
  const living = useDerivedValue(() => {
    const now = beat.value;
    const { shadows, bodies, partings } = standing.value;
    const trips = travels.value;
    const signs = labels.value;
    return record((canvas) => {
      drawRuns(canvas, trips.ground, now);
      drawTravellers(canvas, trips.shadows, now);
      drawRuns(canvas, shadows, now);
      drawRuns(canvas, bodies, now);
      drawRuns(canvas, signs, now);
      drawRuns(canvas, partings, now);
      drawTravellers(canvas, trips.walkers, now);
      drawRuns(canvas, trips.fights, now);
      drawRuns(canvas, trips.dots, now);
      drawTravellers(canvas, trips.flyers, now);
    });
  });
  const moved = useDerivedValue(() => [
    { translateX: camera.x.value },
    { translateY: camera.y.value },
    { scale: camera.scale.value },
  ]);
  const land = useMemo(() => backdrop(theme), [theme]);
  const rings = useMemo(() => ringTags(studio.looks), [studio]);
  const chosen = useMemo(() => (selected ? highlight(selected) : NOTHING), [selected]);

  return (
    // opaque: Android shows a canvas that may be clear half as often, and lets it flicker
    <Canvas opaque colorSpace="srgb" style={StyleSheet.absoluteFill} pointerEvents="none">
      <Fill color={SEA} />
      <Group transform={moved}>
        <Picture picture={land} />
        <Picture picture={ground} />
        <Picture picture={chosen} />
        <Picture picture={rings} />
        <Picture picture={living} />
      </Group>
    </Canvas>
  );
}

/** The tile that the player has tapped. */
const highlight = (tile: TilePoint) =>
  onTile(tile, (canvas, side) => {
    const square = { x: 0, y: 0, width: side, height: side };
    canvas.drawRect(square, fillPaint("rgba(255,230,120,0.35)"));
    const edge = { x: 2.5, y: 2.5, width: side - 5, height: side - 5 };
    canvas.drawRect(edge, linePaint(colors.gold, 5));
  });

/** Makes pictures of whatever changes in the scene: one kind in each frame, or a new window would stop the camera. */
function usePictures(studio: Studio, scene: SceneStore) {
  const standing = useSharedValue(NOBODY);
  const labels = useSharedValue<Run[]>([]);
  const travels = useSharedValue(NO_TRIPS);
  useEffect(() => {
    const drawStanding = ({ things, moves }: Scene) =>
      standing.set(standingOf(studio, things, moves));
    const drawLabels = ({ things, world }: Scene) => {
      const byId = new Map(world.marches.map((march) => [march.id, march]));
      labels.set(labelsOf(studio, things, byId));
    };
    const drawTravels = ({ trips, windows }: Scene) =>
      travels.set(travelsOf(studio, trips, windows, serverNow()));

    const waiting = new Set([drawStanding, drawLabels, drawTravels]);
    let frame = 0;
    const drawNext = () => {
      const draw = [...waiting].at(0);
      frame = draw ? requestAnimationFrame(drawNext) : 0;
      if (!draw) return;
      waiting.delete(draw);
      draw(scene.getState());
    };
    drawNext();
    const leave = scene.subscribe((now, last) => {
      const { things, moves, trips, windows, world } = now;
      if (things !== last.things || moves !== last.moves) waiting.add(drawStanding);
      if (things !== last.things || world.marches !== last.world.marches) waiting.add(drawLabels);
      if (trips !== last.trips || windows !== last.windows) waiting.add(drawTravels);
      if (windows !== last.windows) studio.looks.forget();
      frame ||= requestAnimationFrame(drawNext);
    });
    return () => {
      leave();
      cancelAnimationFrame(frame);
    };
  }, [studio, scene, standing, labels, travels]);
  return { standing, labels, travels };
}

/** Of each frame, so much may go into painting ground. */
const PAINT_MS = 4;

/** The painted ground of what is in view: a few squares in each frame until all are there. */
function useGround({ scene, biomes, theme, onDrawn }: MapCanvasProps) {
  const ground = useSharedValue(NOTHING);
  const tell = useEffectEvent(onDrawn);
  useEffect(() => {
    if (!biomes) return;
    const painter = groundPainter(biomes, theme);
    let frame = 0;
    const paint = (windows: Window[]) => {
      const missing = painter.paint(windows, PAINT_MS);
      ground.set(painter.picture(windows));
      if (missing) frame = requestAnimationFrame(() => paint(windows));
      else tell(true);
    };
    const look = ({ windows }: Scene, last?: Scene) => {
      if (windows === last?.windows || windows.length === 0) return;
      tell(false);
      cancelAnimationFrame(frame);
      // not in this frame, which has done enough
      frame = requestAnimationFrame(() => paint(windows));
    };
    look(scene.getState());
    const leave = scene.subscribe(look);
    return () => {
      leave();
      cancelAnimationFrame(frame);
      painter.forget();
    };
  }, [scene, biomes, theme, ground]);
  return ground;
}
