/*
 * Shows one report in a window, either as a plain message or as a whole fight with its panels.
 * describe turns the report and its viewpoint, the reader or the clan mate who shared it, into a
 * card, and card.kind then decides the title, the body and the buttons at the foot. A fight leads
 * to the map from both the stage and the foot, and ShareButton can post it to the clan chat. Going
 * back, closing and stepping to another report are left to the caller's callbacks.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import type { Report, SharedReport } from "@/client/records/reports";
import { coordsMessage } from "@/marches/places/coords";
import { ButtonPair } from "@/ui/controls/ButtonPair";
import { Button } from "@/ui/controls/buttons";
import { useBusy } from "@/ui/controls/useBusy";
import { HearsAll } from "@/ui/fingers";
import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { colors, shadows, space } from "@/ui/theme";
import { showOnMap } from "@/ui/ways/places";
import { WindowCard } from "@/ui/windows/WindowCard";
import { ArmyPanel, ArmyRow, MinionsPanel } from "./armies";
import { BoostsPanel } from "./BoostsPanel";
import type { FightCard } from "./cardModel";
import { describe } from "./describe";
import { HeroesPanel } from "./HeroesPanel";
import { Intel } from "./Intel";
import { NightBox } from "./panels";
import { sideHeroes } from "./sides";
import { Stage } from "./Stage";
import { Summary } from "./Summary";
import { LootPanel, RewardsPanel } from "./Winnings";

type Props = {
  report: Report;
  /** Who has shared it, when it is not the reader's own. */
  owner?: SharedReport["owner"];
  onBack: () => void;
  onClose: () => void;
  /**
   * Without its callback an arrow is not drawn, which is how the ends of the list show. Stepping
   * brings a new report.id and so a new key for the window, so the scroll view is built afresh and
   * starts at the top.
   */
  onPrev?: () => void;
  onNext?: () => void;
};

/** A report as a card; it fills a `GameWindow`. */
export function ReportCard({ report, owner, onBack, onClose, onPrev, onNext }: Props) {
  const me = useGame((game) => game.me);
  // The name and picture may come from the player, and the clan check at the foot does too, so
  // nothing is drawn without one, even for a shared report.
  if (!me) return null;
  // A shared report is told with its owner's name and picture. Having an owner also sets the
  // shared flag for describe and the heroes panel, and takes the share button away.
  const { username, avatar } = owner ?? me;
  const card = describe(report, { username, avatar, shared: !!owner });
  return (
    <WindowCard
      // each report makes its own entrance
      key={report.id}
      dark
      oneLine
      title={card.kind === "info" ? "REPORT" : card.title}
      subtitle={<WrittenAt time={report.createdAt} />}
      maxWidth={460}
      style={s.card}
      backdropStyle={s.backdrop}
      backLabel="Back to reports"
      onBack={onBack}
      onClose={onClose}
      over={
        <HearsAll value>
          {onPrev && <Arrow sign="◀" label="Newer report" side={s.left} onPress={onPrev} />}
          {onNext && <Arrow sign="▶" label="Older report" side={s.right} onPress={onNext} />}
        </HearsAll>
      }
    >
      <ScrollView bounces={false} overScrollMode="never" style={s.scroll}>
        {card.kind === "info" ? (
          <Message title={report.title} text={card.text} />
        ) : (
          <Fight card={card} shared={!!owner} />
        )}
      </ScrollView>
      <View style={s.foot}>
        {card.kind === "info" ? (
          <Button
            title="Back to reports"
            variant="secondary"
            style={s.backButton}
            onPress={onBack}
          />
        ) : (
          <ButtonPair>
            <Button
              small
              title="View on map"
              variant="info"
              icon="📍"
              onPress={() => showOnMap(card.x, card.y)}
            />
            {me.clan && !owner && <ShareButton report={report} card={card} />}
          </ButtonPair>
        )}
      </View>
    </WindowCard>
  );
}

/**
 * Without "as const" these values would widen to string, which the options of toLocaleString do
 * not accept.
 */
const DATE = { day: "numeric", month: "short", year: "numeric" } as const;
const TIME = { hour: "numeric", minute: "2-digit" } as const;

/**
 * Takes milliseconds since 1970, as Date does. The undefined locale stands for the device's own,
 * so the order of day and month follows it.
 */
const WrittenAt = ({ time }: { time: number }) => (
  <T size={12} style={s.date}>
    {new Date(time).toLocaleString(undefined, { ...DATE, ...TIME })}
  </T>
);

