/*
 * Paints the trip as a small landscape: heroes and babies at the left walk towards the target at
 * the right, with pills for size, carry and bonuses on top. It keeps no state and draws what the
 * errand and the draft say. Figures are laid out for a scene of full height and multiplied by one
 * factor, so a lower scene keeps its proportions. Siblings are painted in order, which is why the
 * target comes first and the pills last.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import type { WorldObject } from "@/client/records/world";
import { BIOME_INFO, monsterName, ownRow, toTenth, TROOP_TYPES } from "@/rules";
import { Bob } from "@/ui/motion/anim";
import { Picture } from "@/ui/pictures/Picture";
import {
  castleSprite,
  CRIB_SPRITE,
  HERO_SPRITES,
  monsterSprite,
  nodeSprite,
  TROOP_SPRITES,
  type Sprite,
} from "@/ui/pictures/sprites";
import { formatNumber, unbroken } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import type { Draft, Errand } from "./draft";

/** Places and sizes are given for this height; lower scenes shrink as a whole. */
const HEIGHT = 250;
/**
 * Six walkers stand for the babies whatever their number; the true count is in the Trip Size pill.
 */
const BABIES = [0, 1, 2, 3, 4, 5];
/** What the two pills at the left leave for the target's name. */
const PILLS_WIDTH = 220;

type Props = {
  errand: Errand;
  draft: Draft;
  /** The target's name; monsters have one of their own. */
  title: string;
};

/** What raises the babies of a trip, as fractions. */
function bonusesOf({ target, biome }: Errand, { bonus }: Draft): [label: string, bonus: number][] {
  // The values are fractions, so 0.05 reads +5%. Those that are 0 or less get no pill.
  const { heroes, lessons, land, heroGathering } = bonus;
  // The annotation makes it a pair; without it the array would be one of mixed strings and numbers
  // and would not fit the return type.
  const landBonus: [string, number] = [`${BIOME_INFO[biome].name} Bonus`, land];
  // The gathering bonus of the heroes is listed for nodes alone. The labels serve as React keys,
  // so within one list they must differ.
  if (target.kind !== "node") {
    return [["Hero Bonus", heroes], ["Research Bonus", lessons], landBonus];
  }
  return [
    ["Hero Gathering", heroGathering],
    ["Heroes on Trip", heroes],
    ["Gather Research", lessons],
    landBonus,
  ];
}

/** The trip as it sets out for its target. */
export function TripScene({ errand, draft, title }: Props) {
  const { babies, heroes, total, room, carry } = draft;
  const window = useWindowDimensions();
  // Reckoned from the window and not measured, so the first render can already place the figures.
  // A window 400 wide gives 384; from 520 on it stays at 504. It leans on the composer's widest
  // card and its padding of 8 at each side, and has to change with them.
  const width = Math.min(window.width, 520) - 16;
  // A fifth of the window's height, kept between 150 and 250. A window 900 high gives 180 and a
  // factor of 0.72; one of 600 would give 120 and is raised to 150, a factor of 0.6.
  const height = Math.round(Math.min(HEIGHT, Math.max(150, 0.2 * window.height)));
  const k = height / HEIGHT;

  // The most numerous kind comes first. The filter has already made a new array, so the sort does
  // not disturb the shared TROOP_TYPES. The walkers take the kinds in turn: two kinds alternate,
  // and with more than six the smallest are not seen. With no kinds there would be a remainder by
  // 0, hence the length check before drawing.
  const kinds = TROOP_TYPES.filter((kind) => babies[kind] > 0).sort(
    (a, b) => babies[b] - babies[a],
  );
  // A hero without a picture is dropped, not drawn as a gap. Size and place follow from the index
  // in this list; only then is the drawn list reversed, so the first hero, the largest, is painted
  // last and stands in front.
  const leaders = heroes.flatMap(({ template }) => ownRow<Sprite>(HERO_SPRITES, template) ?? []);
  return (
    <LinearGradient colors={GROUND} locations={[0, 0.45, 0.5, 1]} style={[s.scene, { height }]}>
      <Target target={errand.target} title={title} k={k} room={width - PILLS_WIDTH} />
      {kinds.length > 0 &&
        BABIES.map((i) => {
          // Three columns of two rows, the upper row shifted to the left. Walker 3 is in column 1
          // and row 1, so it stands 34 - 14 = 20 to the right of the start and 60 + 22 = 82 high,
          // both times the factor.
          const [column, row] = [Math.floor(i / 2), i % 2];
          return (
            <Walker
              key={i}
              sprite={TROOP_SPRITES[kinds[i % kinds.length]]}
              height={64 * k}
              left={0.3 * width + (34 * column - 14 * row) * k}
              bottom={(60 + 22 * row) * k}
              bob={{ amount: 3, duration: 520, delay: 90 * i }}
            />
          );
        })}
      {leaders
        .map((sprite, i) => (
          <Walker
            key={i}
            shadow
            sprite={sprite}
            height={(118 - 12 * i) * k}
            left={12 + 34 * i * k}
            bottom={(46 + 10 * i) * k}
            bob={{ amount: 4, duration: 1200, delay: 200 * i }}
          />
        ))
        .reverse()}
      <View style={s.facts}>
        <Fact label="Trip Size" value={`🚩 ${formatNumber(total)}/${formatNumber(room)}`} />
        <Fact label="Total Carry" value={`🎒 ${formatNumber(carry)}`} />
      </View>
      <View style={s.bonuses}>
        {bonusesOf(errand, draft)
          .filter(([, bonus]) => bonus > 0)
          .map(([label, bonus]) => (
            <View key={label} style={s.bonus}>
              <T bold light size={12} style={s.bonusText}>
                {`⬆ ${label}: +${toTenth(100 * bonus)}%`}
              </T>
            </View>
          ))}
      </View>
    </LinearGradient>
  );
}

