/*
 * Edits a clan's name, tag, description and whether it is public. The form starts as a copy of the
 * clan, ClanForm changes that copy, and Save sends all of it as one settings action, closing the
 * sheet on success.
 */
import { useState } from "react";
import { useGame } from "@/client/game";
import type { ClanView } from "@/client/records/clans";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { Sheet } from "@/ui/windows/Sheet";
import { useOwnClose } from "@/ui/windows/useOwnClose";
import { ClanForm } from "./ClanForm";
import { isNamed } from "./formRules";

type Props = { clan: ClanView; onClose: () => void };

export function SettingsSheet({ clan, onClose }: Props) {
  // The function runs on the first render alone, so a clan that is refreshed meanwhile doesn't
  // overwrite what is being typed.
  const [form, setForm] = useState(() => {
    const { name, tag, description, public: open } = clan;
    return { name, tag, description: description ?? "", public: open };
  });
  const [busy, run] = useBusy();
  const closeThis = useOwnClose(onClose);
  const save = () =>
    run(async () => {
      if (await useGame.getState().clanAction("settings", form)) closeThis();
    });
  const button = <Button title="Save" disabled={!isNamed(form)} busy={busy} onPress={save} />;
  return (
    <Sheet visible title="Clan settings" icon="⚙️" footer={button} onClose={onClose}>
      <ClanForm value={form} onChange={setForm} />
    </Sheet>
  );
}
