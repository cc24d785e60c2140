/*
 * Shows one page at a time in a window, with its picture, its title and text that types itself.
 * The page number is the only state here; BACK and NEXT move it, and both the last button and
 * closing the window run the same ending. That ending goes back to the first page before it tells
 * the parent, who decides whether the book stays visible.
 */
import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { GuidePage } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { PopIn } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { shadows } from "@/ui/theme";
import { Fitted } from "@/ui/windows/Fitted";
import { GameWindow } from "@/ui/windows/GameWindow";
import { GUIDE_INK, GUIDE_PINK } from "../colors";
import { Rodivaru } from "../words/Rodivaru";
import { Typewriter } from "../words/Typewriter";
import { Art } from "./Art";

type Props = {
  visible: boolean;
  /**
   * Needs at least one page, as the current one is unpacked without a check. Titles must differ
   * within a book, because they are the keys of the dots.
   */
  pages: GuidePage[];
  /** The last page's button. */
  finish: string;
  busy?: boolean;
  onFinish: () => void;
};

/** A story that covers the screen, page by page. */
export function PictureBook({ visible, pages, finish, busy = false, onFinish }: Props) {
  const [opened, setOpened] = useState(0);
  // Keeps the index valid if the list gets shorter while the book is open: with 4 opened and 3
  // pages left, the page at index 2 is shown.
  const index = Math.min(opened, pages.length - 1);
  const { title, text, art } = pages[index];
  const atEnd = index === pages.length - 1;
  // Closing the window comes here from any page, so leaving early counts as finishing.
  const end = () => {
    // The window can still ask to close while the button is busy, and without this check onFinish
    // would run a second time.
    if (busy) return;
    // The state outlives a hidden window as long as the component stays mounted, so without this
    // the book would open at its last page next time.
    setOpened(0);
    onFinish();
  };
  // The keys make React build the page anew on each turn, so the pop-in and the typing start over
  // instead of carrying on from the page before.
  return (
    <GameWindow visible={visible} onClose={end}>
      <LinearGradient colors={["#2b2160", "#5b3aa6", "#ff8fc4"]} style={s.sky}>
        <Fitted style={s.middle}>
          <View style={s.card}>
            <PopIn key={index} style={s.page}>
              <View style={s.art}>
                <Art art={art} />
              </View>
              <T display center size={26} style={s.title}>
                {title.toUpperCase()}
              </T>
              <Typewriter key={text} text={text} size={17} style={s.text} />
            </PopIn>
            {pages.length > 1 && (
              <View style={s.dots}>
                {pages.map((page, i) => (
                  <View key={page.title} style={[s.dot, i === index && s.current]} />
                ))}
              </View>
            )}
            <View style={s.buttons}>
              {index > 0 && (
                <Button
                  variant="white"
                  title="BACK"
                  style={s.back}
                  onPress={() => setOpened(index - 1)}
                />
              )}
              <Button
                variant={atEnd ? "go" : "purple"}
                title={atEnd ? finish : "NEXT"}
                testID="book:next"
                busy={busy}
                style={s.next}
                onPress={atEnd ? end : () => setOpened(index + 1)}
              />
            </View>
            <View style={s.face}>
              <Rodivaru size={64} wiggle />
            </View>
          </View>
        </Fitted>
      </LinearGradient>
    </GameWindow>
  );
}

/**
 * Both buttons grow from their base widths at 1 to 2: with 386 to share besides the gap, BACK gets
 * about 141 and the other about 245. Without BACK the other fills the row.
 */
const s = StyleSheet.create({
  sky: { flex: 1, padding: 20 },
  // room for the face on the card's edge
  middle: { alignItems: "center", paddingVertical: 10 },
  card: {
    width: "100%",
    maxWidth: 440,
    padding: 18,
    gap: 14,
    borderRadius: 26,
    borderWidth: 4,
    borderColor: GUIDE_PINK,
    backgroundColor: "#fffaf5",
    ...shadows.float,
  },
  page: { gap: 10 },
  art: { height: 180, alignItems: "center", justifyContent: "flex-end" },
  title: { color: GUIDE_INK },
  text: { color: GUIDE_INK, textAlign: "center", lineHeight: 24 },
  dots: { flexDirection: "row", justifyContent: "center", gap: 6 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: "#e2d6f5" },
  current: { width: 26, backgroundColor: GUIDE_PINK },
  buttons: { flexDirection: "row", gap: 10 },
  back: { flexGrow: 1, flexShrink: 1, flexBasis: 88 },
  next: { flexGrow: 2, flexShrink: 1, flexBasis: 138 },
  face: { position: "absolute", top: -26, left: -14 },
});