type WalkerProps = {
  sprite: Sprite;
  height: number;
  left: number;
  bottom: number;
  /**
   * The delay grows with the index, so the figures do not bob in step.
   */
  bob: { amount: number; duration: number; delay: number };
  shadow?: boolean;
};

/** Somebody on the way to the right. */
function Walker({ sprite, height, left, bottom, bob, shadow }: WalkerProps) {
  // The aspect is width over height, so the caller gives just the height. The shadow lies outside
  // the bobbing part and stays on the ground while the picture moves; the picture alone is
  // mirrored.
  const width = height * sprite.aspect;
  return (
    <View style={[s.figure, { left, bottom }]}>
      {shadow && <Shadow width={0.8 * width} />}
      <Bob {...bob}>
        <Picture source={sprite.source} style={[s.mirrored, { width, height }]} />
      </Bob>
    </View>
  );
}

/**
 * A flat ellipse, a quarter as high as it is wide.
 */
const Shadow = ({ width }: { width: number }) => (
  <View style={[s.shadow, { width, height: 0.25 * width }]} />
);

/**
 * A kind that is not named here is taken for a node and looked up by its subtype, so a new kind of
 * object needs a line of its own.
 */
function spriteOf({ kind, subtype, level }: WorldObject): Sprite {
  if (kind === "monster") return monsterSprite(subtype);
  if (kind === "castle") return castleSprite(level);
  return kind === "crib" ? CRIB_SPRITE : nodeSprite(subtype);
}

type TargetProps = { target: WorldObject; title: string; k: number; room: number };

/**
 * The name tag under the picture has a fixed height of 54 times the factor. This keeps the
 * target's feet at the same level whether its name takes one line or two.
 */
function Target({ target, title, k, room }: TargetProps) {
  const { kind, subtype, level } = target;
  // Decides three things: monsters are drawn a little larger, they bob while other targets stand
  // still, and they are named by subtype and level in place of the title.
  const monster = kind === "monster";
  const { source, aspect } = spriteOf(target);
  const height = (monster ? 120 : 110) * k;
  const picture = <Picture source={source} style={{ height, width: height * aspect }} />;
  const name = monster ? `${monsterName(subtype)} Lv ${level}` : title;
  // The longest word sets the size, since lines can break between words. A letter is reckoned as
  // half as wide as the size, and 16 is the tag's padding. With a room of 100, a word of 14
  // letters gives 2 * 84 / 14 = 12, the largest size, and one of 21 letters gives 8. An empty
  // title counts as 0 letters and also ends at 12.
  const longest = Math.max(...name.split(" ").map(({ length }) => length));
  // a long name is written smaller: it would break inside
  const size = Math.min(12, (2 * (room - 16)) / longest);
  return (
    <View style={s.target}>
      <View style={s.standing}>
        <Shadow width={0.8 * height * aspect} />
        <Bob still={!monster} amount={5} duration={1400}>
          {picture}
        </Bob>
      </View>
      <View style={[s.tag, { height: 54 * k }]}>
        <View style={[s.name, { maxWidth: Math.min(150, room) }]}>
          <T display light center size={size} numberOfLines={2}>
            {name.replace(/Lv \d+$/, unbroken)}
          </T>
        </View>
      </View>
    </View>
  );
}

const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={s.fact}>
    <T light size={11}>
      {label}
    </T>
    <T display light size={13}>
      {value}
    </T>
  </View>
);

/**
 * The four colours belong to the four locations in the scene's gradient. The second and third lie
 * at 0.45 and 0.5, so sky turns to grass within a narrow band that looks like a horizon.
 */
const GROUND = ["#8fdcf6", "#d3f3ff", "#97d955", "#5ea32e"] as const;

const s = StyleSheet.create({
  scene: { overflow: "hidden" },
  figure: { position: "absolute", alignItems: "center" },
  mirrored: { transform: [{ scaleX: -1 }] },
  shadow: {
    position: "absolute",
    bottom: -3,
    borderRadius: "50%",
    backgroundColor: "rgba(20,40,10,0.25)",
  },
  target: { position: "absolute", right: 12, bottom: 0, alignItems: "center" },
  standing: { alignItems: "center" },
  tag: { justifyContent: "center" },
  name: {
    paddingHorizontal: 8,
    paddingVertical: 1,
    borderRadius: 10,
    backgroundColor: "rgba(21,26,38,0.7)",
  },
  facts: { position: "absolute", left: 8, bottom: 5, flexDirection: "row", gap: 6 },
  fact: {
    paddingHorizontal: 9,
    paddingVertical: 1,
    borderRadius: 10,
    backgroundColor: "rgba(21,26,38,0.85)",
  },
  bonuses: { position: "absolute", top: 8, left: 8, alignItems: "flex-start", gap: 3 },
  bonus: {
    paddingHorizontal: 7,
    borderRadius: 9,
    backgroundColor: "rgba(21,26,38,0.7)",
  },
  bonusText: { color: "#9be88a" },
});
