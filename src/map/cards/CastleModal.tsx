/*
 * Shows the card of one castle and carries out what its buttons ask for. CastleCard works out the
 * relation between castle and player, gets the fitting buttons from castleActions and sends each
 * press through act. Some presses change the card itself or open another place, others go up to
 * the map through onAttack and onHelp. usePeek keeps the state of a running peek and of the
 * question before it, and ClanLine looks up the clan name that the castle lacks. One value of now
 * serves the buttons and the picture, so both judge times by the same moment.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { HelpersSheet } from "@/buildings/HelpersSheet";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import type { LordCard } from "@/client/records/lords";
import type { PlayerState } from "@/client/records/player";
import type { Rally } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import { useAnswer } from "@/client/useAnswer";
import { biomeOf } from "@/client/world/biomeGrid";
import type { Purpose } from "@/marches/composer/tripMode";
import { pinFor } from "@/marches/places/pins";
import { ShieldWarning } from "@/marches/shield/ShieldWarning";
import { useShielded } from "@/marches/shield/useShielded";
import { BIOME_INFO, castleRelation } from "@/rules";
import { useBusy } from "@/ui/controls/useBusy";
import { Pressy } from "@/ui/motion/anim";
import { Avatar } from "@/ui/pictures/Avatar";
import { formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { openLetters, openLord, openPlace } from "@/ui/ways/places";
import { useOwnClose } from "@/ui/windows/useOwnClose";
import { castleActions, openRally } from "./castleActions";
import { CastlePicture } from "./CastlePicture";
import { ActionRow, MEDAL, MedallionCard } from "./MedallionCard";
import { PlaceButtons } from "./PlaceButtons";
import { ShieldPicker } from "./ShieldPicker";

type Props = {
  castle: WorldObject;
  onAttack: () => void;
  onHelp: (purpose: Purpose | "supply", rally?: Rally) => void;
  onClose: () => void;
};

/** One Playhouse on the map: whose it is, and what can be done with it. */
export function CastleModal(props: Props) {
  // Until the player is loaded nothing is drawn. CastleCard can therefore take me as given and
  // call its hooks without a check in between.
  const me = useGame((game) => game.me);
  return me && <CastleCard me={me} {...props} />;
}

function CastleCard({ me, castle, onAttack, onHelp, onClose }: Props & { me: PlayerState }) {
  const { x, y, ownerId, ownerName } = castle;
  const relation = castleRelation(castle, me);
  const biome = useGame(({ biomes }) => biomeOf(biomes, x, y));
  const [picking, setPicking] = useState(false);
  // The last measured height of the picture. The picker takes at least this height when it
  // replaces the picture, so the buttons below don't move up.
  const [pictureHeight, setPictureHeight] = useState(0);
  const [helpers, setHelpers] = useState(false);
  const rallies = useGame((game) => game.rallies);
  // Runs when the card opens and again when the relation changes, for instance after the player
  // joins the owner's clan. The answer arrives through the store, and the new rallies then give a
  // new list of actions.
  useEffect(() => {
    if (relation === "clanMate") useGame.getState().loadRallies();
  }, [relation]);

  const now = useNow();
  const { peek, peeking, warning } = usePeek(castle.id, onClose);
  // While a peek is under way its button is locked, which keeps a second press from sending
  // another. A button that castleActions has already disabled stays so.
  const actions = castleActions(castle, me, rallies, now).map((action) =>
    action.name === "peek" ? { ...action, disabled: action.disabled || peeking } : action,
  );
  // Names without a case of their own fall to the default and reach onHelp unchanged, so a new
  // action in castleActions ends up there unless it gets a case here.
  const act = (name: (typeof actions)[number]["name"]) => {
    switch (name) {
      case "shield":
        // A second press on the same button brings the picture back.
        return setPicking(!picking);
      case "helpers":
        return setHelpers(true);
      case "enter":
        return openPlace("city");
      case "bag":
        return openPlace("items");
      case "letter":
        // A castle without an owner id has nobody to write to, so the press does nothing.
        return ownerId != null && openLetters(ownerId);
      case "peek":
        return peek();
      case "attack":
        return onAttack();
      case "rallyJoin":
        // The rally is looked up at the press, from the same rallies and now that the buttons were
        // built with.
        return onHelp(name, openRally(rallies, castle, now));
      default:
        return onHelp(name);
    }
  };
  return (
    <MedallionCard
      medallion={
        <Pressy
          accessibilityRole="button"
          accessibilityLabel="Their profile"
          onPress={() => ownerId != null && openLord(ownerId)}
        >
          <Avatar avatar={castle.avatar} size={MEDAL} />
        </Pressy>
      }
      title={ownerName ?? "Unknown player"}
      subtitle={
        <>
          <T display light size={18} style={s.power}>
            {`⚡ ${formatNumber(castle.power ?? 0)}`}
          </T>
          <ClanLine castle={castle} me={me} />
        </>
      }
      left={<PlaceButtons pin={pinFor(castle, castle)} />}
      actions={<ActionRow actions={actions} onPress={act} />}
      location={`${BIOME_INFO[biome].name} X: ${x} Y: ${y}`}
      share={{ label: `${ownerName ?? "A"}'s Playhouse`, x, y }}
      onClose={onClose}
    >
      {warning}
      {helpers && <HelpersSheet onClose={() => setHelpers(false)} />}
      {picking ? (
        // the button that led here stays under the finger
        <View style={[s.picker, { minHeight: pictureHeight }]}>
          <ShieldPicker onDone={onClose} />
        </View>
      ) : (
        <View onLayout={({ nativeEvent }) => setPictureHeight(nativeEvent.layout.height)}>
          <CastlePicture castle={castle} me={me} biome={biome} now={now} />
        </View>
      )}
    </MedallionCard>
  );
}

