/*
 * Lists the groups of helpers at the player's Playhouse, with the beds they take, and sends them
 * home singly or together. Guests and beds are read from the game store; the list can stand in its
 * own sheet or, compact, inside another view. Both ways home go through the store's sendGuestHome,
 * which answers whether it worked, and a toast follows a success. While everybody is being sent
 * home, the buttons of the single groups are disabled.
 */
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useNow } from "@/client/live";
import { haptic } from "@/client/phone/haptics";
import type { Guest } from "@/client/records/player";
import { SLEEPOVER_PER_LEVEL, troopCount } from "@/rules";
import { Button } from "@/ui/controls/buttons";
import { useArmed } from "@/ui/controls/useArmed";
import { useBusy } from "@/ui/controls/useBusy";
import { KeptRow, useKeptRows } from "@/ui/KeptRow";
import { ProgressBar } from "@/ui/meters";
import { Paper } from "@/ui/panels";
import { Avatar } from "@/ui/pictures/Avatar";
import { formatDuration, formatNumber, unbroken } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { Sheet } from "@/ui/windows/Sheet";

/**
 * One shared array, so that a player without guests gives the same reference on each render
 * instead of a fresh empty list.
 */
const NOBODY: Guest[] = [];

export function HelpersSheet({ onClose }: { onClose: () => void }) {
  return (
    <Sheet visible title="Helpers" icon="🛌" onClose={onClose}>
      <HelpersList />
    </Sheet>
  );
}

/** The clan mates' babies who guard the Playhouse or are on their way to it. */
export function HelpersList({ compact = false }: { compact?: boolean }) {
  const guests = useGame(({ me }) => me?.guests) ?? NOBODY;
  const beds = useGame(({ me }) => me?.helperRoom ?? 0);
  const [sendingAll, run] = useBusy();
  // Rows are matched by marchId and carry a here flag, which lets KeptRow treat a group that has
  // left differently from one that is present.
  const rows = useKeptRows(guests, ({ marchId }) => marchId);
  // Asks the kept rows, not the guests, so the compact list stays while a row is still held for a
  // group that has just gone.
  if (compact && rows.length === 0) return null;
  return (
    <View style={s.list}>
      <Beds used={bedsUsed(guests)} beds={beds} explained={!compact} />
      <KeptRow here={guests.length > 1}>
        <SendAll
          groups={guests.length}
          busy={sendingAll}
          onSend={() => run(() => sendAllHome(guests))}
        />
      </KeptRow>
      {rows.map(({ row, here }) => (
        <KeptRow key={row.marchId} here={here}>
          <Group guest={row} disabled={sendingAll} />
        </KeptRow>
      ))}
      {guests.length === 0 && (
        <T dim center size={14}>
          Nobody is helping guard your Playhouse right now. Clan mates can send babies with HELP
          GUARD on your Playhouse.
        </T>
      )}
    </View>
  );
}

/**
 * Counts babies, not groups, and includes those still on their way: two groups of 40 take 80 beds.
 */
export const bedsUsed = (guests: readonly Guest[]) =>
  guests.reduce((sum, { troops }) => sum + troopCount(troops), 0);

/**
 * Sends the groups one at a time, each waiting for the answer to the one before. It walks the list
 * as it was when the button was tapped. A refusal is skipped and does not stop the rest, so three
 * groups with one refused end in a toast for 2 groups.
 */
async function sendAllHome(guests: readonly Guest[]) {
  const { sendGuestHome, showToast } = useGame.getState();
  let sent = 0;
  for (const { marchId } of guests) if (await sendGuestHome(marchId)) sent++;
  // With nothing sent there is neither a buzz nor a toast.
  if (sent === 0) return;
  haptic("select");
  showToast(`🛌 ${sent} group${sent > 1 ? "s" : ""} of helpers heading home`, "info");
}

async function sendHome({ marchId, username }: Guest) {
  const { sendGuestHome, showToast } = useGame.getState();
  // A refused group ends quietly here; the toast would otherwise announce a trip that did not
  // start.
  if (!(await sendGuestHome(marchId))) return;
  haptic("select");
  showToast(`${username}'s babies are heading home`, "info");
}

/**
 * The bar shows used / beds, so 80 of 500 fills 0.16 of it in green. It turns red once the beds
 * are full or overfull. Zero beds would mean dividing by zero, so the bar is then held at 0, and
 * it is red because 0 >= 0.
 */
function Beds({ used, beds, explained }: { used: number; beds: number; explained: boolean }) {
  return (
    <Paper>
      <View style={s.line}>
        <T bold size={14} style={s.text}>
          🛏️ Helpers at your Playhouse
        </T>
        <T display size={15}>{`${formatNumber(used)} / ${formatNumber(beds)}`}</T>
      </View>
      <ProgressBar
        progress={beds > 0 ? used / beds : 0}
        color={used >= beds ? colors.red : colors.green}
      />
      {explained && (
        <T dim size={12}>
          {`A bigger Playhouse has more beds. Sleepover Rooms in the Research Lab (Playhouse Growth) add ${SLEEPOVER_PER_LEVEL} a level.`}
        </T>
      )}
    </Paper>
  );
}

type SendAllProps = { groups: number; busy: boolean; onSend: () => void };

/** Asks before it sends everybody away. */
function SendAll({ groups, busy, onSend }: SendAllProps) {
  // The first tap arms the button and changes its title; a further tap while it is armed runs
  // onSend. The timing that turns down hasty taps and drops the question again lies in useArmed.
  const [asking, ask] = useArmed();
  return (
    <Button
      icon="🏠"
      variant={asking ? "danger" : "secondary"}
      title={asking ? "Send them ALL home?" : `SEND ALL HOME (${groups})`}
      testID="send all home"
      busy={busy}
      onPress={() => ask(true, onSend)}
    />
  );
}

function Group({ guest, disabled }: { guest: Guest; disabled: boolean }) {
  const { avatar, username, troops, arrivesAt } = guest;
  // Each group has its own busy state, so sending one home does not hold up the others. The
  // disabled flag comes from the list and covers the time when all are being sent.
  const [busy, run] = useBusy();
  const babies = `${formatNumber(troopCount(troops))} babies`;
  return (
    <Paper style={s.group}>
      <View style={[s.line, s.guest]}>
        <Avatar avatar={avatar} size={42} />
        <View style={s.text}>
          <T bold numberOfLines={1}>
            {username}
          </T>
          {arrivesAt ? (
            <Arrival babies={babies} at={arrivesAt} />
          ) : (
            <T dim size={13}>{`${babies} · guarding`}</T>
          )}
        </View>
      </View>
      <Button
        small
        variant="secondary"
        title="SEND HOME"
        disabled={disabled}
        busy={busy}
        style={s.send}
        onPress={() => run(() => sendHome(guest))}
      />
    </Paper>
  );
}

function Arrival({ babies, at }: { babies: string; at: number }) {
  // Times are in milliseconds and formatDuration takes seconds: 60,000 ms left gives 60, shown as
  // 1m 00s. The clock hook sits in this component so that groups already on guard, which do not
  // mount it, have no countdown running. The unbroken text keeps the time from being split over
  // two lines.
  const left = unbroken(formatDuration((at - useNow(1000)) / 1000));
  return <T dim size={13}>{`${babies} · arrive in ${left}`}</T>;
}

const s = StyleSheet.create({
  list: { gap: space.sm },
  line: { flexDirection: "row", alignItems: "center", gap: space.sm },
  text: { flex: 1 },
  // the button goes below on narrow phones
  group: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  guest: { flexGrow: 1, flexBasis: 176 },
  send: { marginLeft: "auto" },
});
