import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { JoinResult } from "@/client/actions/clans";
import { useGame } from "@/client/game";
import type { ClanView } from "@/client/records/clans";
import { tryAgain } from "@/client/server/tryAgain";
import { CLAN_MAX_MEMBERS } from "@/rules";
import { Field } from "@/ui/controls/Field";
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
  const [clans, setClans] = useState<ClanView[] | null>(null);

  useEffect(() => {
    let latest = true;
    const look = async () => {
      if (!latest) return true;
      const found = await useGame.getState().findClans(search);
      if (latest) setClans(found);
      return !!found;
    };
    const timer = setTimeout(async () => (await look()) || tryAgain(look), TYPING_MS);
    return () => {
      latest = false;
      clearTimeout(timer);
    };
  }, [search]);

  const replace = (clan: ClanView) =>
    setClans((list) => list && list.map((one) => (one.id === clan.id ? clan : one)));
  const joined = (clan: ClanView) => (result: JoinResult | null) => {
    const requested = result === "requested";
    if (requested) useGame.getState().showToast(`Asked to join ${clan.name}`, "info");
    if (result) replace({ ...clan, requested });
  };

  return (
    <Page>
      <Field placeholder="Search by name or tag" value={search} onChange={setSearch} />
      {!clans && <Notice>Looking…</Notice>}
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
          right={<JoinButton clan={clan} onJoin={joined(clan)} />}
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
