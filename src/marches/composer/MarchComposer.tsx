/*
 * Lets the player put a trip together and send it. The state is small: the player's choice and the
 * open tab. On each render draftTrip turns the choice, the errand, the player and the research
 * into a draft, which the scene, the tabs, the lists and the footer all read. They report changes
 * as a new choice, and that leads to the next draft. While a trip is being sent, the player and
 * the rally are held as they were; success closes the window, and a refusal leaves it open with
 * the choice intact.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View, type ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useGame } from "@/client/game";
import { useResearch } from "@/client/live";
import type { PlayerState } from "@/client/records/player";
import type { Rally } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import { biomeOf } from "@/client/world/biomeGrid";
import { emptyTroops } from "@/rules";
import { CoachScrollView } from "@/ui/coach";
import { useBusy } from "@/ui/controls/useBusy";
import { useHeld } from "@/ui/controls/useHeld";
import { useLow, useShort } from "@/ui/scale";
import { T } from "@/ui/text/Text";
import { colors, shadows, space } from "@/ui/theme";
import { BackMark, CloseMark } from "@/ui/windows/CloseMark";
import { GameWindow } from "@/ui/windows/GameWindow";
import { useOwnClose } from "@/ui/windows/useOwnClose";
import { CardBackdrop } from "@/ui/windows/WindowCard";
import { ComposerFooter } from "./ComposerFooter";
import { ComposerTabs, type ComposerTab } from "./ComposerTabs";
import { draftTrip, type Choice, type Errand } from "./draft";
import { HeroChoice } from "./HeroChoice";
import { StrengthBand } from "./StrengthBand";
import { bringsHeroes, tripMode, type Purpose } from "./tripMode";
import { TripScene } from "./TripScene";
import { TroopChoice } from "./TroopChoice";

type Props = {
  /** Read as it is handed over: the store may not hold it. */
  target: WorldObject;
  /** What the target is called; monsters have names of their own. */
  title: string;
  /**
   * Without one, sendMarch gets no extras at all, so a rally alone would not be passed on.
   */
  purpose?: Purpose;
  /** The one to join. */
  rally?: Rally;
  /** Back to what the composer was opened from. */
  onBack: () => void;
  onClose: () => void;
};

/** Where the player picks who goes on a trip, and sends them. */
export function MarchComposer(props: Props) {
  // The window frame is there even before the player is known. The composer mounts only with a
  // player, so it needs no check of its own.
  const me = useGame((game) => game.me);
  return (
    <GameWindow fade={false} onBack={props.onBack} onClose={props.onClose}>
      {me && <Composer {...props} me={me} />}
    </GameWindow>
  );
}

/**
 * The player and the rally come in under other names because the plain ones, me and rally, are
 * kept for the held values further down. Code that draws or sends should use the held ones.
 */
