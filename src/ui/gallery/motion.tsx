/*
 * Shows the animation wrappers around small sprites: one shelf for the motions of pieces that
 * stay, one for entrances. An entrance belongs to the mounting of its piece, so the AGAIN button
 * makes the second shelf mount anew.
 */
import { useState } from "react";
import { View } from "react-native";
import { Button } from "../controls/buttons";
import { BounceIn, Bob, Fidget, Hop, PopIn, Pressy } from "../motion/anim";
import { Picture } from "../pictures/Picture";
import { HERO_SPRITES, TROOP_SPRITES, type Sprite } from "../pictures/sprites";
import { Shelf } from "./parts/Shelf";

/**
 * The height is fixed at 80 and the width follows the sprite's aspect, so nothing is stretched: an
 * aspect of 0.75 gives a width of 60.
 */
function Baby({ sprite: { source, aspect } }: { sprite: Sprite }) {
  return <Picture source={source} style={{ height: 80, width: 80 * aspect }} />;
}

export default function Motion() {
  // Serves as the `key` of the row of entrances. With a new key React throws the old row away and
  // mounts a fresh one, delays included; without it AGAIN would merely render the same row.
  const [round, setRound] = useState(0);
  return (
    <>
      <Shelf title="Pressed, breathing, marching, fidgeting">
        <Pressy>
          <Baby sprite={TROOP_SPRITES.recruit} />
        </Pressy>
        <Bob>
          <Baby sprite={TROOP_SPRITES.defender} />
        </Bob>
        <Hop>
          <Baby sprite={TROOP_SPRITES.soldier} />
        </Hop>
        <Fidget>
          <Baby sprite={TROOP_SPRITES.hunter} />
        </Fidget>
      </Shelf>
      <Shelf title="Entrances">
        <View key={round} style={{ flexDirection: "row", gap: 12 }}>
          <PopIn>
            <Baby sprite={HERO_SPRITES.wayfarer} />
          </PopIn>
          <PopIn delay={300}>
            <Baby sprite={HERO_SPRITES.ranger} />
          </PopIn>
          <BounceIn delay={500}>
            <Baby sprite={HERO_SPRITES.bee} />
          </BounceIn>
        </View>
        <Button small title="AGAIN" onPress={() => setRound(round + 1)} />
      </Shelf>
    </>
  );
}
