/*
 * Lays out the contents of three shop tabs, each as a fragment of sections stacked in reading
 * order. The sections for chests and bundles get at most a title and a row or shelf name from
 * here, while Sparkle and clan packs are mapped from the lists in the rules, one card per pack. No
 * state is kept here and no props come in, so what changes on a shelf changes inside its sections.
 */
import { StyleSheet, View } from "react-native";
import { CLAN_PACKS, SPARKLE_PACKS } from "@/rules";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { space } from "@/ui/theme";
import { ChestRow } from "./chests/ChestRow";
import { DailyChests } from "./chests/DailyChests";
import { KeyChestShelf } from "./chests/KeyChestShelf";
import { BundleShelf } from "./offers/BundleShelf";
import { ClanPackCard } from "./offers/ClanPackCard";
import { PackCard } from "./offers/PackCard";
import { Grid } from "./store/Grid";
import { StoreSection } from "./store/StoreSection";
import { storeStyles } from "./store/storeStyles";

export function LimitedShelf() {
  // The pack cards need a width in points, so the grid hands it to a function once it has measured
  // itself; until then the section shows its banner over an empty grid.
  return (
    <>
      <DailyChests />
      <KeyChestShelf />
      <BundleShelf title="Special offers" />
      <StoreSection title="Sparkles">
        <Grid>
          {(width) =>
            SPARKLE_PACKS.map((pack) => <PackCard key={pack.id} pack={pack} width={width} />)
          }
        </Grid>
      </StoreSection>
      <View style={s.row}>
        <Icon name="gems" size={36} />
        <T size={13} style={s.note}>
          Sparkles never run out and can never be snatched. They buy boxes, speedups and shields in
          your bag. You can also win them on the map and from tasks.
        </T>
      </View>
    </>
  );
}

export function ResourcesShelf() {
  return (
    <>
      <BundleShelf shelf="resources" title="Treat crates" />
      <StoreSection title="Treat swaps" color="green">
        <ChestRow row="swap" />
        <T center size={13} style={s.pale}>
          Swap a pile of one treat for boxes of the other two, plus a few surprises. Each swap once
          a day.
        </T>
      </StoreSection>
    </>
  );
}

export function ClanShelf() {
  // These packs come from the same list that gives the clan tab its badge ids, so a pack added
  // there shows up in both.
  return (
    <>
      <StoreSection title="Clan milk parties" color="green">
        {CLAN_PACKS.map((pack) => (
          <ClanPackCard key={pack.id} pack={pack} />
        ))}
      </StoreSection>
      <BundleShelf shelf="clan" title="Clan offers" />
    </>
  );
}

/**
 * The shared note style is flattened to a plain object so that it can be spread into this one.
 */
const s = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: space.sm },
  note: { flex: 1, ...StyleSheet.flatten(storeStyles.note) },
  pale: { color: "#aab4cc" },
});
