import { Image, type ImageProps } from "react-native";

/**
 * Android scales a big picture down without smoothing, and holds all of it in memory. Made small while
 * it is read, with some pixels to spare, it has clean edges.
 */
const READ_SMALL = { resizeMethod: "resize", resizeMultiplier: 1.4 } as const;

/** Any picture of the game, at any size. */
export function Picture(props: ImageProps) {
  return <Image {...READ_SMALL} {...props} />;
}
