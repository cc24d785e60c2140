import type { ImageStyle, StyleProp } from "react-native";
import type { Hero } from "@/client/records/player";
import { HEROES, ownRow, type HeroTemplate } from "@/rules";
import { Glyph } from "../text/Glyph";
import { Picture } from "./Picture";
import { HERO_SPRITES, type Sprite } from "./sprites";

type Props = {
  /** One of the player's, one of a report, or just a template. */
  hero: Pick<Hero, "template"> & { emoji?: string };
  height: number;
  style?: StyleProp<ImageStyle>;
};

/** A hero from head to foot, or the emoji of one that this app has no picture of. */
export function HeroPicture({ hero: { template, emoji }, height, style }: Props) {
  const sprite = ownRow<Sprite>(HERO_SPRITES, template);
  if (!sprite) {
    const symbol = emoji ?? ownRow<HeroTemplate>(HEROES, template)?.emoji;
    return symbol && <Glyph icon={symbol} size={0.75 * height} />;
  }
  const { source, aspect } = sprite;
  return (
    <Picture
      source={source}
      resizeMode="contain"
      style={[{ height, width: height * aspect }, style]}
    />
  );
}
