/*
 * Gives the cards of the map one common frame and their buttons one common look. MedallionCard
 * puts a head with a medal on top, a middle that can scroll, and a fixed bottom with the actions
 * and the place. The callers fill these slots: ActionRow usually goes into actions, and HeadButton
 * serves for the small buttons in left. ActionRow keeps the names of its actions and hands the
 * pressed one back, so the caller decides what it means.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { ShareCoords } from "@/marches/places/ShareCoords";
import { Chunky, type Variant } from "@/ui/controls/buttons";
import { Pressy } from "@/ui/motion/anim";
import { useTight } from "@/ui/scale";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { GameWindow } from "@/ui/windows/GameWindow";
import { WindowCard } from "@/ui/windows/WindowCard";
import type { ActionColor, CardAction } from "./castleActions";

type Props = {
  /** Stands on the card's upper edge. */
  medallion: ReactNode;
  title: string;
  subtitle: ReactNode;
  /** Small buttons beside the head. */
  left?: ReactNode;
  /**
   * Goes into the part that scrolls. Without children that part is left out, and the bottom
   * follows the head directly.
   */
  children?: ReactNode;
  /**
   * Stands below the scrolling part, so the buttons stay in reach however long the middle is.
   */
  actions: ReactNode;
  /**
   * The line at the bottom appears if there is a location or a share, and its dividing border
   * comes with it.
   */
  location?: string;
  share?: { label: string; x: number; y: number };
  onClose: () => void;
};

/** The card of a Playhouse, of the Royal Crib or of a free tile. */
export function MedallionCard({
  medallion,
  title,
  subtitle,
  left,
  children,
  actions,
  location,
  share,
  onClose,
}: Props) {
  // The medal's size is handed to WindowCard as well, so the head keeps room for just the size
  // that the callers draw.
  return (
    <GameWindow fade={false} onClose={onClose}>
      <WindowCard
        dark
        oneLine
        title={title}
        subtitle={subtitle}
        medal={medallion}
        medalSize={MEDAL}
        left={left}
        maxWidth={440}
        onClose={onClose}
      >
        {children && (
          <ScrollView bounces={false} style={s.middle} contentContainerStyle={s.body}>
            {children}
          </ScrollView>
        )}
        <View style={s.bottom}>
          {actions}
          {(location || share) && (
            <View style={s.place}>
              {location && (
                <T bold center size={15} style={s.location}>
                  {location}
                </T>
              )}
              {share && <ShareChip {...share} />}
            </View>
          )}
        </View>
      </WindowCard>
    </GameWindow>
  );
}

/**
 * ShareCoords gives its child the function that opens sharing, and the chip only has to call it.
 * The chip is small, so hitSlop lets presses up to 8 outside it count too.
 */
const ShareChip = (place: NonNullable<Props["share"]>) => (
  <ShareCoords {...place}>
    {(open) => (
      <Pressy
        accessibilityRole="button"
        accessibilityLabel="Share in chat"
        hitSlop={8}
        style={s.chip}
        onPress={open}
      >
        <T bold size={14}>
          💬 Share
        </T>
      </Pressy>
    )}
  </ShareCoords>
);

/**
 * The callers size their medals by this too. A change here moves all of them together with the
 * head.
 */
export const MEDAL = 112;

type HeadProps = { icon: string; label: string; on?: boolean; onPress: () => void };

/**
 * With on set the button takes the primary colour, which marks a state such as a pinned place. The
 * label isn't drawn; Chunky gets it beside the icon.
 */
export function HeadButton({ icon, label, on, onPress }: HeadProps) {
  // two of them stand beside the medallion, also on the narrowest phones
  const tight = useTight();
  return (
    <Chunky
      small
      variant={on ? "primary" : "white"}
      label={label}
      hitSlop={4}
      faceStyle={{ paddingHorizontal: tight ? 2 : 6 }}
      onPress={onPress}
    >
      <Glyph icon={icon} size={22} />
    </Chunky>
  );
}

/**
 * Translates the colours of the actions into those of the buttons. Because of the Record type, a
 * new ActionColor doesn't compile until it has a variant here.
 */
const VARIANTS: Record<ActionColor, Variant> = {
  green: "go",
  yellow: "primary",
  red: "danger",
  purple: "purple",
};

/** The big buttons of a card side by side. */
export function ActionRow<Name extends string>({
  actions,
  onPress,
}: {
  /**
   * The names also serve as React keys, so each may occur only once in a row.
   */
  actions: CardAction<Name>[];
  /**
   * Name is taken from the actions, so the compiler knows which names can arrive here and can
   * check a switch over them.
   */
  onPress: (name: Name) => void;
}) {
  return (
    <View style={s.actions}>
      {actions.map((action) => (
        <ActionButton key={action.name} {...action} onPress={() => onPress(action.name)} />
      ))}
    </View>
  );
}

/**
 * The name is left out because ActionRow has already bound it into onPress.
 */
type ActionProps = Omit<CardAction, "name"> & { onPress: () => void };

/**
 * An action without a colour gets a white face and navy text; with a colour the text is light. The
 * badge lies over the upper left corner and takes no room from the icon.
 */
function ActionButton({ icon, label, color, disabled, badge, onPress }: ActionProps) {
  return (
    <Chunky
      variant={color ? VARIANTS[color] : "white"}
      disabled={disabled}
      label={label}
      style={s.action}
      faceStyle={s.actionFace}
      onPress={onPress}
    >
      <Glyph icon={icon} size={40} />
      <View style={s.label}>
        <T display center light={!!color} size={13} numberOfLines={2} style={!color && s.dark}>
          {label}
        </T>
      </View>
      {badge && (
        <View style={s.badge}>
          <T display light size={11} numberOfLines={1}>
            {badge}
          </T>
        </View>
      )}
    </Chunky>
  );
}

/**
 * The buttons share the width evenly, but none grows past 130: three of them with two gaps of 6
 * take at most 402. The label keeps a height of 32 even for one line, so icons and texts stay
 * level beside a button with two lines.
 */
const s = StyleSheet.create({
  // gives up its height first when the window is short
  middle: { flexGrow: 0, flexShrink: 1, backgroundColor: colors.maroonDark },
  body: { padding: space.sm },
  bottom: { gap: space.sm, padding: space.md, backgroundColor: colors.mist },
  place: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    gap: space.sm,
    paddingTop: space.sm,
    borderTopWidth: 1,
    borderTopColor: "rgba(40,60,110,0.2)",
  },
  location: { color: colors.slate },
  chip: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: "#a9c3dc",
    backgroundColor: colors.white,
  },
  actions: { flexDirection: "row", justifyContent: "center", gap: 6 },
  action: { flex: 1, maxWidth: 130 },
  actionFace: { minHeight: 92, gap: 2, paddingHorizontal: 3, paddingTop: space.md },
  label: { minHeight: 32, justifyContent: "center" },
  dark: { color: colors.navy },
  badge: {
    position: "absolute",
    top: 3,
    left: 3,
    maxWidth: "94%",
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderRadius: 7,
    backgroundColor: colors.woodDeep,
  },
});
