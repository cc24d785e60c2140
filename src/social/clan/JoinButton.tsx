import { StyleSheet } from "react-native";
import type { JoinResult } from "@/client/actions/clans";
import { useGame } from "@/client/game";
import type { ClanView } from "@/client/records/clans";
import { CLAN_MAX_MEMBERS } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";

type Props = {
  clan: ClanView;
  /** The big one on the clan's own card, which takes a request back also where no room is left. */
  onCard?: boolean;
  onJoin?: (result: JoinResult | null) => void;
};

/** Joins a public clan, asks to join a private one, or takes the request back. */
export function JoinButton({ clan, onCard = false, onJoin }: Props) {
  const { id, members, requested = false, public: open } = clan;
  const [busy, run] = useBusy();
  const full = members >= CLAN_MAX_MEMBERS;
  const title = () => {
    if (full) return "FULL";
    if (requested) return onCard ? "ASKED (TAP TO TAKE BACK)" : "ASKED";
    if (open) return "JOIN";
    return onCard ? "ASK TO JOIN" : "ASK";
  };
  return (
    <Button
      small={!onCard}
      variant={requested ? "white" : open ? "go" : "info"}
      title={title()}
      disabled={full && !(onCard && requested)}
      busy={busy}
      style={onCard && s.wide}
      onPress={() => run(async () => onJoin?.(await useGame.getState().joinClan(id, requested)))}
    />
  );
}

const s = StyleSheet.create({ wide: { minWidth: 200, alignSelf: "center" } });
