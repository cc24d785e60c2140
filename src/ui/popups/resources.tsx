import { useEffect, useEffectEvent, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useLiveResources } from "@/client/live";
import type { PlayerState } from "@/client/player";
import { RESOURCE_INFO, type LootableResource } from "@/rules";
import { formatCompact } from "../format";
import { T } from "../Text";
import { colors, space } from "../theme";
import { AmountDialog } from "./AmountDialog";
import type { AmountMode } from "./amounts";
import { GamePopup, popupStyles, PopupTabs, Stat } from "./GamePopup";
import { afterUse, boxesOf, resourceStats, type Needs } from "./needs";
import { Amounts, Required } from "./Required";
import { TokenRow } from "./TokenRow";

const TABS: LootableResource[] = ["gold", "food", "ore"];

type Props = { initial: LootableResource; needs?: Needs; onClose: () => void };

/** What the player has of each resource, and the boxes that hold more. */
export function ResourcesPopup(props: Props) {
  const me = useGame((game) => game.me);
  const live = useLiveResources();
  return me && live && <Popup {...props} me={me} live={live} />;
}

type Live = NonNullable<ReturnType<typeof useLiveResources>>;
type Dialog = { item: string; mode: AmountMode; resource: LootableResource };

function Popup({ initial, needs, onClose, me, live }: Props & { me: PlayerState; live: Live }) {
  const [tab, setTab] = useState(initial);
  const [dialog, setDialog] = useState<Dialog | null>(null);
  const [used, setUsed] = useState(false);
  const { resources } = live;

  const next = used && !dialog ? afterUse(needs, resources) : null;
  const close = useEffectEvent(onClose);
  const covered = next === "close";
  useEffect(() => {
    if (covered) close();
  }, [covered]);
  if (next && next !== "close" && next !== tab) setTab(next);

  const missing = (resource: LootableResource) =>
    Math.max(0, (needs?.[resource] ?? 0) - resources[resource]);
  const need = needs?.[tab];
  return (
    <GamePopup
      title="Resources"
      onClose={onClose}
      tabs={
        <PopupTabs
          value={tab}
          onChange={setTab}
          tabs={TABS.map((key) => ({ key, icon: key, label: formatCompact(resources[key]) }))}
        />
      }
      overlay={
        dialog && (
          <AmountDialog
            item={dialog.item}
            mode={dialog.mode}
            want={missing(dialog.resource)}
            onDone={() => setUsed(true)}
            onClose={() => setDialog(null)}
          />
        )
      }
    >
      {need ? (
        <Required icon={tab} label={RESOURCE_INFO[tab].name} have={resources[tab]} need={need} />
      ) : (
        <Stats resource={tab} me={me} live={live} />
      )}
      <ScrollView style={popupStyles.list} contentContainerStyle={styles.list}>
        {boxesOf(tab, me.items).map((item) => (
          <TokenRow
            key={item}
            item={item}
            onUse={() => setDialog({ item, mode: "use", resource: tab })}
            onBuy={() => setDialog({ item, mode: "buy", resource: tab })}
          />
        ))}
        <T center size={12} style={styles.hint}>
          Boxes can&apos;t be snatched: keep them in your bag and open them when you need them.
        </T>
      </ScrollView>
    </GamePopup>
  );
}

type StatsProps = { resource: LootableResource; me: PlayerState; live: Live };

function Stats({ resource, me, live }: StatsProps) {
  const { have, safe, raidable, production } = resourceStats(me, live, resource);
  return (
    <View style={popupStyles.stats}>
      <Stat icon={resource} label="Production / min" value={production} />
      <Stat
        icon={resource}
        label="Protected"
        value={<Amounts have={formatCompact(have)} of={formatCompact(safe)} good={have <= safe} />}
      />
      <Stat icon={resource} label="Raidable" value={formatCompact(raidable)} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: space.sm, gap: space.sm },
  hint: { color: colors.dim },
});
