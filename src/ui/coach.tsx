import {
  createContext,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ComponentType,
  type ReactNode,
  type Ref,
  type RefObject,
} from "react";
import {
  ScrollView,
  StyleSheet,
  View,
  type HostInstance,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import { create } from "zustand";
import { measureInWindow, revealOffset } from "./measure";

/** Tappable things that the tutorial and the guide can point at, and the layers that can show them doing so. */
export type CoachSpotRecord = {
  id: string;
  host: string;
  /** The path of the tab that it lies in, "tabs" if it stands beside all of them, "stack" above them. */
  screen: string;
  ref: RefObject<View | null>;
  /** It is there, but something is missing to press it with success. The guide talks of it and does not point. */
  short?: boolean;
  /** It has just been pressed and its answer is awaited, or the player looks at something else. The guide keeps quiet. */
  busy?: boolean;
  /** Scrolls the list around the spot until the spot is visible. */
  reveal?: () => void;
};

type Coach = { spots: CoachSpotRecord[]; hosts: string[] };
type Reveal = (view: HostInstance | null) => void;
type HostLayer = ComponentType<{ host: string }>;

const ROOT = "root";

/** Newest spots and top-most hosts stand last. */
export const useCoach = create<Coach>(() => ({ spots: [], hosts: [ROOT] }));

const HostContext = createContext(ROOT);
const ScreenContext = createContext("stack");
const RevealContext = createContext<Reveal | undefined>(undefined);

/** Tells the spots in it to which screen they belong. */
export const CoachScreen = ScreenContext.Provider;

let coachLayer: HostLayer | null = null;
let topLayer: HostLayer | null = null;
let hostCount = 0;

/** The tutorial's overlay, drawn in every host. */
export function setCoachLayer(component: HostLayer) {
  coachLayer = component;
}

/** What stands above the tutorial's overlay in every host: the toast. */
export function setCoachTop(component: HostLayer) {
  topLayer = component;
}

type SpotProps = Pick<CoachSpotRecord, "id" | "short" | "busy"> & {
  when?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function CoachSpot({ id, when = true, short, busy, style, children }: SpotProps) {
  const ref = useRef<View>(null);
  const host = useContext(HostContext);
  const screen = useContext(ScreenContext);
  const reveal = useContext(RevealContext);

  useEffect(() => {
    if (!when) return;
    const spot: CoachSpotRecord = { id, host, screen, ref, short, busy };
    if (reveal) spot.reveal = () => reveal(ref.current);
    useCoach.setState(({ spots }) => ({ spots: [...spots, spot] }));
    return () =>
      useCoach.setState(({ spots }) => ({ spots: spots.filter((other) => other !== spot) }));
  }, [id, host, screen, when, short, busy, reveal]);

  return (
    <View ref={ref} collapsable={false} style={[style, children ? s.around : s.over]}>
      {children}
    </View>
  );
}

const hostNumber = (host: string) => (host === ROOT ? 0 : Number(host.slice("host".length)));

export function CoachHost({ children }: { children: ReactNode }) {
  const [host] = useState(() => `host${++hostCount}`);

  useEffect(() => {
    // a sheet that mounts with another one open inside it hears of its own mounting last
    const inOrder = (a: string, b: string) => hostNumber(a) - hostNumber(b);
    useCoach.setState(({ hosts }) => ({ hosts: [...hosts, host].sort(inOrder) }));
    return () =>
      useCoach.setState(({ hosts }) => ({ hosts: hosts.filter((other) => other !== host) }));
  }, [host]);

  const Coach = coachLayer;
  const Top = topLayer;
  return (
    <HostContext.Provider value={host}>
      {children}
      {Coach && <Coach host={host} />}
      {Top && <Top host={host} />}
    </HostContext.Provider>
  );
}

/** The toast for a window that is no host itself: the top-most host's, drawn once more over the window. */
export function CoachTop() {
  const host = useCoach(({ hosts }) => hosts[hosts.length - 1]);
  const Top = topLayer;
  return Top && <Top host={host} />;
}

/** Scrolls the list around a view until the view is visible, when it appears. */
export function useRevealed(when: boolean) {
  const ref = useRef<View>(null);
  const reveal = useContext(RevealContext);
  useEffect(() => {
    if (when) reveal?.(ref.current);
  }, [when, reveal]);
  return ref;
}

type ScrollProps = ScrollViewProps & { ref?: Ref<ScrollView> };

/** A scroll view that the tutorial can scroll to a spot inside it. */
export function CoachScrollView({ onScroll, ref, ...props }: ScrollProps) {
  const scroll = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => scroll.current as ScrollView);
  const offset = useRef(0);
  const [reveal] = useState(() => async (view: HostInstance | null) => {
    const spot = await measureInWindow(view);
    const list = await measureInWindow(scroll.current?.getNativeScrollRef());
    if (!spot || !list) return;
    const y = revealOffset(offset.current, list, spot);
    if (y !== null) scroll.current?.scrollTo({ y, animated: true });
  });

  return (
    <RevealContext.Provider value={reveal}>
      <ScrollView
        scrollEventThrottle={32}
        {...props}
        ref={scroll}
        onScroll={(event) => {
          offset.current = event.nativeEvent.contentOffset.y;
          onScroll?.(event);
        }}
      />
    </RevealContext.Provider>
  );
}

// in the browser "box-none" works only here
const s = StyleSheet.create({
  around: { pointerEvents: "box-none" },
  over: { pointerEvents: "none" },
});
