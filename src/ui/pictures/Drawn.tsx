import { memo } from "react";
import Svg, { Defs, LinearGradient, Path, RadialGradient, Stop } from "react-native-svg";
import { useGradientId } from "./gradientId";

export type FadeStop = [at: number, color: string, opacity: number];

/** A colour that changes outwards from a point, or from `top` down to `bottom`. */
export type Fade = { stops: FadeStop[] } & (
  { x: number; y: number; r: number } | { top: number; bottom: number }
);

export type Shape = {
  /** Path data. */
  d: string;
  fill?: string | Fade;
  stroke?: string;
  strokeWidth?: number;
  /** Dash and gap lengths. */
  dash?: number[];
  opacity?: number;
};

/** A small drawing as plain data, back to front: views and the map's canvas both can draw it. */
export type Drawing = { width: number; height: number; shapes: Shape[] };

/** The path of an ellipse. */
export const oval = (x: number, y: number, rx: number, ry = rx) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

type Props = { drawing: Drawing; width: number; height?: number };

/** A drawing as a view, as large as its owner wants it. */
export const Drawn = memo(function Drawn({
  drawing,
  width,
  height = (width * drawing.height) / drawing.width,
}: Props) {
  return (
    <Svg
      width={width}
      height={height}
      viewBox={`0 0 ${drawing.width} ${drawing.height}`}
      preserveAspectRatio="none"
    >
      {drawing.shapes.map((shape, i) => (
        <DrawnShape key={i} {...shape} />
      ))}
    </Svg>
  );
});

function DrawnShape({ d, fill = "none", stroke, strokeWidth, dash, opacity }: Shape) {
  const id = useGradientId();
  const plain = typeof fill === "string";
  return (
    <>
      {!plain && (
        <Defs>
          <FadeFill id={id} fade={fill} />
        </Defs>
      )}
      <Path
        d={d}
        fill={plain ? fill : `url(#${id})`}
        stroke={stroke}
        strokeWidth={strokeWidth}
        strokeDasharray={dash}
        strokeLinecap="round"
        strokeLinejoin="round"
        opacity={opacity}
      />
    </>
  );
}

function FadeFill({ id, fade }: { id: string; fade: Fade }) {
  const stops = fade.stops.map(([at, color, opacity]) => (
    <Stop key={at} offset={at} stopColor={color} stopOpacity={opacity} />
  ));
  if ("r" in fade) {
    return (
      <RadialGradient id={id} gradientUnits="userSpaceOnUse" cx={fade.x} cy={fade.y} r={fade.r}>
        {stops}
      </RadialGradient>
    );
  }
  return (
    <LinearGradient
      id={id}
      gradientUnits="userSpaceOnUse"
      x1={0}
      x2={0}
      y1={fade.top}
      y2={fade.bottom}
    >
      {stops}
    </LinearGradient>
  );
}