function Composer({
  target,
  title,
  purpose,
  rally: latestRally,
  onBack,
  onClose,
  me: latest,
}: Props & { me: PlayerState }) {
  const { top, bottom } = useSafeAreaInsets();
  // On a short screen the scene scrolls away with the list; on a low one it is left out
  // altogether.
  const short = useShort();
  const low = useLow();
  const fx = useResearch();
  const biome = useGame(({ biomes }) => biomeOf(biomes, target.x, target.y));
  // Both parts start as words, not as numbers or ids, so the first draft is made without a touch.
  // As the words are handed to draftTrip on each render, the draft can follow a change of the
  // player.
  const [choice, setChoice] = useState<Choice>({ babies: "auto", heroes: "best" });
  // a new one with each choice, also of the tab that is open
  const [open, setOpen] = useState<{ tab: ComposerTab }>({ tab: "babies" });
  const openTab = (tab: ComposerTab) => setOpen({ tab });
  const list = useRef<ScrollView>(null);
  // A ref and not state: a new height is needed only at the next scroll and should not cause a
  // render.
  const sceneHeight = useRef(0);
  // Brings the tabs to the top of the list after each tab press. A scene 150 high inside the list
  // makes it scroll to 150; with the scene outside, the height stays 0 and the list goes to its
  // start. The effect compares objects, so pressing the open tab again scrolls too.
  useEffect(() => list.current?.scrollTo({ y: sceneHeight.current }), [open]);
  const [busy, run] = useBusy();
  const closeOwn = useOwnClose(onClose);
  // until the window closes it shows those whom it has just sent, not who is left
  const me = useHeld(latest, busy);
  // Held for the same time as the player, so that the draft is not made from a new rally and an
  // old player.
  const rally = useHeld(latestRally, busy);

  const errand: Errand = { target, biome, purpose, rally };
  const draft = draftTrip(errand, choice, me, fx);
  const { babies, heroes, strength, needed, damage } = draft;

  // The footer passes a wait for whatever trip it sends, but it is added only for a rally.
  // Spreading false or undefined adds nothing: a rally with 5 minutes gives purpose and waitMin,
  // while joining one gives purpose and rallyId.
  const send = (waitMin: number) =>
    run(async () => {
      // Read from the store at the moment of sending, which needs no subscription.
      const sent = await useGame.getState().sendMarch(
        target.id,
        babies,
        heroes.map(({ id }) => id),
        purpose && {
          purpose,
          ...(purpose === "rally" && { waitMin }),
          ...(rally && { rallyId: rally.id }),
        },
      );
      // Leaves before the rallies are loaded again; that is done just for a refused trip that was
      // to join one.
      if (sent) return closeOwn();
      // clan mates may have filled it
      if (rally) await useGame.getState().loadRallies();
    });

  // Made once and put in one of two spots: above the list, or as its first child on a short
  // screen. The sticky index follows from this, since the tabs are child 1 or child 0. The wrapper
  // in the list stays even when a low screen has no scene, so index 1 still means the tabs.
  const scene = !low && <TripScene errand={errand} draft={draft} title={title} />;
  return (
    <CardBackdrop
      style={{ paddingHorizontal: 8, paddingTop: top + (low ? 8 : 64), paddingBottom: bottom + 8 }}
      onClose={onClose}
    >
      <View style={s.card}>
        <View style={s.head}>
          <T display center size={20} style={s.title}>
            {tripMode(target, purpose).header}
          </T>
          <BackMark onPress={onBack} />
          <CloseMark onPress={onClose} />
        </View>
        <StrengthBand target={target} strength={strength} needed={needed} damage={damage} />
        {!short && scene}
        <CoachScrollView
          ref={list}
          stickyHeaderIndices={short ? [1] : [0]}
          style={s.list}
          contentContainerStyle={s.listContent}
        >
          {short && (
            <View
              onLayout={({ nativeEvent }) => {
                sceneHeight.current = nativeEvent.layout.height;
              }}
            >
              {scene}
            </View>
          )}
          <ComposerTabs
            draft={draft}
            heroless={!bringsHeroes(purpose)}
            value={open.tab}
            onChange={openTab}
          />
          {open.tab === "babies" ? (
            <TroopChoice
              target={target}
              have={me.troops}
              draft={draft}
              onChange={(next) => setChoice({ ...choice, babies: next })}
            />
          ) : (
            <HeroChoice
              errand={errand}
              all={me.heroes}
              draft={draft}
              leadership={fx.leadership}
              onChange={(next) => setChoice({ ...choice, heroes: next })}
            />
          )}
        </CoachScrollView>
        <ComposerFooter
          errand={errand}
          draft={draft}
          me={me}
          busy={busy}
          auto={choice.babies === "auto"}
          onAuto={(auto) => setChoice({ ...choice, babies: auto ? "auto" : emptyTroops() })}
          onPickHero={() => openTab("heroes")}
          onSend={send}
        />
      </View>
    </CardBackdrop>
  );
}

const s = StyleSheet.create({
  card: {
    flex: 1,
    width: "100%",
    maxWidth: 520,
    alignSelf: "center",
    borderRadius: 18,
    borderWidth: 3,
    borderColor: colors.outline,
    backgroundColor: colors.wood,
    overflow: "hidden",
    ...shadows.float,
  },
  head: { justifyContent: "center", height: 48, backgroundColor: "#fbfbfe" },
  title: { color: colors.heading },
  list: { flex: 1 },
  listContent: { paddingBottom: space.sm },
});
