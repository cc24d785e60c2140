/*
 * Draws the header of a tab from the game store: portrait, power, milk and the stock of each
 * resource. Pressing the portrait or the power opens the profile, while milk and stocks open
 * windows kept in the header's own state. Live values are read in the small components that show
 * them, so a growing stock does not redraw the whole header. The portrait also registers itself in
 * rewardTarget, an object shared by the headers of all tabs, where the one in front has its say.
 */
import { LinearGradient } from "expo-linear-gradient";
import { memo, useEffect, useRef, useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useGame } from "@/client/game";
import { useLiveBrew, useLiveResources } from "@/client/live";
import { RESOURCE_INFO, type ResourceType } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { CountBadge } from "@/ui/CountBadge";
import { Pressy } from "@/ui/motion/anim";
import { Avatar } from "@/ui/pictures/Avatar";
import { BrewPopup } from "@/ui/popups/brew";
import { ResourcesPopup } from "@/ui/popups/resources";
import { rewardTarget } from "@/ui/rewards/RewardPops";
import { formatNumber } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import type { IconName } from "@/ui/text/icons";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { useInFront } from "@/ui/ways/inFront";
import { openPlace } from "@/ui/ways/places";
import { Sheet } from "@/ui/windows/Sheet";
import { StockPills } from "./StockPills";

/**
 * One function for as long as the module lives, so it never makes the memorized Figure draw again.
 */
const openProfile = () => openPlace("profile");

/** The header of the tabs: who the player is and what the Playhouse holds. */
export const ResourceBar = memo(function ResourceBar() {
  const { top } = useSafeAreaInsets();
  const power = useGame((game) => game.me?.power);
  // One value for all the stock windows: null means closed, gems opens the sheet below, and any
  // other resource opens the popup that starts with it. Two of them can therefore not be open at
  // once.
  const [resource, setResource] = useState<ResourceType | null>(null);
  const [milkOpen, setMilkOpen] = useState(false);
  const close = () => setResource(null);

  // Until the player is loaded there is no header. Only undefined counts, so a power of 0 is
  // drawn. The check stands below the hooks, which must run in the same order on each draw.
  if (power === undefined) return null;
  return (
    <LinearGradient
      colors={[colors.woodLight, colors.wood]}
      style={[s.bar, { paddingTop: top + space.xs }]}
    >
      <Portrait />
      <View style={s.right}>
        <View style={s.figures}>
          <Figure
            label="Power"
            icon="crown"
            text={formatNumber(power)}
            color={colors.gold}
            onPress={openProfile}
          />
          <Milk onPress={() => setMilkOpen(true)} />
        </View>
        <StockPills onPress={setResource} />
      </View>
      {resource === "gems" && <GemsSheet onClose={close} />}
      {resource && resource !== "gems" && <ResourcesPopup initial={resource} onClose={close} />}
      {milkOpen && <BrewPopup onClose={() => setMilkOpen(false)} />}
    </LinearGradient>
  );
});

function Portrait() {
  const avatar = useGame((game) => game.me?.avatar);
  // No player counts as no letters.
  const letters = useGame((game) => game.me?.unreadLetters ?? 0);
  const connected = useGame((game) => game.connected);
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel="Profile"
      testID="profile"
      onPress={openProfile}
    >
      <LandingPoint>
        <Avatar avatar={avatar} size={58} />
      </LandingPoint>
      {!connected && <View testID="offline" style={s.offline} />}
      <CountBadge inline count={letters} most={99} style={s.letters} />
    </Pressy>
  );
}

/** Where collected rewards fly to. Every visited tab keeps a bar of its own; the one in front counts. */
function LandingPoint({ children }: { children: ReactNode }) {
  const frame = useRef<View>(null);
  const focused = useInFront();
  useEffect(() => {
    // A header that loses the focus does not clear the target; the one that gains it writes over
    // it. Clearing here could wipe what the other has just set, depending on which effect runs
    // first.
    if (focused) rewardTarget.view = frame.current;
  }, [focused]);
  useEffect(() => {
    // The view is kept from the time of mounting, as React has already emptied the ref when this
    // cleanup runs on unmount.
    const view = frame.current;
    return () => {
      // Only the owner clears the target. Without the comparison, a header that goes away in the
      // background would take the landing point from the one in front.
      if (rewardTarget.view === view) rewardTarget.view = null;
    };
  }, []);
  // collapsable={false} keeps React Native from flattening this plain wrapper away, so that the
  // ref stands for a real native view.
  return (
    <View ref={frame} collapsable={false}>
      {children}
    </View>
  );
}

/**
 * Subscribes to the live milk by itself, so its growth redraws this figure and not the header. The
 * handler from the header stays the same meanwhile, which lets Figure skip a draw when the text
 * has not changed.
 */
function Milk({ onPress }: { onPress: () => void }) {
  const milk = useLiveBrew();
  if (!milk) return null;
  // The text is cut to whole drops, but the colour compares the exact amount: 1200.9 of 1200 reads
  // 1,200/1,200 and is golden already.
  const { brew, cap } = milk;
  return (
    <Figure
      label="Milk"
      icon="brew"
      text={`${formatNumber(Math.floor(brew))}/${formatNumber(cap)}`}
      color={brew > cap ? colors.gold : "#ff9bd2"}
      onPress={onPress}
    />
  );
}

/**
 * Strings and a handler only, which memo can compare cheaply. The label also serves as the test id
 * in lower case, such as milk.
 */
type FigureProps = {
  label: string;
  icon: IconName;
  text: string;
  color: string;
  onPress: () => void;
};

// like the pills, drawn anew only when it shows something else
const Figure = memo(function Figure({ label, icon, text, color, onPress }: FigureProps) {
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={label}
      testID={label.toLowerCase()}
      style={s.figure}
      onPress={onPress}
    >
      <Icon name={icon} size={24} />
      <T display light size={17} numberOfLines={1} style={{ color }}>
        {text}
      </T>
    </Pressy>
  );
});

function GemsSheet({ onClose }: { onClose: () => void }) {
  // Mounted only while it is open, so the live stock is followed no longer than needed. The amount
  // is written in full here, where the pill shortens it.
  const live = useLiveResources();
  return (
    <Sheet
      visible
      title={RESOURCE_INFO.gems.name}
      icon={<Icon name="gems" size={70} />}
      onClose={onClose}
    >
      <T display center size={30}>
        {formatNumber(live?.resources.gems ?? 0)}
      </T>
      <T dim size={13}>
        A rare drop from monsters (more likely on big ones), and from daily tasks. Sparkles can
        never be snatched.
      </T>
      <Button
        small
        variant="primary"
        icon="💎"
        title="Get sparkles in the Shop"
        onPress={() => openPlace("shop", { tab: "limited" })}
      />
    </Sheet>
  );
}

const s = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    paddingHorizontal: space.sm,
    paddingBottom: space.xs + 2,
    borderBottomWidth: 4,
    borderBottomColor: colors.outline,
  },
  offline: {
    position: "absolute",
    top: 0,
    right: 0,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: colors.outline,
    backgroundColor: colors.red,
  },
  // the upper corner tells of a lost connection
  letters: { position: "absolute", right: -4, bottom: -4, borderColor: colors.white },
  right: { flex: 1, gap: space.xs },
  figures: { flexDirection: "row", justifyContent: "space-between", gap: space.sm },
  figure: { flexDirection: "row", alignItems: "center", gap: space.xs, flexShrink: 1 },
});
