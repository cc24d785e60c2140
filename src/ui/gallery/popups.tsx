import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { useGame } from "@/client/game";
import { examplePlayer } from "../../client/examplePlayer";
import { Button } from "../controls/buttons";
import { AmountDialog } from "../popups/AmountDialog";
import { BrewPopup } from "../popups/brew";
import { GamePopup, ItemRow, Stat } from "../popups/GamePopup";
import { CoinMedal, ItemMedal } from "../popups/medals";
import { popupStyles } from "../popups/popupStyles";
import { PopupTabs } from "../popups/PopupTabs";
import { RefillPopup } from "../popups/refill";
import { ResourcesPopup } from "../popups/resources";
import { T } from "../text/Text";
import { Shelf } from "./parts/Shelf";

/**
 * One row on the page for each inner list. The first item serves as the key of its row, so no two
 * rows may begin with the same one.
 */
const MEDALS = [
  ["food1k", "food5k", "food1m", "gold100", "ore10k", "brew50", "brew200", "brew500"],
  ["speedBuild5m", "speedResearch1h", "speedTrain8h", "speedHeal24h", "speedAny3d"],
  ["shield8h", "shield7d", "teleport", "heroFeast", "heroFeastMega", "heroRelic", "eventKey"],
  ["shardWayfarer", "shardRanger", "shardUnicorn"],
];

/**
 * Typing the state with these names ties the tabs' keys and the chosen value together, so a
 * misspelt initial tab does not compile.
 */
type Tab = "letters" | "clan" | "gifts" | "team";

export default function Popups() {
  // Holds one name, so at most one popup is open. The names are plain strings, and the compiler
  // does not notice when a button and its popup differ.
  const [open, setOpen] = useState("");
  // Kept in the page, outside the popup, so the chosen tab survives closing and opening again.
  const [tab, setTab] = useState<Tab>("letters");
  const close = () => setOpen("");
  // The title doubles as the name that the popups below are compared with.
  const opener = (name: string) => (
    <Button small variant="info" title={name} onPress={() => setOpen(name)} />
  );

  // a player to show the popups with; nothing is sent to a server
  useEffect(() => {
    // Read before the store is changed, since these are the values to be put back. `getState`
    // takes them once without subscribing, so the effect does not depend on them.
    const { me, useItem, buy } = useGame.getState();
    // Answers true after 600 ms, whatever it is called with. The delay leaves time to see how a
    // control looks while its request is out, and success is the one answer that can be tried
    // here.
    const wait = () => new Promise<boolean>((resolve) => setTimeout(() => resolve(true), 600));
    // `setState` of the store merges, so the other fields stay as they are. Effects run after the
    // first render, but the popups open only on a later press and so find the example player.
    useGame.setState({ me: examplePlayer(), useItem: wait, buy: wait });
    // Runs when the page goes. The empty dependency list matters: if the effect ran again while
    // its own values were in the store, it would need this step first, or it would save the
    // example as the real player.
    return () => useGame.setState({ me, useItem, buy });
  }, []);

  // A popup is mounted only while its name is in `open`, so each opening starts it from its props,
  // such as the 8,500 wanted in "Use boxes". Some popups come twice with different props to show
  // both forms: `BrewPopup` with and without a need of 120, `AmountDialog` for using and for
  // buying. "Too dear" also passes `onNeedGems`, with a handler that does nothing.
  return (
    <>
      {MEDALS.map((items) => (
        <View key={items[0]} style={{ flexDirection: "row", flexWrap: "wrap", gap: 10 }}>
          {items.map((item) => (
            <ItemMedal key={item} item={item} />
          ))}
        </View>
      ))}
      <Shelf title="Hero coins, big and small">
        <CoinMedal rarity="common" />
        <CoinMedal rarity="uncommon" />
        <CoinMedal rarity="mythic" />
        <ItemMedal item="heroCoinRare" size={38} />
        <ItemMedal item="food10k" size={38} />
        <ItemMedal item="speedAny8h" size={92} />
      </Shelf>
      <Shelf title="Popups">
        {opener("Tabs")}
        {opener("Short")}
        {opener("Resources")}
        {opener("Refill snacks")}
        {opener("Milk")}
        {opener("Milk for a trip")}
        {opener("Use boxes")}
        {opener("Buy rushes")}
        {opener("Too dear")}
      </Shelf>

      {open === "Tabs" && (
        <GamePopup
          tall
          title="A very long popup title"
          onClose={close}
          onBack={close}
          tabs={
            <PopupTabs
              value={tab}
              onChange={setTab}
              tabs={[
                { key: "letters", icon: "letter", label: "Letters", badge: 3 },
                { key: "clan", icon: "shield", label: "Clan", badge: 0 },
                { key: "gifts", icon: "reward", label: "Gifts", badge: "99+" },
                { key: "team", icon: "helmet", label: "Babysitters" },
              ]}
            />
          }
        >
          <View style={popupStyles.stats}>
            <Stat icon="food" label="Production / min" value="1,250" />
            <Stat icon="timers" label="Full in" value="4h 00m" />
          </View>
          <ScrollView style={popupStyles.fill} contentContainerStyle={{ padding: 8, gap: 8 }}>
            <ItemRow item="teleport" title="Magic Balloon" note="Floats your Playhouse away" />
            <ItemRow item="heroFeast" title="Birthday Cake" right={<Button small title="EAT" />} />
          </ScrollView>
        </GamePopup>
      )}
      {open === "Short" && (
        <GamePopup title="Naps" onClose={close}>
          <View style={{ padding: 16 }}>
            <T light center>
              Nobody naps at the moment.
            </T>
          </View>
        </GamePopup>
      )}
      {open === "Resources" && <ResourcesPopup initial="gold" onClose={close} />}
      {open === "Refill snacks" && (
        <RefillPopup
          resource="food"
          needs={{ food: 12_000, ore: 20_000, gold: 50 }}
          onClose={close}
        />
      )}
      {open === "Milk" && <BrewPopup onClose={close} />}
      {open === "Milk for a trip" && <BrewPopup need={120} onClose={close} />}
      {open === "Use boxes" && (
        <AmountDialog item="food1k" mode="use" want={8500} onClose={close} />
      )}
      {open === "Buy rushes" && <AmountDialog item="speedAny5m" mode="buy" onClose={close} />}
      {open === "Too dear" && (
        <AmountDialog item="gold1m" mode="buy" onNeedGems={() => {}} onClose={close} />
      )}
    </>
  );
}
