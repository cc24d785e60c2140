/*
 * Keeps track of which kind's page is open and hands it to the yard, the info card and the
 * training panel. TrainModal waits for a player in the store; TrainWindow then fixes the order of
 * the pages and holds an index into it. Page changes go through show, which sets the index
 * together with the source that the panel should start from. Kind and source form the panel's key,
 * so a new page gets a panel with fresh state.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import type { TroopType } from "@/rules";
import { CoachScrollView } from "@/ui/coach";
import { Chunky } from "@/ui/controls/buttons";
import { buildingSprite } from "@/ui/pictures/sprites";
import { useShort } from "@/ui/scale";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { GameWindow } from "@/ui/windows/GameWindow";
import { useOwnClose } from "@/ui/windows/useOwnClose";
import { WindowCard } from "@/ui/windows/WindowCard";
import { TrainPanel } from "./TrainPanel";
import { Notch, TroopInfo } from "./TroopInfo";
import { openingPage, promotionTarget, troopOrder } from "./troopPages";
import { TroopYard } from "./TroopYard";

type Props = {
  /** The kind to open on; absent for the one in training or the best one. */
  initial?: TroopType;
  onClose: () => void;
};

/** The window in which babies are trained and promoted, one page for each kind. */
export function TrainModal({ initial, onClose }: Props) {
  const me = useGame((game) => game.me);
  return (
    <GameWindow onClose={onClose}>
      {me && <TrainWindow me={me} initial={initial} onClose={onClose} />}
    </GameWindow>
  );
}

function TrainWindow({ me, initial, onClose }: Props & { me: PlayerState }) {
  // The panel gets this handler and not onClose itself, because an order may be answered after the
  // window has gone, and must then close nothing.
  const done = useOwnClose(onClose);
  const short = useShort();
  // Computed once: index points into this array, so an order that changed with the player could
  // put another kind on the open page.
  const [order] = useState(() => troopOrder(me));
  const [index, setIndex] = useState(() => openingPage(order, initial, me));
  // The promote chip sets this to the kind being left; the arrows leave it undefined, and the
  // panel then picks the usual source.
  const [initialFrom, setInitialFrom] = useState<TroopType>();
  const troop = order[index];
  // Without a target the yard has no promote chip. With one, a press on the recruit page shows the
  // soldier page with "recruit" as its source.
  const target = promotionTarget(troop, order, me);

  // Both values change together, so the panel is replaced once, for instance from the key "recruit
  // undefined" to "soldier recruit". A call without from clears the earlier source.
  const show = (page: number, from?: TroopType) => {
    setInitialFrom(from);
    setIndex(page);
  };
  // The length is added because % keeps a minus sign: with 5 pages, going back from index 0 gives
  // (0 - 1 + 5) % 5 = 4, the last page.
  const turn = (step: number) => () => show((index + step + order.length) % order.length);

  // The panel stands under the scroll view and not in it, so its button stays in place while the
  // yard and the info scroll. The body may shrink but not grow, and so gives way on a low screen.
  return (
    <WindowCard oneLine title="TRAIN BABIES" style={s.card} onClose={onClose}>
      <CoachScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        style={s.body}
      >
        <View style={short && s.lessSky}>
          <TroopYard
            order={order}
            index={index}
            barracks={buildingSprite("barracks", me.buildings.barracks ?? 0)}
            wall={buildingSprite("wall", me.buildings.wall ?? 0)}
            onIndex={show}
          >
            {target && <PromoteChip onPress={() => show(order.indexOf(target), troop)} />}
          </TroopYard>
        </View>
        <TroopInfo
          troop={troop}
          me={me}
          pages={order.length}
          index={index}
          onNext={turn(1)}
          onPrev={turn(-1)}
        />
        <Notch />
      </CoachScrollView>
      <TrainPanel
        key={`${troop} ${initialFrom}`}
        troop={troop}
        initialFrom={initialFrom}
        onDone={done}
      />
    </WindowCard>
  );
}

function PromoteChip({ onPress }: { onPress: () => void }) {
  return (
    <Chunky
      small
      variant="white"
      label="PROMOTE"
      style={s.promote}
      faceStyle={s.promoteFace}
      onPress={onPress}
    >
      <View style={s.promoteLabel}>
        <Glyph icon="⭐" size={16} />
        <T display size={13} style={s.promoteText}>
          PROMOTE
        </T>
      </View>
    </Chunky>
  );
}

const s = StyleSheet.create({
  card: { backgroundColor: colors.mist },
  body: { flexGrow: 0, flexShrink: 1 },
  // on a low screen the yard begins behind the head, so that what is under it needs less scrolling
  lessSky: { marginTop: -28 },
  promote: { position: "absolute", right: 8, bottom: 12 },
  promoteFace: { paddingHorizontal: 6 },
  promoteLabel: { flexDirection: "row", alignItems: "center", gap: 3 },
  promoteText: { color: colors.navy },
});
