/*
 * Shows the card of an empty tile and lets the player move the castle to it. LandModal works out
 * biome, level and any reason against floating, and Float owns the steps of the move. These go
 * from a first press to a confirming one, then through the shield warning if a shield is up, and
 * at last to useItem. Only a successful answer closes the card and moves the map.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import type { Tile } from "@/client/records/world";
import { biomeOf } from "@/client/world/biomeGrid";
import { pinFor } from "@/marches/places/pins";
import { ShieldWarning } from "@/marches/shield/ShieldWarning";
import { useShielded } from "@/marches/shield/useShielded";
import { areaLevel, BIOME_INFO, floatBlocker } from "@/rules";
import { useBusy } from "@/ui/controls/useBusy";
import { Disc } from "@/ui/pictures/Disc";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { useOwnClose } from "@/ui/windows/useOwnClose";
import { ActionRow, MEDAL, MedallionCard } from "./MedallionCard";
import { PlaceButtons } from "./PlaceButtons";

type Props = { tile: Tile; onClose: () => void };

/** A tile where nothing stands: the Playhouse can float there. */
export function LandModal({ tile, onClose }: Props) {
  const { x, y } = tile;
  const me = useGame((game) => game.me);
  const biome = useGame(({ biomes }) => biomeOf(biomes, x, y));
  const { name, emoji } = BIOME_INFO[biome];
  // The hooks above must run on each render, so the check for a missing player comes after them.
  if (!me) return null;
  return (
    <MedallionCard
      medallion={
        <Disc size={MEDAL} color="#7a4a2c" rim={colors.gold} rimWidth={5}>
          <Glyph icon={emoji} size={59} />
        </Disc>
      }
      title={name}
      subtitle={
        <T display light size={18} style={s.place}>
          {`X: ${x} Y: ${y} · ⭐ Lv ${areaLevel(x, y)}`}
        </T>
      }
      left={<PlaceButtons pin={pinFor(null, tile, biome)} />}
      actions={<Float me={me} tile={tile} blocker={floatBlocker(biome, me)} onClose={onClose} />}
      share={{ label: name, x, y }}
      onClose={onClose}
    />
  );
}

/**
 * A blocker is the text that says why the Playhouse can't float here; null means that it can.
 */
type FloatProps = Props & { me: PlayerState; blocker: string | null };

/** Sends the Playhouse here by Magic Balloon. The second press does it. */
function Float({ me, tile, blocker, onClose }: FloatProps) {
  const balloons = me.items.teleport ?? 0;
  const shielded = useShielded();
  const [confirming, setConfirming] = useState(false);
  const [asking, setAsking] = useState(false);
  const [busy, run] = useBusy();
  // The card closes first, and then the map turns to the castle.
  const follow = useOwnClose(() => {
    onClose();
    // where the balloon lifts off
    useGame.getState().focusTile(me.castleX, me.castleY);
  });

  // Reached from the second press or from the warning's confirm button, so the warning is closed
  // in both cases. If useItem fails the card stays, and confirming stays set: the next press tries
  // again without asking anew.
  const float = () =>
    run(async () => {
      setAsking(false);
      if (await useGame.getState().useItem("teleport", { x: tile.x, y: tile.y })) follow();
    });
  // Each press goes one step further. The first only changes the label and shows the question. The
  // next one floats, or opens the warning if a shield is up, and then the warning's own button
  // calls float.
  const press = () => {
    if (!confirming) setConfirming(true);
    else if (shielded) setAsking(true);
    else float();
  };
  const question = `Float your Playhouse here by balloon? This uses 1 Magic Balloon (${balloons} left).`;
  // A blocker takes the place of the question, and it also disables the button. With neither, no
  // line is drawn.
  const line = blocker ?? (confirming ? question : null);
  return (
    <View style={s.float}>
      {line && (
        <T bold center size={14} style={blocker ? s.blocker : s.question}>
          {line}
        </T>
      )}
      <ActionRow
        actions={[
          {
            name: "float",
            icon: "🔮",
            label: confirming ? "CONFIRM!" : "FLOAT HERE",
            color: confirming ? "purple" : undefined,
            badge: balloons > 0 ? `×${balloons}` : undefined,
            disabled: busy || blocker !== null,
          },
        ]}
        onPress={press}
      />
      {asking && (
        <ShieldWarning action="teleport" onConfirm={float} onCancel={() => setAsking(false)} />
      )}
    </View>
  );
}

/**
 * The colour tells the two kinds of line apart: red for a blocker, navy for the question.
 */
const s = StyleSheet.create({
  place: { color: colors.gold },
  float: { gap: space.sm },
  blocker: { color: colors.redDark },
  question: { color: colors.navy },
});
