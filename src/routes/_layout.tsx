/*
 * Starts boot, settings, fonts and first images, holds the native splash until the first screen
 * can be drawn, then builds the game with its covers. Progress lives in the `useStart` store:
 * intro and loader report there through `onDone`, and `RootLayout` redraws from it. The token in
 * `useGame` decides which group of routes the stack opens, and its loss also takes `loaded` back.
 */
import { Fredoka_500Medium } from "@expo-google-fonts/fredoka/500Medium";
import { Fredoka_700Bold } from "@expo-google-fonts/fredoka/700Bold";
import { LilitaOne_400Regular } from "@expo-google-fonts/lilita-one/400Regular";
import { useFonts } from "expo-font";
import { DarkTheme, Stack, ThemeProvider, usePathname } from "expo-router";
import * as SplashScreen from "expo-splash-screen";
import { memo, useEffect, type ComponentProps } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { ReducedMotionConfig, ReduceMotion, useReducedMotion } from "react-native-reanimated";
import { create } from "zustand";
import { useGame } from "@/client/game";
import { setUsageStats, trackScreen } from "@/client/phone/analytics";
import { withCrashReports } from "@/client/phone/crashReports";
import { useSettings } from "@/client/phone/deviceSettings";
import { startMusic } from "@/client/phone/sounds";
import { Overlays } from "@/shell/Overlays";
import { GameLoader } from "@/shell/start/GameLoader";
import { preloadFirstImages } from "@/shell/start/preload";
import { STUDIO_BG } from "@/shell/start/studio";
import { StudioIntro } from "@/shell/start/StudioIntro";
import { Toast } from "@/shell/Toast";
import { noteTouch } from "@/ui/fingers";
import { WindowScale } from "@/ui/scale";
import { colors } from "@/ui/theme";
import { Front } from "@/ui/ways/inFront";
import { GameCovered } from "@/ui/windows/GameWindow";
import { Mishap } from "@/ui/windows/Mishap";
import { DeafWall } from "@/ui/windows/TouchWall";

// Runs as the module loads, before the first render, so that the splash can't vanish by itself
// while `useStartUp` still waits.
SplashScreen.preventAutoHideAsync().catch(() => {});

/** A screen of the game that is opened by a link has the tabs beneath it. */
export const unstable_settings = { initialRouteName: "(tabs)" };

const theme = {
  ...DarkTheme,
  colors: {
    ...DarkTheme.colors,
    primary: colors.gold,
    background: colors.woodDark,
    card: colors.wood,
    text: colors.white,
    border: colors.outline,
  },
};

/** Opens over the current scene, which stays in sight. */
const OVER_SCENE = {
  presentation: "transparentModal",
  animation: "fade",
  contentStyle: { backgroundColor: "transparent" },
} as const;

/**
 * How far the start has come. It outlives the components: in a browser, the way back past a reload mounts
 * them anew.
 */
const useStart = create(() => ({ begun: false, images: false, introduced: false, loaded: false }));

/** Starts everything that the first screen needs, and tells when it is there. */
function useStartUp(): boolean {
  const booted = useGame((game) => game.booted);
  const images = useStart((start) => start.images);
  const [fonts, fontError] = useFonts({
    LilitaOne_400Regular,
    Fredoka_500Medium,
    Fredoka_700Bold,
  });

  useEffect(() => {
    // The flag sits in the store and not in a ref, so a second mount doesn't boot the game or load
    // the images again.
    if (useStart.getState().begun) return;
    useStart.setState({ begun: true });
    const settings = useSettings.getState();
    // `settings` is a snapshot from before the load, so the stored choice has to be read through a
    // fresh `getState()`.
    settings.load().then(() => setUsageStats(useSettings.getState().usageStats));
    useGame.getState().boot();
    // `finally` sets the flag after a failure too: a picture that can't be loaded must not hold up
    // the start.
    preloadFirstImages().finally(() => useStart.setState({ images: true }));
  }, []);

  // A font error counts as done, and the texts then do without these fonts. `booted` and `images`
  // must really turn true.
  return booted && (fonts || !!fontError) && images;
}

