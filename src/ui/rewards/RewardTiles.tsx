/*
 * Turns rewards and season token grants into medal tiles and lays them out in a tray.
 * `rewardTiles` and `tokenTiles` build plain lists with stable keys, which `RewardTiles` renders
 * with tokens first and the reward after them. The two season hooks work out the tokens for a star
 * or a rank at a moment inside the event. A caller may pass a map that the tray keeps filled with
 * the mounted reward views, so that it can find where a tile is.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { serverNow } from "@/client/game";
import { useTables } from "@/client/live";
import {
  eventRankTokens,
  eventStarTokens,
  seasonToken,
  shardHero,
  type EventRef,
  type Reward,
  type SeasonTokenGrant,
  type TimedEvent,
} from "@/rules";
import { BounceIn } from "../motion/anim";
import { Avatar } from "../pictures/Avatar";
import { ItemMedal, Medal } from "../popups/medals";
import { itemDef } from "../popups/tokens";
import { Glyph, Icon } from "../text/Glyph";
import { T } from "../text/Text";
import { colors, space } from "../theme";

/**
 * `key` serves as the React key and as the key in the `views` map, so it must be unique within a
 * reward.
 */
export type RewardTile = { key: string; medal: ReactNode; count: number };

/** A reward's medals in the order in which every screen shows them. */
export function rewardTiles(reward: Reward, size = 56): RewardTile[] {
  const { gems, items = {}, avatar, avatars = [] } = reward;
  const tiles: RewardTile[] = [];
  // Zero gems are skipped like missing ones.
  if (gems) {
    const medal = (
      <Medal face="gems" size={size}>
        <Icon name="gems" size={0.68 * size} />
      </Medal>
    );
    tiles.push({ key: "gems", medal, count: gems });
  }
  for (const [item, count = 0] of Object.entries(items)) {
    // Items that `itemDef` does not know get no tile.
    if (!itemDef(item)) continue;
    const label = shardHero(item) ? "Sticker" : undefined;
    tiles.push({ key: item, medal: <ItemMedal item={item} size={size} label={label} />, count });
  }
  // The single avatar comes before the list. Naming an avatar twice would produce two tiles with
  // the same key.
  for (const key of avatar ? [avatar, ...avatars] : avatars) {
    const medal = (
      <Medal face="hero" size={size} label="Avatar">
        <Avatar avatar={key} size={0.8 * size} />
      </Medal>
    );
    // The prefix keeps an avatar from sharing a key with an item or with the gems.
    tiles.push({ key: `avatar-${key}`, medal, count: 1 });
  }
  return tiles;
}

export type TokenTile = { key: string; emoji: string; count: number; colors: [string, string] };

/**
 * Keeps the order of the grants. The banner and accent colours become the face of the medal.
 */
export const tokenTiles = (grants: SeasonTokenGrant[]): TokenTile[] =>
  grants.map(({ season, tokens }) => ({
    key: `season:${season.id}`,
    emoji: seasonToken(season).emoji,
    count: tokens,
    colors: [season.theme.banner, season.theme.accent],
  }));

/**
 * Both bounds are needed because `momentOf` clamps the server time between the start and the last
 * millisecond before the end. For an event from 1000 to 2000, a time of 500 becomes 1000 and 2500
 * becomes 1999, so tokens are looked up for a season of the event even when it is viewed early or
 * late.
 */
type EventWindow = EventRef & Pick<TimedEvent, "startsAt" | "endsAt">;

/** Now, or the moment of the event that lies nearest: other seasons may run today. */
const momentOf = ({ startsAt, endsAt }: EventWindow) =>
  Math.max(startsAt, Math.min(serverNow(), endsAt - 1));

/** The season tokens that a star of an event adds. */
export function useSeasonTokens(event: EventWindow, star: number): TokenTile[] {
  useTables();
  return tokenTiles(eventStarTokens(event, star, momentOf(event)));
}

