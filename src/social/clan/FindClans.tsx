/*
 * Searches clans by name or tag and lets the player join or ask from each row. Typed text becomes
 * a request path after a short pause, and useAnswer loads whatever the path names. Results of the
 * join buttons are kept beside the reply, not written into it, and laid over each row when it is
 * drawn.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { JoinResult } from "@/client/actions/clans";
import { useGame } from "@/client/game";
import type { ClanView } from "@/client/records/clans";
import { mayBeDone, showFailure } from "@/client/server/failures";
import { useAnswer } from "@/client/useAnswer";
import { CLAN_MAX_MEMBERS } from "@/rules";
import { Field } from "@/ui/controls/Field";
import { useHeld } from "@/ui/controls/useHeld";
import { ClanBadge } from "@/ui/pictures/ClanBadge";
import { RowCard } from "@/ui/RowCard";
import { formatCompact } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { Notice, Page } from "../Page";
import { JoinButton } from "./JoinButton";

/** How long players pause before a search is worth sending. */
const TYPING_MS = 250;

export function FindClans() {
  const [search, setSearch] = useState("");
  // Trails behind search: the field shows every key at once, while the request follows this value.
  const [asked, setAsked] = useState("");
  useEffect(() => {
    // Each key cancels the timer before it. If "be" grows to "bears" within 250 ms, only "bears"
    // is sent.
    const timer = setTimeout(() => setAsked(search), TYPING_MS);
    return () => clearTimeout(timer);
  }, [search]);

  // Encoding keeps signs such as & or ? inside the search value; "?" becomes %3F.
  const path = `/clans?search=${encodeURIComponent(asked)}`;
  const { reply, error, loading } = useAnswer<ClanView[]>(path);
  const clans = useHeld(reply, loading);
  useEffect(() => {
    if (error) showFailure(error);
  }, [error]);

  /** What the player has asked for since the search. */
  const [requests, setRequests] = useState(new Map<ClanView, boolean>());
  // The map is keyed by the clan object, not its id. A new reply brings new objects, so old
  // entries no longer match and the server's own requested value counts again.
  const joined = (clan: ClanView) => (result: JoinResult | null) => {
    const requested = result === "requested";
    if (requested) useGame.getState().showToast(`Asked to join ${clan.name}`, "info");
    // Copies the map because React skips a state that is the same object. A null result leaves the
    // row as it was.
    if (result) setRequests((known) => new Map(known).set(clan, requested));
  };

  // Without a list, an error for which mayBeDone is false shows its own message; otherwise the
  // notice stays at "Looking…". A loaded but empty list picks its words by whether anything was
  // typed.
  return (
    <Page>
      <Field placeholder="Search by name or tag" value={search} onChange={setSearch} />
      {!clans && <Notice>{error && !mayBeDone(error) ? error.message : "Looking…"}</Notice>}
      {clans?.length === 0 && (
        <Notice>
          {search ? "No clan by that name." : "No clans yet. Be the first to start one!"}
        </Notice>
      )}
      {clans?.map((clan) => (
        <RowCard
          key={clan.id}
          picture={<ClanBadge tag={clan.tag} size={52} />}
          title={
            <T display size={16} numberOfLines={1} style={s.name}>
              {clan.name}
            </T>
          }
          note={<About clan={clan} />}
          right={
            <JoinButton
              clan={{ ...clan, requested: requests.get(clan) ?? clan.requested }}
              onJoin={joined(clan)}
            />
          }
        />
      ))}
    </Page>
  );
}

function About({ clan }: { clan: ClanView }) {
  const { leader, members, power, description } = clan;
  const facts = [
    `👑 ${leader}`,
    `👥 ${members}/${CLAN_MAX_MEMBERS}`,
    `💪 ${formatCompact(power)}`,
    clan.public ? "Public" : "🔒 Private",
  ];
  // The dot belongs to the fact before it, so a wrapped line never begins with one: "👑 Bo ·" comes
  // first and "🔒 Private" ends without a dot.
  return (
    <>
      <View style={s.facts}>
        {facts.map((fact, i) => (
          <T key={i} bold dim size={12} numberOfLines={1}>
            {i < facts.length - 1 ? `${fact} ·` : fact}
          </T>
        ))}
      </View>
      {!!description && (
        <T size={12} numberOfLines={2}>
          {description}
        </T>
      )}
    </>
  );
}

const s = StyleSheet.create({
  name: { color: colors.heading },
  // each fact stays in one piece
  facts: { flexDirection: "row", flexWrap: "wrap", columnGap: 4 },
});
