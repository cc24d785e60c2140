/*
 * Covers the screen while the game loads and calls `onDone` when it may go. One effect starts the
 * pictures, the world and a time limit, and their results land in local state. Together with the
 * player and the City's draw from the stores, `loadingStatus` turns them into a percentage, a line
 * and `done` at each draw.
 */
import { LinearGradient } from "expo-linear-gradient";
import { usePathname } from "expo-router";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { RockingIcon } from "@/ui/hud/RockingIcon";
import { ProgressBar } from "@/ui/meters";
import { T } from "@/ui/text/Text";
import { colors, layers } from "@/ui/theme";
import { useTravel } from "@/ui/ways/travel";
import { loadingStatus } from "./loadingStatus";
import { preloadImages } from "./preload";

const LONGEST_MS = 45_000;

/** Covers the tabs after a sign-in until pictures, world and City are there. */
export function GameLoader({ onDone }: { onDone: () => void }) {
  const [images, setImages] = useState(0);
  const [world, setWorld] = useState(false);
  const [late, setLate] = useState(false);
  const player = useGame((game) => !!game.me);
  const drawn = useTravel(({ here }) => here === "city");
  // a link may have opened another screen, and a covered City need not draw
  const city = usePathname() !== "/" || drawn;
  const { progress, line, done } = loadingStatus({ images, world, city, player, late });
  // Lets the effect below depend on `done` alone: a new `onDone` from the parent does not run it
  // again, yet the latest one is called.
  const finish = useEffectEvent(onDone);

  useEffect(() => {
    // The loads can't be called off, so after an unmount this flag keeps their late answers out of
    // the state.
    let here = true;
    const showImages = (share: number) => here && setImages(share);
    preloadImages(showImages).then(() => showImages(1));
    // `finally` lets a world that failed to load count as there, so it doesn't hold the player
    // until the limit.
    useGame
      .getState()
      .preloadWorld()
      .finally(() => here && setWorld(true));
    // Past the limit, missing pictures, world or City no longer matter, but a missing player still
    // does.
    const limit = setTimeout(() => setLate(true), LONGEST_MS);
    return () => {
      here = false;
      clearTimeout(limit);
    };
  }, []);

  useEffect(() => {
    if (done) finish();
  }, [done]);

  // The bar takes a share, not a percentage: half the pictures and the world make 40 + 15 = 55, so
  // 0.55.
  return (
    <View style={styles.screen} testID="game-loader">
      <LinearGradient colors={["#7a4a2c", "#4a2c1a"]} style={styles.ground}>
        <RockingIcon name="brew" size={130} />
        <T display light center size={26}>
          Snoozle Burrowlands
        </T>
        <T light center size={16}>
          {line}
        </T>
        <View style={styles.bar}>
          <ProgressBar progress={progress / 100} color={colors.gold} height={16} />
        </View>
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, ...layers.loader },
  ground: { flex: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 24 },
  bar: { width: 220 },
});