/** The season tokens that a ranking place of an event adds. */
export function useSeasonRankTokens(event: EventWindow, rank: number): TokenTile[] {
  useTables();
  return tokenTiles(eventRankTokens(event, rank, momentOf(event)));
}

type Props = {
  reward: Reward;
  /** Season tokens, shown first. */
  tokens?: TokenTile[];
  /** Receives each reward tile's view under the tile's key, for flights. */
  views?: Map<string, View>;
  /** Already taken. */
  collected?: boolean;
  /** For light cards. */
  light?: boolean;
  small?: boolean;
  /** Lets the tiles drop in one after the other, this many ms apart. */
  stagger?: number;
};

export function RewardTiles({
  reward,
  tokens = [],
  views,
  collected,
  light,
  small = false,
  stagger,
}: Props) {
  // The medal size; the tile around it is a little wider, 44 or 64, and the icons inside scale
  // with the medal.
  const size = small ? 38 : 56;
  const tile = [styles.tile, small && styles.tileSmall];
  return (
    <View
      // else the tray would shine through faded medals
      needsOffscreenAlphaCompositing={collected}
      style={[
        styles.tray,
        small && styles.traySmall,
        light && styles.light,
        collected && styles.collected,
      ]}
    >
      {tokens.map(({ key, emoji, count, colors }) => (
        <View key={key} style={tile}>
          <Medal face={colors} size={size} label="Event">
            <Glyph icon={emoji} size={0.55 * size} />
          </Medal>
          <Count count={count} small={small} light={light} />
        </View>
      ))}
      {rewardTiles(reward, size).map(({ key, medal, count }, index) => {
        // The view is kept as a native view of its own with `collapsable` off, so that it can be
        // measured. Its count is placed absolutely and does not change the tile's size.
        const content = (
          <View
            collapsable={false}
            style={tile}
            ref={(view) => {
              // The returned function is the ref's cleanup: it takes the entry out of the map when
              // the tile unmounts, so the map does not hold views that are gone.
              if (!view) return;
              views?.set(key, view);
              return () => void views?.delete(key);
            }}
          >
            {medal}
            <Count count={count} small={small} light={light} />
          </View>
        );
        // Tests for undefined, not for falsy, so a stagger of 0 still bounces the tiles in,
        // together. The tokens do not bounce but do count towards the delay: with two tokens and a
        // stagger of 80, the first reward tile waits 160 ms.
        if (stagger === undefined) return <View key={key}>{content}</View>;
        return (
          <BounceIn key={key} delay={(tokens.length + index) * stagger}>
            {content}
          </BounceIn>
        );
      })}
    </View>
  );
}

/**
 * Takes its flags from the tray's props, so both pick the same look.
 */
type CountProps = { count: number } & Pick<Props, "small" | "light">;

function Count({ count, small, light }: CountProps) {
  return (
    <View style={[styles.count, light && styles.countOnLight]}>
      <T display size={small ? 12 : 14} style={light ? styles.green : styles.countText}>
        {`×${count}`}
      </T>
    </View>
  );
}

/**
 * The small, light and collected styles are applied after `tray` and override just the values they
 * name. Tiles have fixed widths so that rows line up whatever the medals hold.
 */
const styles = StyleSheet.create({
  tray: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    gap: space.sm,
    padding: space.md,
    borderRadius: 12,
    backgroundColor: "#3a4558",
  },
  traySmall: { gap: space.xs, padding: space.sm },
  light: { backgroundColor: "#f3ecfb", borderRadius: 18 },
  collected: { opacity: 0.45 },
  tile: { width: 64, alignItems: "center" },
  tileSmall: { width: 44 },
  count: { position: "absolute", top: -5, right: -4, pointerEvents: "none" },
  countText: {
    color: "#5dff7a",
    textShadowColor: "#000",
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
  countOnLight: { paddingHorizontal: 5, borderRadius: 10, backgroundColor: colors.white },
  green: { color: colors.greenDark },
});
