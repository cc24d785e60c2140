/*
 * Searches for players and lists them with a button to adopt each. What is typed and what is
 * searched for are kept apart: only FIND or the keyboard's key turns the text into a query. Each
 * search mounts a new `Found`, which asks the server and drops those already adopted, while the
 * current view and candy decide what each button says.
 */
import { useState } from "react";
import { ActivityIndicator, StyleSheet } from "react-native";
import type { BuddyCard, BuddyView } from "@/client/records/buddies";
import { useAnswer } from "@/client/useAnswer";
import { Button } from "@/ui/controls/buttons";
import { Field } from "@/ui/controls/Field";
import { useKeptRows } from "@/ui/KeptRow";
import { useScaled } from "@/ui/scale";
import { formatNumber } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { DarkBox } from "../Facts";
import { Notice, Page } from "../Page";
import { adoptLabel, searchQuery } from "./adoptRules";
import { BuddyRow } from "./BuddyRow";

type Props = {
  view: BuddyView;
  /** What the player has to pay with. */
  candy: number;
  busy: boolean;
  onAdopt: (buddy: BuddyCard) => void;
};

/** Players to adopt: those that the player can afford, or those of a name. */
export function Adopt(props: Props) {
  const { view, candy } = props;
  const [text, setText] = useState("");
  // Opens with a search for an empty name, which goes by the candy at hand. The query is fixed
  // here, so candy spent later changes the buttons but starts no new search.
  const [search, setSearch] = useState(() => ({ count: 0, query: searchQuery("", candy) }));
  const scaled = useScaled();
  // The count is the key of `Found`, so it must rise even if the query is the same: that is what
  // makes a second FIND ask again.
  const find = () => setSearch({ count: search.count + 1, query: searchQuery(text, candy) });
  return (
    <Page>
      <DarkBox style={s.search}>
        <Field
          placeholder="Search by name (empty: what you can afford)"
          returnKeyType="search"
          value={text}
          onChange={setText}
          onSubmit={find}
          // the hint is long
          style={[s.field, !text && { fontSize: scaled(13) }]}
        />
        <Button small title="FIND" style={s.find} onPress={find} />
      </DarkBox>
      <T bold center size={13} style={s.pale}>
        {`Buddies ${view.buddies.length}/${view.slots} · you have ${formatNumber(candy)} candy`}
      </T>
      <Found key={search.count} query={search.query} {...props} />
    </Page>
  );
}

/** The answer to one search. */
function Found({ query, view, candy, busy, onAdopt }: Props & { query: string }) {
  const { reply, error } = useAnswer<BuddyCard[]>(`/buddies/search?${query}`);
  // Taken from the current view, so a player adopted a moment ago is filtered out without another
  // search.
  const owned = new Set(view.buddies.map(({ id }) => id));
  const found = (reply ?? []).filter(({ id }) => !owned.has(id));
  const rows = useKeptRows(found, ({ id }) => id);
  // An error without a reply ends the wait too, and then reads as an empty result.
  if (!reply && !error) return <ActivityIndicator color={colors.white} size="large" />;
  if (!rows.length) return <Notice>Nobody found.</Notice>;
  return rows.map(({ row: buddy, here }) => {
    // The label is also the rule: any text other than ADOPT names an obstacle and disables the
    // button.
    const label = adoptLabel(buddy, view, candy);
    return (
      <BuddyRow
        key={buddy.id}
        here={here}
        buddy={buddy}
        action={
          <Button
            small
            title={label}
            disabled={busy || label !== "ADOPT"}
            onPress={() => onAdopt(buddy)}
          />
        }
      />
    );
  });
}

/**
 * Spare width on a shared line goes 99 to 1 to the field; on a line of its own, either one fills
 * it.
 */
const s = StyleSheet.create({
  // on narrow phones the button goes below, or the field's hint would be cut
  search: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: space.sm },
  field: { flexGrow: 99, flexShrink: 1, flexBasis: 276, paddingHorizontal: 10 },
  find: { flexGrow: 1 },
  pale: { color: colors.pale },
});