/**
 * The body for cards of kind "info". It repeats the report's own title because the window bar just
 * says REPORT for these.
 */
function Message({ title, text }: { title: string; text: string }) {
  return (
    <View style={s.panels}>
      <NightBox>
        <T display light center size={18}>
          {title}
        </T>
        <T center style={s.message}>
          {text}
        </T>
      </NightBox>
    </View>
  );
}

/**
 * Stacks the panels in a fixed order, most of them on condition that the card carries their data.
 * RewardsPanel needs no check here because it draws nothing for an empty list. The minions are the
 * foe's, while the army, heroes and boosts belong to mySide.
 */
function Fight({ card, shared }: { card: FightCard; shared: boolean }) {
  const { rewardsTitle, rewards, loot, intel, right, foe, mySide, armies, heroXp } = card;
  // Heroes without a template do not count, so a side with no others gets no heroes panel. As both
  // names are constants, TypeScript also knows below that mySide is there once knownHeroes is
  // true.
  const knownHeroes = mySide && sideHeroes(mySide).some(({ template }) => template);
  return (
    <>
      <Stage card={card} onShowTile={() => showOnMap(card.x, card.y)} />
      <View style={s.panels}>
        <Summary card={card} />
        <RewardsPanel title={rewardsTitle} rewards={rewards} />
        {loot && <LootPanel loot={loot} />}
        {intel && <Intel intel={intel} name={right.name} />}
        {foe?.minions && <MinionsPanel side={foe} />}
        {mySide && <ArmyPanel side={mySide} />}
        {knownHeroes && <HeroesPanel side={mySide} xp={heroXp} shared={shared} />}
        {mySide?.boosts && <BoostsPanel boosts={mySide.boosts} />}
        {armies && (
          <NightBox>
            <ArmyRow icon="⚔️" role="Attacker" side={armies[0]} />
            <ArmyRow icon="🛡️" role="Defender" side={armies[1]} />
          </NightBox>
        )}
      </View>
    </>
  );
}

function ShareButton({ report, card }: { report: Report; card: FightCard }) {
  const [busy, run] = useBusy();
  // The send is awaited inside run, so the button stays busy until the chat has answered, and a
  // second tap in the meantime posts nothing.
  const share = () =>
    run(async () => {
      // Taken from the store at the moment of the tap, so the button does not subscribe to it.
      const { sendChat, showToast } = useGame.getState();
      // A fight titled "Fight 1" with the result "HOORAY!" gives "📜 Fight 1 · HOORAY!", to which
      // coordsMessage adds the place.
      const text = coordsMessage(`📜 ${report.title} · ${card.result}`, card.x, card.y);
      // The report's id travels beside the text. The toast waits for a true answer; after a false
      // one nothing is said here.
      if (await sendChat(text, true, report.id)) showToast("Shared in clan chat", "info");
    });
  return (
    <Button small title="Share to clan" variant="purple" icon="🛡️" busy={busy} onPress={share} />
  );
}

type ArrowProps = { sign: string; label: string; side: object; onPress: () => void };

/**
 * The side style gives the left or right offset. A bare triangle tells a screen reader little,
 * hence the label, and hitSlop lets touches count up to 10 outside the narrow button.
 */
function Arrow({ sign, label, side, onPress }: ArrowProps) {
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={10}
      style={[s.arrow, side]}
      onPress={onPress}
    >
      <T display light size={16}>
        {sign}
      </T>
    </Pressy>
  );
}

/**
 * The scroll area may shrink but not grow: a short report keeps the card small, and a long one
 * scrolls while the foot with its buttons stays in view. The arrows reach 10 past the edge, so
 * they would be cut off inside the scroll area.
 */
const s = StyleSheet.create({
  backdrop: { paddingHorizontal: space.md, backgroundColor: "rgba(8,10,16,0.7)" },
  card: { borderColor: colors.outline, backgroundColor: "#1d2b47" },
  date: { color: colors.pale },
  scroll: { flexGrow: 0, flexShrink: 1 },
  panels: { gap: space.sm, padding: space.sm },
  message: { color: colors.white },
  foot: { padding: space.sm, borderTopWidth: 2, borderTopColor: colors.outline },
  backButton: { alignSelf: "center", minWidth: 200 },
  arrow: {
    position: "absolute",
    top: "45%",
    width: 28,
    height: 46,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 14,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.blue,
    ...shadows.small,
  },
  left: { left: -10 },
  right: { right: -10 },
});