function RootLayout() {
  const ready = useStartUp();
  const signedIn = useGame((game) => !!game.token);
  const { introduced, loaded } = useStart();
  // After a sign-out the next sign-in passes through `GameLoader` again. `introduced` stays, so
  // the intro isn't repeated.
  useEffect(() => {
    if (!signedIn) useStart.setState({ loaded: false });
  }, [signedIn]);

  const music = useSettings((settings) => settings.music);
  useEffect(() => startMusic(music), [music]);

  // An effect runs after the commit, so the splash goes once the real tree has replaced the dark
  // view.
  useEffect(() => {
    if (ready) SplashScreen.hideAsync().catch(() => {});
  }, [ready]);

  if (!ready) return <View style={styles.dark} testID="starting" />;
  // The game counts as covered while the intro runs or a signed-in player's game still loads.
  // Signed out after the intro, both halves are false and the login screen is open. `Screens` is
  // mounted beneath the covers from the first draw on. The intro stands outside `GameCovered`, so
  // the value doesn't reach it.
  return (
    <GestureHandlerRootView style={styles.ground} onTouchStart={noteTouch}>
      <AllMotion />
      <ThemeProvider value={theme}>
        <WindowScale>
          <StatusBar barStyle="light-content" />
          <ScreenViews />
          <Mishap>
            <GameCovered value={!introduced || (signedIn && !loaded)}>
              <Screens signedIn={signedIn} />
              {signedIn && !loaded && (
                <GameLoader onDone={() => useStart.setState({ loaded: true })} />
              )}
              <Overlays playing={signedIn && loaded} />
              <DeafWall />
            </GameCovered>
            {!introduced && <StudioIntro onDone={() => useStart.setState({ introduced: true })} />}
          </Mishap>
          <Toast />
        </WindowScale>
      </ThemeProvider>
    </GestureHandlerRootView>
  );
}

/** With less motion timed scenes would jump to their end. Where the phone asks for none, there is nothing to say. */
const AllMotion = () => useReducedMotion() && <ReducedMotionConfig mode={ReduceMotion.Never} />;

/** A leaf of its own: a new path must not draw the whole game anew. */
function ScreenViews() {
  const path = usePathname();
  useEffect(() => trackScreen(path), [path]);
  return null;
}

/**
 * Gives a screen its own `Mishap` inside the root's one. `leave` is undefined where the stack has
 * nothing to go back to.
 */
const screenLayout: ComponentProps<typeof Stack>["screenLayout"] = ({ navigation, children }) => (
  <Front>
    <Mishap leave={navigation.canGoBack() ? () => navigation.goBack() : undefined}>
      {children}
    </Mishap>
  </Front>
);
const SCREEN = { headerShown: false, contentStyle: { backgroundColor: colors.woodDark } };

/** When a group closes, the stack shows the first open screen in this order. */
const Screens = memo(function Screens({ signedIn }: { signedIn: boolean }) {
  // `signedIn` is the sole prop, so the memo spares the stack a redraw when `introduced` or
  // `loaded` changes. Signing in closes the first group and lands on `(tabs)`; a screen placed
  // above it in that group would take over as the landing place.
  return (
    <Stack screenOptions={SCREEN} screenLayout={screenLayout}>
      <Stack.Protected guard={!signedIn}>
        <Stack.Screen name="login" />
      </Stack.Protected>
      <Stack.Protected guard={signedIn}>
        <Stack.Screen name="(tabs)" />
        <Stack.Screen name="university" options={OVER_SCENE} />
        <Stack.Screen name="items" options={OVER_SCENE} />
        <Stack.Screen name="clan" options={OVER_SCENE} />
        <Stack.Screen name="buddies" options={OVER_SCENE} />
        <Stack.Screen name="shop" />
        <Stack.Screen name="crib" />
        <Stack.Screen name="hero" options={{ animation: "fade_from_bottom" }} />
        <Stack.Screen name="profile" options={OVER_SCENE} />
        <Stack.Screen name="tasks" />
        <Stack.Screen name="letters/index" options={OVER_SCENE} />
        <Stack.Screen name="letters/[id]" options={OVER_SCENE} />
        <Stack.Screen name="lord/[id]" options={OVER_SCENE} />
        <Stack.Screen name="settings" options={OVER_SCENE} />
        <Stack.Screen name="+not-found" />
      </Stack.Protected>
    </Stack>
  );
});

export default withCrashReports(RootLayout);

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.woodDark },
  dark: { flex: 1, backgroundColor: STUDIO_BG },
});
