/*
 * Shows how much milk the player has, how fast it grows and which cartons can top it up,
 * optionally measured against an amount some action needs. The outer component reads the live milk
 * state and renders the inner one once there is something to show. The inner one takes its figures
 * from milkStats and hands the shortfall to useTokenDialog, which supplies both the dialog laid
 * over the popup and the handler for a chosen carton.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { useLiveBrew } from "@/client/live";
import { formatNumber } from "../text/format";
import { Icon } from "../text/Glyph";
import { T } from "../text/Text";
import { colors } from "../theme";
import { GamePopup, Stat } from "./GamePopup";
import { milkStats } from "./needs";
import { popupStyles } from "./popupStyles";
import { KegBar, Required } from "./Required";
import { TokenList, useTokenDialog } from "./TokenList";
import { BREW_TOKENS } from "./tokens";

const NOTE =
  "Every monster tickle drinks milk: 25 for a level 1 monster, a little more for bigger ones. " +
  "Milk cartons come from quest stars, the day ranking, monster tickles and gathering trips, and " +
  "can fill the bottle past its cap. Learn Milk Maker and Bigger Bottles in the Research Lab.";

type Props = { need?: number; onClose: () => void };

/** The milk bottle, and the cartons that fill it. */
export function BrewPopup(props: Props) {
  const live = useLiveBrew();
  // The hooks of the inner component can rely on a live value, because it isn't mounted while
  // there is none.
  return live && <Popup {...props} live={live} />;
}

type Live = NonNullable<ReturnType<typeof useLiveBrew>>;

function Popup({ need, onClose, live }: Props & { live: Live }) {
  const { over, fill, rate, fullIn } = milkStats(live);
  // Rounded down so that the display can't claim a need is covered too early: with 24.6 milk and a
  // need of 25 it shows 24, while the dialog gets a shortfall of 0.4.
  const milk = Math.floor(live.brew);
  // Without a need, missing gives undefined and met stays false, so the popup then has no goal to
  // reach.
  const { dialog, choose } = useTokenDialog({
    missing: () => need && Math.max(0, need - live.brew),
    met: need !== undefined && live.brew >= need,
    onClose,
  });

  return (
    <GamePopup
      title="Milk"
      onClose={onClose}
      tabs={
        <View style={[popupStyles.strip, styles.keg]}>
          <Icon name="brew" size={40} />
          <T display size={24} style={{ color: over ? colors.goldDark : colors.heading }}>
            {`${formatNumber(milk)}/${formatNumber(live.cap)}`}
          </T>
        </View>
      }
      overlay={dialog}
    >
      <ScrollView style={popupStyles.list}>
        {need !== undefined && <Required icon="brew" label="Milk" have={milk} need={need} />}
        <View style={popupStyles.stats}>
          <KegBar fill={fill} />
          <Stat icon="brew" label="Milk / hour" value={rate} />
          <Stat icon="timers" label="Full in" value={fullIn} />
          <Stat icon="sword" label="Each monster tickle" value="25+" />
        </View>
        <TokenList items={BREW_TOKENS} note={NOTE} onChoose={choose} />
      </ScrollView>
    </GamePopup>
  );
}

const styles = StyleSheet.create({
  keg: {
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    paddingVertical: 6,
    backgroundColor: colors.white,
  },
});
