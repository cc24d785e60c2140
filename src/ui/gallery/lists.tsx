/*
 * Shows the pieces that lists are made of: row cards in several forms, clan badges, discs, count
 * badges, tags, stars and heroes. Nearly everything is fixed example data, with empty handlers
 * where a piece should merely be pressable. The one thing that changes is the row that can be
 * answered away.
 */
import { useState } from "react";
import { View } from "react-native";
import { HEROES } from "@/rules";
import { Button } from "../controls/buttons";
import { CountBadge } from "../CountBadge";
import { KeptRow } from "../KeptRow";
import { Avatar } from "../pictures/Avatar";
import { ClanBadge } from "../pictures/ClanBadge";
import { Disc } from "../pictures/Disc";
import { HeroPicture } from "../pictures/HeroPicture";
import { Stars } from "../pictures/Stars";
import { RowCard } from "../RowCard";
import { Tag } from "../Tag";
import { Glyph } from "../text/Glyph";
import { T } from "../text/Text";
import { colors } from "../theme";
import { Shelf } from "./parts/Shelf";

/**
 * Each tag is drawn at 120, 52 and 40 points. `flatMap` puts the nine badges into one flat list,
 * where a tag comes up three times, so the key joins tag and size, as in "BED52".
 */
const TAGS = ["ZZ", "BED", "ZZZZ"];

export default function Lists() {
  // Goes one way: the ✖ button sets it to false and nothing here sets it back, so the row returns
  // only when the page is mounted anew. The card stays a child of `KeptRow` either way, which is
  // told by `here` and decides itself what to show.
  const [here, setHere] = useState(true);
  // The count of 120 is passed twice, once inline without a limit and once with `most` at 99. The
  // heroes come from the `HEROES` table; the last one is made up on the spot and brings an emoji
  // along.
  return (
    <>
      <RowCard
        picture={<ClanBadge tag="ZZZ" size={52} />}
        title="Sleepy Bears"
        note="👑 Little Revura · 👥 12/50 · 💪 1.2M · Public"
        right={<Button small title="JOIN" />}
      />
      <RowCard
        golden
        picture={<Avatar avatar="king" size={52} />}
        title="Little Revura"
        note="You: sleep well, and see you at the crib"
        right={<CountBadge inline count={120} />}
        onPress={() => {}}
      />
      <KeptRow here={here}>
        <RowCard
          picture={<Avatar avatar="archer" size={52} />}
          title="Answered, and still in its place"
          right={<Button small variant="danger" title="✖" onPress={() => setHere(false)} />}
        />
      </KeptRow>
      <Shelf title="Clan badges">
        {[120, 52, 40].flatMap((size) =>
          TAGS.map((tag) => <ClanBadge key={`${tag}${size}`} tag={tag} size={size} />),
        )}
      </Shelf>
      <Shelf title="Discs, badges, tags, stars">
        <View>
          <Disc size={52} color="#3c4c63" rim={colors.gold}>
            <Glyph icon="⚔️" size={28} />
          </Disc>
          <CountBadge count={120} most={99} />
        </View>
        <Disc size={40} color={colors.green}>
          <Glyph icon="🛒" size={22} />
        </Disc>
        <Tag text="YOU" color={colors.purple} />
        <Tag text="On a trip" color={colors.goldDark} />
        <Stars reached={2} of={3} />
        <Stars reached={4} of={9} size={15} />
      </Shelf>
      <Shelf title="Heroes, and one whom this app has no picture of">
        {Object.keys(HEROES).map((template) => (
          <HeroPicture key={template} hero={{ template }} height={90} />
        ))}
        <HeroPicture hero={{ template: "moonBaby", emoji: "🌙" }} height={90} />
      </Shelf>
      <T light onPress={() => {}}>
        A text that leads somewhere ›
      </T>
    </>
  );
}
