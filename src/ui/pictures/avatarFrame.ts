/*
 * Decides how a player's face is framed: its picture, its colours and the ornaments that fit its
 * size. A key is first resolved to a face that can be shown, and picture and rarity are then read
 * from that resolved key, so a fallback face also gets its own frame rather than that of the
 * requested one. The ruler's face takes a separate branch with its own look and limits.
 */
import type { ImageSourcePropType } from "react-native";
import { API_URL } from "@/client/server/api";
import { AVATARS, DEFAULT_AVATAR, ownRow, RULER_AVATAR } from "@/rules";
import { colors } from "../theme";
import { AVATAR_SPRITES } from "./sprites";

type Gradient = readonly [string, string, ...string[]];
type Look = { label: string; color: string; ring: Gradient; sky: Gradient; gem?: string };

export type AvatarRarity = "common" | "rare" | "epic" | "legendary" | "mythic";

/** The frames of players' faces. Heroes have six rarities and colours of their own. */
export const RARITY: Record<AvatarRarity, Look> = {
  common: {
    label: "Common",
    color: "#8e9bb0",
    ring: ["#ffffff", "#d3dbe6", "#8e9bb0"],
    sky: ["#b9e6fb", colors.sky],
  },
  rare: {
    label: "Rare",
    color: "#2f8fe0",
    ring: ["#c8f3ff", "#4fb4f2", "#1d5aa3"],
    sky: ["#c9f0ff", "#5cc0ee"],
    gem: "#3fa7ea",
  },
  epic: {
    label: "Epic",
    color: "#9b5ef0",
    ring: ["#f4dcff", "#b07cff", "#5a2aa8"],
    sky: ["#ecd8ff", "#a785e8"],
    gem: "#b07cff",
  },
  legendary: {
    label: "Legendary",
    color: "#e8890f",
    ring: ["#fff7c2", "#ffc83d", "#e8890f", "#ffd84a"],
    sky: ["#fff1c4", "#f6b84a"],
    gem: "#ff5a3c",
  },
  mythic: {
    label: "Mythic",
    color: "#c43bff",
    ring: ["#fff3b0", "#ff9a1f", "#c43bff", "#3a0d6b", "#ff9a1f", "#fff3b0"],
    sky: ["#2a0d4a", "#ff7a1a"],
    gem: "#7dff6a",
  },
};

/**
 * Label and colour are taken over from mythic, so a change there also reaches the ruler.
 */
const ROYAL: Look = {
  ...RARITY.mythic,
  ring: ["#fff3b0", "#ffd24a", "#c8424f", "#7a1430", "#ffd24a", "#fff3b0"],
  sky: ["#ffd9a8", "#c8424f"],
  gem: "#ff4d6d",
};

/** From these sizes on, a frame has room for its ornaments. */
const ORNATE = 52;
const ROYAL_ORNATE = 30;

/**
 * Missing, empty and unknown keys give "common", and so does a rarity that has no frame here, such
 * as one that only heroes have.
 */
export function avatarRarity(key?: string | null): AvatarRarity {
  const rarity = key && ownRow(AVATARS, key)?.rarity;
  return rarity && Object.hasOwn(RARITY, rarity) ? (rarity as AvatarRarity) : "common";
}

/** Faces without a picture, or that a season took away again, show the default one. */
function shownAvatar(avatar?: string | null): string {
  if (!avatar) return DEFAULT_AVATAR;
  // A face counts as drawn if it has a bundled sprite or its row names an image. A sprite alone is
  // not enough: the key must also be in AVATARS, or the default is shown.
  const drawn = Object.hasOwn(AVATAR_SPRITES, avatar) || ownRow(AVATARS, avatar)?.image;
  return drawn && Object.hasOwn(AVATARS, avatar) ? avatar : DEFAULT_AVATAR;
}

export type AvatarFrame = {
  source: ImageSourcePropType;
  look: Look;
  gem?: string;
  glow?: "legendary" | "mythic";
  halo: boolean;
  /** Side, left edge and top edge as shares of the avatar's size. */
  crown?: [side: number, left: number, top: number];
};

/** What stands around a player's face at a size. */
export function avatarFrame(avatar: string | null | undefined, size: number): AvatarFrame {
  const key = shownAvatar(avatar);
  const image = ownRow(AVATARS, key)?.image;
  // An image named in the row wins over a bundled sprite of the same key.
  const source = image ? { uri: `${API_URL}/season-art/${image}` } : AVATAR_SPRITES[key];
  const ornate = size >= ORNATE;
  // Must come before the look by rarity. Halo and crown start at 30 here, the gem at 52 as for
  // others: at size 40 the ruler wears the first two only.
  if (key === RULER_AVATAR) {
    const royal = size >= ROYAL_ORNATE;
    return {
      source,
      look: ROYAL,
      gem: ornate ? ROYAL.gem : undefined,
      halo: royal,
      crown: royal ? [0.5, 0.25, -0.3] : undefined,
    };
  }
  const rarity = avatarRarity(key);
  const look = RARITY[rarity];
  // Also narrows the rarity to the two values that the glow accepts. The crown is centred: at size
  // 100 it is 38 wide and starts at 31, which leaves 31 on the right, and its top lies 20 above
  // the face.
  const grand = ornate && (rarity === "legendary" || rarity === "mythic");
  return {
    source,
    look,
    gem: ornate ? look.gem : undefined,
    glow: grand ? rarity : undefined,
    halo: false,
    crown: grand ? [0.38, 0.31, -0.2] : undefined,
  };
}
