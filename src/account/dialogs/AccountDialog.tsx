/*
 * Turns the record of which account dialog is open into that dialog, fed with the current player.
 * The parent owns `open`: a dialog ends through `onClose`, and the email dialog moves on to the
 * unlink one through `onOpen`.
 */
import { useGame } from "@/client/game";
import type { Method } from "../accountRules";
import { DeleteDialog } from "./DeleteDialog";
import { EmailDialog } from "./EmailDialog";
import { PasswordDialog } from "./PasswordDialog";
import { SignOutDialog } from "./SignOutDialog";
import { UnlinkDialog } from "./UnlinkDialog";

/** Each opening is a record of its own, so that it can be told from a later one of the same dialog. */
export type OpenDialog =
  { dialog: "email" | "password" | "signout" | "delete" } | { dialog: "unlink"; method: Method };

type Props = { open: OpenDialog; onOpen: (next: OpenDialog) => void; onClose: () => void };

export function AccountDialog({ open, onOpen, onClose }: Props) {
  // Subscribed rather than read once, so that a changed account reaches the open dialog;
  // EmailDialog waits for that when an answer got lost.
  const me = useGame((game) => game.me);
  if (!me) return null;
  switch (open.dialog) {
    case "email": {
      const unlink = () => onOpen({ dialog: "unlink", method: "email" });
      return <EmailDialog me={me} onClose={onClose} onUnlink={unlink} />;
    }
    case "password":
      return <PasswordDialog onClose={onClose} />;
    case "unlink":
      return <UnlinkDialog me={me} method={open.method} onClose={onClose} />;
    case "signout":
      return <SignOutDialog me={me} onClose={onClose} />;
    case "delete":
      return <DeleteDialog me={me} onClose={onClose} />;
  }
}
