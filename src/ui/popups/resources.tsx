/*
 * Shows one tab for each resource that boxes can hold, with either the progress towards a need or
 * the general figures, and the matching boxes below. Live amounts drive it all: after a box is
 * opened they change, afterUse works out what is still short, and the popup switches tabs or
 * reports to the dialog hook that the needs are met. The outer component waits until both the
 * player and the live amounts are there.
 */
import { useMemo, useState } from "react";
import { ScrollView, View } from "react-native";
import { useGame } from "@/client/game";
import { useLiveResources } from "@/client/live";
import type { PlayerState } from "@/client/records/player";
import { RESOURCE_INFO, type LootableResource } from "@/rules";
import { formatCompact } from "../text/format";
import { GamePopup, Stat } from "./GamePopup";
import { afterUse, boxesOf, resourceStats, type Needs } from "./needs";
import { popupStyles } from "./popupStyles";
import { PopupTabs } from "./PopupTabs";
import { Amounts, Required } from "./Required";
import { TokenList, useTokenDialog } from "./TokenList";
import { itemDef } from "./tokens";

/**
 * Sets the order of the tabs on screen; the order in which short resources are visited comes from
 * afterUse.
 */
const TABS: LootableResource[] = ["gold", "food", "ore"];

const NOTE = "Boxes can't be snatched: keep them in your bag and open them when you need them.";

type Props = { initial: LootableResource; needs?: Needs; onClose: () => void };

/** What the player has of each resource, and the boxes that hold more. */
export function ResourcesPopup(props: Props) {
  const me = useGame((game) => game.me);
  const live = useLiveResources();
  return me && live && <Popup {...props} me={me} live={live} />;
}

type Live = NonNullable<ReturnType<typeof useLiveResources>>;

function Popup({ initial, needs, onClose, me, live }: Props & { me: PlayerState; live: Live }) {
  const [tab, setTab] = useState(initial);
  const { resources } = live;
  // The list depends on the bag as well as the tab, because the small Candy box appears only while
  // the player owns one.
  const boxes = useMemo(() => boxesOf(tab, me.items), [tab, me.items]);

  const next = afterUse(needs, resources);
  // The box decides which resource is measured, not the open tab. A need of 12,000 with 3,500 in
  // stock gives 8,500; a surplus or no need gives 0.
  const missing = (box: string) => {
    const resource = itemDef(box)?.resource?.type;
    return resource && Math.max(0, (needs?.[resource] ?? 0) - resources[resource]);
  };
  const { dialog, choose, settled } = useTokenDialog({ missing, met: next === "close", onClose });
  // Setting state during render makes React render again at once with the new tab. The check
  // against the current tab ends that loop, and waiting for settled keeps the tab in place until
  // the dialog hook allows the move.
  if (settled && next && next !== "close" && next !== tab) setTab(next);

  // A need of 0 counts like none, so such a tab shows the general figures.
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
      overlay={dialog}
    >
      <ScrollView style={popupStyles.list}>
        {need ? (
          <Required icon={tab} label={RESOURCE_INFO[tab].name} have={resources[tab]} need={need} />
        ) : (
          <Stats resource={tab} me={me} live={live} />
        )}
        <TokenList items={boxes} note={NOTE} onChoose={choose} />
      </ScrollView>
    </GamePopup>
  );
}

type StatsProps = { resource: LootableResource; me: PlayerState; live: Live };

function Stats({ resource, me, live }: StatsProps) {
  // The protected amount counts as good while the stock doesn't exceed it, which is exactly when
  // the raidable amount is 0.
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
