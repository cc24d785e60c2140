/*
 * Shows a sheet about one player that moves from a menu to a choice of reasons and, once a report
 * has been accepted, to the thanks. Blocking and unblocking start from the menu, and blocking also
 * from the thanks page. Both kinds of request go through one `run`, whose `busy` marks the
 * buttons. Whether the player is blocked is read live from the store, while page and reason belong
 * to the opened sheet and vanish when the target becomes null.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { REPORT_REASONS, type ReportReason } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { colors, radius, space } from "@/ui/theme";
import { openLord } from "@/ui/ways/places";
import { Sheet } from "@/ui/windows/Sheet";
import { useOwnClose } from "@/ui/windows/useOwnClose";

export type ReportTarget = {
  playerId: number;
  username: string;
  /** The line or the letter that the report is about, and its words. */
  chatId?: number;
  letterId?: number;
  text?: string;
};

type Props = {
  /** Open exactly while there is one. */
  target: ReportTarget | null;
  onClose: () => void;
  /** Offers the way to the player's card. */
  showCard?: boolean;
};

/** Where players report another one to the moderators, or block them. */
export function ReportSheet({ target, ...props }: Props) {
  // each opening has a state of its own, which late answers to an earlier one can't reach
  return target && <OpenedSheet target={target} {...props} />;
}

function OpenedSheet({ target, onClose, showCard = true }: Props & { target: ReportTarget }) {
  const { playerId, username: name, chatId, letterId, text } = target;
  const [page, setPage] = useState<"menu" | "reasons" | "thanks">("menu");
  // Stays undefined until a reason is picked; it outlives a refused report, so the player can
  // simply send again.
  const [reason, setReason] = useState<ReportReason>();
  const [busy, run] = useBusy();
  // For closing after an await, when this sheet may be gone and another open in its place. Presses
  // on the sheet itself can use `onClose` directly.
  const closeThis = useOwnClose(onClose);
  // Subscribed, so the buttons follow the list as it changes; with no `me` the player counts as
  // not blocked.
  const blocked = useGame(({ me }) => !!me?.blocked.includes(playerId));
  // Read without subscribing: these are actions to call, and a change to them need not draw the
  // sheet again.
  const { reportPlayer, blockPlayer, unblockPlayer, showToast } = useGame.getState();
  // Compared with null rather than by truth, so an id of 0 still counts. With both ids given, the
  // message wins.
  const subject = chatId != null ? "this message" : letterId != null ? "this letter" : name;

  const send = () =>
    run(async () => {
      // Backs up the disabled button, and narrows the type for the call below.
      if (!reason) return;
      if (await reportPlayer(playerId, reason, { chatId, letterId })) setPage("thanks");
    });

  const toggleBlock = () =>
    run(async () => {
      // `blocked` is the value from the render in which the button was pressed. It stays the same
      // across the await, so the news below tells what was asked for, even if the store's list has
      // changed by then.
      const done = await (blocked ? unblockPlayer(playerId) : blockPlayer(playerId));
      // A refusal shows no news here and leaves the sheet open.
      if (!done) return;
      const news = blocked
        ? `${name} is unblocked`
        : `${name} is blocked: you won't see their chat or get their letters`;
      showToast(news, "info");
      // On the thanks page the sheet stays, so that blocking doesn't sweep away the thanks; from
      // the menu, the deed is done and it closes.
      if (page !== "thanks") closeThis();
    });

  if (page === "thanks") {
    // Once the player is blocked only Done is left, as this page offers no way to unblock.
    const buttons = (
      <>
        {!blocked && (
          <Button
            variant="secondary"
            icon="🚫"
            title={`Block ${name} too`}
            busy={busy}
            onPress={toggleBlock}
          />
        )}
        <Button title="Done" onPress={onClose} />
      </>
    );
    return (
      <Sheet visible title={name} icon="💌" footer={buttons} onClose={onClose}>
        <T center>
          Thank you for keeping the Rizidevizur friendly! Our moderators will take a look.
        </T>
      </Sheet>
    );
  }

  if (page === "reasons") {
    const button = (
      <Button variant="danger" title="Send report" disabled={!reason} busy={busy} onPress={send} />
    );
    return (
      <Sheet visible title={`Report ${name}`} icon="🚩" footer={button} onClose={onClose}>
        {!!text && <Quote text={text} />}
        <T center>{"What's wrong? Our moderators read every report."}</T>
        <Reasons value={reason} onChange={setReason} />
      </Sheet>
    );
  }

  return (
    <Sheet visible title={name} icon="🚩" onClose={onClose}>
      {!!text && <Quote text={text} />}
      {showCard && (
        <Button
          variant="info"
          icon="👤"
          title="See their player card"
          onPress={() => openLord(playerId)}
        />
      )}
      <Button
        variant="danger"
        icon="🚩"
        title={`Report ${subject}`}
        onPress={() => setPage("reasons")}
      />
      <Button
        variant="secondary"
        icon={blocked ? "🤝" : "🚫"}
        title={`${blocked ? "Unblock" : "Block"} ${name}`}
        busy={busy}
        onPress={toggleBlock}
      />
      <T dim center size={12}>
        {"Blocking hides their chat from you and stops their letters. They aren't told."}
      </T>
    </Sheet>
  );
}

function Quote({ text }: { text: string }) {
  return (
    <View style={s.quote}>
      <T numberOfLines={4}>{`“${text}”`}</T>
    </View>
  );
}

type ReasonsProps = { value?: ReportReason; onChange: (reason: ReportReason) => void };

function Reasons({ value, onChange }: ReasonsProps) {
  return (
    <View role="radiogroup" style={s.reasons}>
      {REPORT_REASONS.map(({ key, name }) => {
        // With no value yet no key matches, so every reason starts unchosen.
        const chosen = key === value;
        return (
          <Pressy
            key={key}
            role="radio"
            aria-checked={chosen}
            squish={0.97}
            style={[s.reason, chosen && s.chosen]}
            onPress={() => onChange(key)}
          >
            <T bold style={chosen && s.chosenText}>{`${chosen ? "●" : "○"} ${name}`}</T>
          </Pressy>
        );
      })}
    </View>
  );
}

const s = StyleSheet.create({
  quote: {
    padding: space.sm,
    borderLeftWidth: 5,
    borderLeftColor: colors.red,
    borderRadius: radius.sm,
    backgroundColor: colors.white,
  },
  reasons: { gap: space.sm },
  reason: {
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: space.md,
    borderRadius: radius.md,
    borderWidth: 2.5,
    borderColor: colors.parchmentDeep,
    backgroundColor: colors.parchmentDark,
  },
  chosen: { borderColor: colors.redDark, backgroundColor: colors.red },
  chosenText: { color: colors.white },
});
