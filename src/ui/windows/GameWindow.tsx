import { createContext, useContext, useEffect, useState, type ReactNode } from "react";
import { Modal, StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { CoachHost, CoachTop } from "../coach";
import { HearsAll, useOpening } from "../fingers";
import { KeyboardRoom } from "./KeyboardRoom";
import { windowShown } from "./lateness";
import { Mishap } from "./Mishap";
import { DeafWall } from "./TouchWall";

type OpenWindow = { order: number; close: () => void };

const openWindows = new Set<OpenWindow>();
let opened = 0;

/** Asks every open window to close, the top one first. A route pushed before that opens behind them. */
export function closeWindows() {
  const fromTop = [...openWindows].sort((a, b) => b.order - a.order);
  for (const { close } of fromTop) close();
}

/** True while the intro, the loader or another tab covers the game: a window would show above them, and waits. */
export const GameCovered = createContext(false);

/** Whether the window around the caller is on screen yet. */
export const OnScreen = createContext(true);

type Props = {
  visible?: boolean;
  /** Called by the system's back action and by `closeWindows`; the owner hides the window. */
  onClose: () => void;
  /** The system's back action, where that leads to the window before. */
  onBack?: () => void;
  /** Off where the content brings its own entrance. */
  fade?: boolean;
  /** Brings its own entrance, a tap hurries it from the first moment on, and the guide keeps out of it. */
  celebration?: boolean;
  children?: ReactNode;
};

/** The one modal window of the game: everything that opens over a screen stands in it. */
export function GameWindow({
  visible: open = true,
  onClose,
  onBack = onClose,
  celebration = false,
  fade = !celebration,
  children,
}: Props) {
  const visible = !useContext(GameCovered) && open;
  const [shown, setShown] = useState(false);
  if (shown && !visible) setShown(false);
  const show = () => {
    setShown(true);
    windowShown();
  };
  const content = (
    <OnScreen value={shown}>
      <HearsAll value={celebration}>
        <KeyboardRoom>
          <Mishap leave={onClose}>{children}</Mishap>
        </KeyboardRoom>
      </HearsAll>
    </OnScreen>
  );
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={fade ? "fade" : "none"}
      visible={visible}
      onShow={show}
      onRequestClose={onBack}
    >
      {/* Android gives modal windows no gestures without a root of their own */}
      <GestureHandlerRootView style={s.fill}>
        <Opened shown={visible} onClose={onClose} />
        {celebration ? (
          <>
            {content}
            <CoachTop />
          </>
        ) : (
          <CoachHost>{content}</CoachHost>
        )}
        {!celebration && <DeafWall />}
      </GestureHandlerRootView>
    </Modal>
  );
}

/** Keeps an open window in the list. Its place is taken while drawing: effects run from the inside out. */
function Opened({ shown, onClose }: { shown: boolean; onClose: () => void }) {
  const [order] = useState(() => ++opened);
  useOpening(shown);
  useEffect(() => {
    if (!shown) return;
    const entry = { order, close: onClose };
    openWindows.add(entry);
    return () => void openWindows.delete(entry);
  }, [shown, order, onClose]);
  return null;
}

const s = StyleSheet.create({ fill: { flex: 1 } });
