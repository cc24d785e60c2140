/*
 * Shows a bubble for the Great Bedtime with the clan's stars, waiting gifts and time left. A clock
 * that ticks every five seconds drives the countdown and, in far longer steps, new questions to
 * the server. The answer is cut down to the team and whether the crib is won, and a win or the end
 * of the bedtime hides the bubble.
 */
import { useIsFocused } from "expo-router";
import { useEffect, useState } from "react";
import { callServer } from "@/client/calls";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import type { CribState, CribTeam } from "@/client/social";
import { bedtimeAt } from "@/rules";
import { formatTimeLeft } from "@/ui/format";
import { Icon } from "@/ui/Glyph";
import { openScreen } from "@/ui/goTo";
import { colors } from "@/ui/theme";
import { HudBubble, StarTally } from "./HudBubble";

const STARS = 9;
const STEP_MS = 180_000;

const PINK = {
  ring: ["#ffc2d1", "#e2475e", "#8a1f3c", "#f06d86"],
  glow: "rgba(240,109,134,0.8)",
  window: "#3c2a45",
  rim: "#5e1027",
  edge: "#f06d86",
  clock: colors.red,
} as const;

/**
 * A null team means that no answer has come yet or that the server named none; the bubble then
 * shows 0 stars.
 */
type News = { team: CribTeam | null; won: boolean };

/** What the server last said of the crib, asked again every few minutes while the screen is in front. */
function useCribNews(now: number): News {
  const token = useGame((game) => game.token);
  const focused = useIsFocused();
  // Changes once in 180 seconds, so the effect below asks again then and not at every tick of
  // `now`.
  const step = Math.floor(now / STEP_MS);
  const [news, setNews] = useState<News>({ team: null, won: false });

  useEffect(() => {
    if (!token || !focused) return;
    let current = true;
    callServer<CribState>("GET", "/crib").then(
      (answered) => {
        // Drops an answer that arrives after the effect was cleaned up, so a late reply cannot
        // overwrite a newer one. A failed call leaves the last news standing.
        if (!answered || !current) return;
        const { team, hold } = answered.reply;
        setNews({ team: team ?? null, won: !!hold?.winner });
      },
      () => {},
    );
    return () => {
      current = false;
    };
  }, [token, focused, step]);
  return news;
}

/** The Great Bedtime while it runs and no clan has won the crib. */
export function CribBubble() {
  const now = useNow(5000);
  const { team, won } = useCribNews(now);
  const bedtime = bedtimeAt(now);
  if (!bedtime || won) return null;

  // Stars not yet claimed, while claiming is open: 5 stars with 2 claimed leave 3 gifts, and from
  // claimUntil on there are 0.
  const gifts = team && now < team.claimUntil ? team.stars - team.claimed.length : 0;
  return (
    <HudBubble
      paint={PINK}
      picture={<Icon name="crib" size={46} />}
      stars={<StarTally text={`${team?.stars ?? 0}/${STARS}`} />}
      gifts={gifts}
      clock={formatTimeLeft((bedtime.endsAt - now) / 1000, true)}
      label={`The Great Bedtime${team ? `: ${team.stars} of ${STARS} stars` : ""}`}
      testID="crib"
      onPress={() => openScreen("/tasks?event=crib")}
    />
  );
}
