/*
 * Draws the picture that a card model only names. The key present in the picture picks the
 * drawing: an avatar stands alone, while glyphs, monsters and tiles sit on a coloured disc of the
 * same size.
 */
import { Avatar } from "@/ui/pictures/Avatar";
import { Disc } from "@/ui/pictures/Disc";
import { Picture } from "@/ui/pictures/Picture";
import { monsterSprite, nodeSprite, type Sprite } from "@/ui/pictures/sprites";
import { Glyph } from "@/ui/text/Glyph";
import type { CardPicture } from "./cardModel";

const SIZE = 72;

/** A fighter's round portrait. */
export function Portrait({ picture }: { picture: CardPicture }) {
  if ("avatar" in picture) return <Avatar avatar={picture.avatar} size={SIZE} />;
  if ("glyph" in picture) {
    return (
      <Disc size={SIZE} color="#3c4c6a">
        <Glyph icon={picture.glyph} size={44} />
      </Disc>
    );
  }
  // Only monsters and tiles are left here, so one check settles both colour and sprite.
  const monster = "monster" in picture;
  return (
    <Disc size={SIZE} color={monster ? "#5b3a3a" : "#6aa84f"}>
      <SpritePicture
        sprite={monster ? monsterSprite(picture.monster) : nodeSprite(picture.tile)}
        height={58}
      />
    </Disc>
  );
}

/** A sprite in a box that is as wide as high. */
export function SpritePicture({ sprite, height }: { sprite: Sprite; height: number }) {
  // The width follows the sprite's shape up to 1.1 times the height: at height 58 a sprite of
  // aspect 2 gets 63.8, and "contain" shrinks it to fit.
  const width = height * Math.min(1.1, sprite.aspect);
  return <Picture source={sprite.source} resizeMode="contain" style={{ width, height }} />;
}
