/*
 * Lists the player's own buddies under a box of totals, each with a DROP button that hands the
 * buddy to `onDrop`. Nothing is changed here: the caller runs the drop, sets `busy` meanwhile and
 * passes in a new view.
 */
import type { BuddyCard, BuddyView } from "@/client/records/buddies";
import { Button } from "@/ui/controls/buttons";
import { useKeptRows } from "@/ui/KeptRow";
import { formatNumber, unbroken } from "@/ui/text/format";
import { colors } from "@/ui/theme";
import { DarkBox, Fact } from "../Facts";
import { Notice, Page } from "../Page";
import { BiomeStats } from "./BiomeStats";
import { BuddyRow } from "./BuddyRow";

type Props = { view: BuddyView; busy: boolean; onDrop: (buddy: BuddyCard) => void };

export function MyBuddies({ view, busy, onDrop }: Props) {
  const { buddies, slots, help, cap } = view;
  // The cards are drawn from `rows`, which may still carry a buddy that is no longer `here`. The
  // count, the total and the empty notice read `buddies` instead, so such a leftover is not
  // counted. Prices of 1,000 and 250 make a total of 1,250, and an empty list makes 0.
  const rows = useKeptRows(buddies, ({ id }) => id);
  const value = buddies.reduce((sum, { price }) => sum + price, 0);
  return (
    <Page>
      <DarkBox>
        <Fact icon="🪑" label="Buddies" value={`${buddies.length}/${slots}`} />
        <Fact icon="gold" label="Total value" value={formatNumber(value)} color={colors.gold} />
        <BiomeStats shares={help} label={(biome) => `Help in ${biome}`} cap={cap} />
      </DarkBox>
      {rows.map(({ row: buddy, here }) => (
        <BuddyRow
          key={buddy.id}
          here={here}
          buddy={buddy}
          action={
            <Button
              small
              variant="danger"
              title="DROP"
              disabled={busy}
              onPress={() => onDrop(buddy)}
            />
          }
        />
      ))}
      {buddies.length === 0 && (
        <Notice>
          {slots > 0
            ? `No buddies yet: adopt some in the ${unbroken("ADOPT tab!")}`
            : "Build the Buddy Clubhouse to adopt buddies."}
        </Notice>
      )}
    </Page>
  );
}
