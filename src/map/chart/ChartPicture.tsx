/*
 * Paints the still background of the chart: an SVG with the frame, the lands and the rings, and on
 * top of it sprites for the scenery. The SVG group works in world tiles and is turned by 45
 * degrees, whereas the sprites stand upright and are placed through toChart. Being memoised, it is
 * drawn anew only for another plan or other biomes, not while the chart is moved or zoomed.
 */
import { memo } from "react";
import { PixelRatio, StyleSheet, View } from "react-native";
import Svg, { Circle, G, Path, Rect } from "react-native-svg";
import type { BiomeGrid } from "@/client/world/biomeGrid";
import { GROUND_RINGS, WORLD_SIZE } from "@/rules";
import { Picture } from "@/ui/pictures/Picture";
import { regionsOf, sceneryOf, toChart, type Plan } from "./plan";

const FRAME = "#5a3a1a";
export const RING = "#6b4220";

/** On Android a drawing is a bitmap: at this many pixels a side it takes 16 MB. */
const MOST_PIXELS = 2000;

/** The lands, the rings of the levels, and some scenery. */
export const ChartPicture = memo(function ChartPicture({
  plan,
  biomes,
}: {
  plan: Plan;
  biomes: BiomeGrid;
}) {
  const { side, unit } = plan;
  // Pixels drawn for a point of the chart: half the screen's density, or less on a large sheet, so
  // that side * density never passes MOST_PIXELS.
  const density = Math.min(PixelRatio.get() / 2, MOST_PIXELS / side);
  // drawn small, and stretched
  const stretched = PixelRatio.get() / density;
  // On a screen of density 3 with a side of 1000, density is 1.5 and stretched 2, so 500 points
  // are drawn, or 1500 pixels. The viewBox still spans the whole side, so the shapes needn't know
  // about this.
  const drawn = side / stretched;
  const centre = WORLD_SIZE / 2;
  const regions = regionsOf(biomes);
  // Turns points into tiles, since the group scales by unit: at 2 points a tile, a stroke of 5
  // becomes 2.5 tiles and shows as 5 points again.
  const px = (points: number) => points / unit;
  // A negative inset reaches beyond the world; the frame uses -10 to show as a rim around it.
  const square = (inset: number, corner: number) => ({
    x: px(inset),
    y: px(inset),
    width: WORLD_SIZE - 2 * px(inset),
    height: WORLD_SIZE - 2 * px(inset),
    rx: px(corner),
  });
  const land = (d: string, fill: string, stroke: string, width = 1.2) => (
    <Path d={d} fill={fill} fillRule="evenodd" stroke={stroke} strokeWidth={px(width)} />
  );
  return (
    <View style={s.picture}>
      <Svg
        width={drawn}
        height={drawn}
        viewBox={`0 0 ${side} ${side}`}
        style={{ transformOrigin: "top left", transform: [{ scale: stretched }] }}
      >
        <G
          transform={`translate(${side / 2} ${side / 2}) scale(${unit}) rotate(45) translate(${-centre} ${-centre})`}
        >
          <Rect {...square(-10, 14)} fill={FRAME} />
          <Rect {...square(0, 8)} fill="#e9c88b" />
          {land(regions.swamp, "#93ad98", "#5e7c6c")}
          {land(regions.grass, "#c2c070", "#8f8b44")}
          {land(regions.lava, "#dc7c4b", "#9c4426", 2)}
          {GROUND_RINGS.map((radius) => (
            <Circle
              key={radius}
              cx={centre}
              cy={centre}
              r={radius}
              fill="none"
              stroke={RING}
              strokeWidth={px(2.5)}
              strokeOpacity={0.8}
              strokeDasharray={[px(12), px(7)]}
            />
          ))}
          <Rect
            {...square(4, 6)}
            fill="none"
            stroke={FRAME}
            strokeWidth={px(5)}
            strokeOpacity={0.4}
          />
        </G>
      </Svg>
      {sceneryOf(biomes).map(({ x, y, sprite, height }, i) => {
        const foot = toChart(plan, { x, y });
        const width = height * sprite.aspect;
        // The foot is the middle of the picture's lower edge, so a tall sprite grows upwards from
        // its tile.
        const place = { left: foot.x - width / 2, top: foot.y - height, width, height };
        return <Picture key={i} source={sprite.source} style={[s.scenery, place]} />;
      })}
    </View>
  );
});

const s = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  scenery: { position: "absolute", opacity: 0.9 },
});
