/*
 * Lets a player without a clan fill in a form and start one. The values live here and go through
 * ClanForm; the button waits for isNamed and stays busy while createClan runs.
 */
import { useState } from "react";
import { useGame } from "@/client/game";
import type { ClanForm as Form } from "@/client/records/clans";
import { CLAN_MAX_MEMBERS } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { Panel } from "@/ui/panels";
import { T } from "@/ui/text/Text";
import { Page } from "../Page";
import { ClanForm } from "./ClanForm";
import { isNamed } from "./formRules";

/**
 * Every new form starts from this one object, so edits have to produce a new form and never change
 * it in place.
 */
const EMPTY: Form = { name: "", tag: "", description: "", public: true };

export function CreateClan() {
  const [form, setForm] = useState(EMPTY);
  const [busy, run] = useBusy();
  return (
    <Page>
      <Panel>
        <ClanForm value={form} onChange={setForm} />
        <T dim center size={13}>
          {`Anyone can start a clan. You'll be its Leader, and up to ${CLAN_MAX_MEMBERS} lords can join.`}
        </T>
        <Button
          icon="🛡️"
          title="Start the clan"
          disabled={!isNamed(form)}
          busy={busy}
          onPress={() => run(() => useGame.getState().createClan(form))}
        />
      </Panel>
    </Page>
  );
}
