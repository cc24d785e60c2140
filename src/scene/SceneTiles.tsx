import type { ReactNode } from "react";
import { View, type LayoutChangeEvent } from "react-native";
import { CityTimersButton } from "@/buildings/jobs/CityTimers";
import { ShopButton } from "@/shop/ShopButton";
import { hudColumns } from "@/ui/hud/HudTile";

type Props = {
  /** Above the timers: each scene has its own way to the player's trips. */
  trips: ReactNode;
  /** Above the shop. */
  children?: ReactNode;
  /** Told where the two columns stand. */
  onLayout?: (side: "left" | "right") => (event: LayoutChangeEvent) => void;
};

/** The tiles in the lower corners of City and Map. */
export const SceneTiles = ({ trips, children, onLayout }: Props) => (
  <>
    <View style={hudColumns.left} onLayout={onLayout?.("left")}>
      {trips}
      <CityTimersButton />
    </View>
    <View style={hudColumns.right} onLayout={onLayout?.("right")}>
      {children}
      <ShopButton />
    </View>
  </>
);
