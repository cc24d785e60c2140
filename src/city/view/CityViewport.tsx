import {
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from "react";
import {
  ScrollView,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from "react-native";
import Animated from "react-native-reanimated";
import { colors } from "@/ui/theme";
import { followContent } from "./followContent";
import { useSight } from "./sight";
import { useZoom } from "./useZoom";
import { offsetFor, type Point, type Size } from "./zoom";

export type CityCamera = {
  /** Brings a height of the City before the player's eyes. */
  show: (y: number, animated?: boolean) => void;
};

type Props = Size & {
  ref?: Ref<CityCamera>;
  background: string;
  /** The height that lies on the view's lower edge at the very first. */
  home: number;
  /** Called once, when the view stands. */
  onPlaced: () => void;
  /** While set, the view is enlarged about this point and takes no touches. */
  zoom: Point | null;
  /** Tells where on screen that point comes to stand. */
  onZoomed: (point: Point) => void;
  children: ReactNode;
};

type Scrolled = NativeSyntheticEvent<NativeScrollEvent>;

const top = () => useSight.getState().top;

/** The window on a picture that is taller than the screen, and never wider. */
export function CityViewport({
  ref,
  width,
  height,
  background,
  home,
  onPlaced,
  zoom,
  onZoomed,
  children,
}: Props) {
  const scroll = useRef<ScrollView>(null);
  const [view, setView] = useState<Size>({ width: 0, height: 0 });
  /** How far an animated `show` still has to go. */
  const gliding = useRef<number | null>(null);

  const standAt = (y: number) => {
    gliding.current = null;
    useSight.setState({ top: y, bottom: y + view.height });
  };
  const show = (y: number, animated = true) => {
    const next = offsetFor(y, view, { width, height });
    const way = Math.abs(next - top());
    standAt(next);
    if (animated) gliding.current = way;
    scroll.current?.scrollTo({ y: next, animated });
  };
  useImperativeHandle(ref, () => ({ show }));

  const onScroll = ({ nativeEvent }: Scrolled) => {
    const { y } = nativeEvent.contentOffset;
    const left = Math.abs(y - top());
    // on its way to where it is said to be already, unless a finger has taken over
    if (gliding.current !== null && left >= 1 && left <= gliding.current) gliding.current = left;
    else standAt(y);
  };
  const onRest = ({ nativeEvent }: Scrolled) => standAt(nativeEvent.contentOffset.y);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    // a resting tab has no size
    if (height) setView({ width, height });
  };

  const placed = useRef(false);
  const place = useEffectEvent(() => {
    if (!view.height || placed.current) return;
    placed.current = true;
    const seenBefore = useSight.getState().bottom > 0;
    const corner = seenBefore ? top() : home - view.height;
    show(corner + 0.55 * view.height, false);
    onPlaced();
  });
  useLayoutEffect(() => place(), [view.height]);

  // new land at the top pushes everything down: the view goes with it
  const drawn = useRef(height);
  const follow = useEffectEvent((next: number) => {
    const grown = Math.max(next, view.height) - Math.max(drawn.current, view.height);
    drawn.current = next;
    if (!grown || !view.height) return;
    standAt(top() + grown);
    followContent(scroll.current, top());
  });
  useLayoutEffect(() => follow(height), [height]);

  const reveal = (y: number) => {
    const down = y - top();
    const inSight = down > 0 && down < view.height;
    // near the upper edge there would be no room for what is told about it
    if (!inSight || down < 0.25 * view.height) show(y, inSight);
    return top();
  };
  const zoomed = useZoom({ target: zoom, view, content: { width, height }, reveal, onZoomed });
  return (
    <Animated.View style={[s.zoom, { pointerEvents: zoom ? "none" : "auto" }, zoomed]}>
      <ScrollView
        ref={scroll}
        testID="city"
        style={{ backgroundColor: background }}
        contentContainerStyle={s.content}
        showsVerticalScrollIndicator={false}
        // Android drops events within a longer time, the last one too
        scrollEventThrottle={16}
        onScroll={onScroll}
        onScrollEndDrag={onRest}
        onMomentumScrollEnd={onRest}
        onLayout={onLayout}
        maintainVisibleContentPosition={KEEPS_MARKER}
      >
        <View style={s.middle}>
          <View style={s.sky} />
          <View style={{ width, height }}>{children}</View>
        </View>
        <View collapsable={false} style={s.marker} />
      </ScrollView>
    </Animated.View>
  );
}

/** The scroller goes with its second child, a marker on the content's lower edge. */
const KEEPS_MARKER = { minIndexForVisible: 1 };

const s = StyleSheet.create({
  zoom: { flex: 1, transformOrigin: "top left" },
  content: { flexGrow: 1, justifyContent: "flex-end" },
  middle: { alignItems: "center" },
  // shows when the City is pulled down past its top
  sky: {
    position: "absolute",
    left: 0,
    right: 0,
    top: -2000,
    height: 2000,
    backgroundColor: colors.white,
    pointerEvents: "none",
  },
  marker: { position: "absolute", bottom: 0, width: 1, height: 1 },
});
