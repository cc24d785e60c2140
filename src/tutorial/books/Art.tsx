/*
 * Turns a page's art description into pictures, taking the first kind that is present: balloon,
 * icons, building, and otherwise a row of figures. For the row, the description becomes a list of
 * sprites, each sprite gets a width by its place and shape, and its height follows from that
 * width. The scale multiplies sizes at the end, so caps and proportions hold at any scale.
 */
import { StyleSheet, View } from "react-native";
import type { GuideArt } from "@/rules";
import { Bob } from "@/ui/motion/anim";
import { LonePicture } from "@/ui/pictures/LonePicture";
import { Picture } from "@/ui/pictures/Picture";
import {
  buildingSprite,
  HERO_SPRITES,
  MAGIC_SPRITES,
  monsterSprite,
  NODE_SPRITES,
  TROOP_SPRITES,
  type Sprite,
} from "@/ui/pictures/sprites";
import { Glyph, Icon } from "@/ui/text/Glyph";
import { ICONS, type IconName } from "@/ui/text/icons";

const ALONE = 160;

type Props = { art: GuideArt; scale?: number };

/** The picture of a page in the guide's books and tasks. */
export function Art({ art, scale = 1 }: Props) {
  if (art.balloon) {
    return (
      <Bob amount={8} duration={2000} squash={false}>
        <Standing
          sprite={MAGIC_SPRITES.wizard}
          width={scale * ALONE * MAGIC_SPRITES.wizard.aspect}
        />
      </Bob>
    );
  }
  if (art.icons) return <Icons icons={art.icons} scale={scale} />;
  if (art.building) {
    // Only a missing level becomes 1; a level of 0 is passed on as it is.
    const sprite = buildingSprite(art.building, art.level ?? 1);
    return <LonePicture sprite={sprite} size={scale * ALONE} />;
  }
  const { sprites, alive } = figures(art);
  return (
    <View style={s.row}>
      {sprites.map((sprite, i) => {
        // The cap is applied before the scale, so at scale 2 a lone figure may be up to 520 wide.
        const width = scale * figureWidth(sprite, i, sprites.length);
        const picture = <Standing sprite={sprite} width={width} />;
        if (!alive)
          return (
            <View key={i} style={s.figure}>
              {picture}
            </View>
          );
        // Later figures bob more slowly and start later, so the row does not move in step: the
        // third takes 1360 ms after a delay of 300 ms.
        return (
          <Bob key={i} amount={4} duration={1000 + 180 * i} delay={150 * i} style={s.figure}>
            {picture}
          </Bob>
        );
      })}
    </View>
  );
}

function figures({ troops, heroes, monsters, nodes }: GuideArt): {
  sprites: Sprite[];
  alive: boolean;
} {
  // Nodes win over troops, heroes and monsters, which are then left out, and they stand still. An
  // empty list counts as present too and gives an empty row.
  if (nodes) return { sprites: nodes.map((node) => NODE_SPRITES[node]), alive: false };
  const sprites = [
    ...(troops ?? []).map((kind) => TROOP_SPRITES[kind]),
    ...(heroes ?? []).map((hero) => HERO_SPRITES[hero]),
    ...(monsters ?? []).map(monsterSprite),
  ];
  return { sprites, alive: true };
}

/** Of several the second stands out. */
function figureWidth({ aspect }: Sprite, i: number, count: number): number {
  if (count === 1) return Math.min(260, ALONE * aspect);
  // The cap limits the width, and the height shrinks with it: a second figure of aspect 1 would be
  // 140 wide, but gets 130 by 130, beside neighbours of 110 by 110.
  return Math.min(130, (i === 1 ? 140 : 110) * aspect);
}

function Standing({ sprite: { source, aspect }, width }: { sprite: Sprite; width: number }) {
  return <Picture source={source} style={{ width, height: width / aspect }} />;
}

function Icons({ icons, scale }: { icons: string[]; scale: number }) {
  // The list's length is the index: one icon gets 130, two get 100, and from three on the lookup
  // finds nothing and falls back to 74.
  const size = scale * ([0, 130, 100][icons.length] ?? 74);
  return (
    <View style={[s.row, s.icons]}>
      {icons.map((icon, i) => (
        <Bob key={icon} amount={5} squash={false} duration={1300 + 150 * i} delay={120 * i}>
          {icon in ICONS ? (
            <Icon name={icon as IconName} size={size} />
          ) : (
            <Glyph icon={icon} size={0.8 * size} />
          )}
        </Bob>
      ))}
    </View>
  );
}

const s = StyleSheet.create({
  row: {
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "flex-end",
    justifyContent: "center",
  },
  icons: { alignItems: "center", gap: 12 },
  figure: { marginHorizontal: -6 },
});