/** Peeking at a Playhouse costs the player's own shield: then they are asked first. */
function usePeek(targetId: number, onClose: () => void) {
  // The hook returns the warning as an element, and the card only has to place it. It is false
  // while nothing is asked, which React draws as nothing.
  const shielded = useShielded();
  const [asking, setAsking] = useState(false);
  const [peeking, run] = useBusy();
  const closeOwn = useOwnClose(onClose);
  // Closes the question first, then waits for the answer. The card closes only if scout reports
  // success; after a failure it stays open and the button works again.
  const send = () =>
    run(async () => {
      setAsking(false);
      if (await useGame.getState().scout(targetId)) closeOwn();
    });
  return {
    peeking,
    // With a shield up the press only opens the question, and send runs from its confirm button.
    // Without one it sends at once.
    peek: () => (shielded ? setAsking(true) : void send()),
    warning: asking && (
      <ShieldWarning action="scout" onConfirm={send} onCancel={() => setAsking(false)} />
    ),
  };
}

/** The map knows a clan by its tag; the whole name stands on the owner's card. */
function ClanLine({ castle, me }: { castle: WorldObject; me: PlayerState }) {
  const { ownerId, clanId, clanTag } = castle;
  const own = ownerId === me.id;
  // Only a stranger with both an owner and a clan needs a lookup. In the other cases the path is
  // null, because a hook can't be skipped.
  const known = !own && ownerId != null && clanId != null;
  const { reply: lord } = useAnswer<LordCard>(known ? `/lords/${ownerId}` : null);
  // The player's own clan comes whole from me. For others the tag shows at once and the name
  // follows with the reply.
  const clan = own ? me.clan : clanTag ? { tag: clanTag, name: lord?.clan?.name } : null;
  // Before the name is there the text would be "[ABC] " with a space at its end, which trim takes
  // away.
  const text = clan ? `[${clan.tag}] ${clan.name ?? ""}`.trim() : "Not in a clan";
  return (
    <T bold size={14} numberOfLines={1} style={s.clan}>
      {`🐝 ${text}`}
    </T>
  );
}

const s = StyleSheet.create({
  picker: { justifyContent: "center" },
  power: { color: colors.gold },
  clan: { color: colors.cream },
});
