/*
 * Shows the panels and every kind of window that can lie over a screen. The buttons put a window's
 * name into `open`, the window of that name appears, and its handlers call `close`. Since there is
 * a single name, two of these windows are never open together.
 */
import { useState } from "react";
import { View } from "react-native";
import { ButtonPair } from "../controls/ButtonPair";
import { Button } from "../controls/buttons";
import { Field } from "../controls/Field";
import { Panel, Paper, Ribbon } from "../panels";
import { Avatar } from "../pictures/Avatar";
import { HeroPicture } from "../pictures/HeroPicture";
import { T } from "../text/Text";
import { BottomSheet } from "../windows/BottomSheet";
import { GameWindow } from "../windows/GameWindow";
import { Sheet } from "../windows/Sheet";
import { WindowCard } from "../windows/WindowCard";
import { Shelf } from "./parts/Shelf";

/**
 * Twelve lines, to give the long sheet something to hold. The number in front makes each line
 * different, which matters because the text itself is the `key`: without it twelve equal keys
 * would clash.
 */
const STORY = Array.from(
  { length: 12 },
  (_, i) => `${i + 1}. The babies stacked another block, and the tower did not fall.`,
);

export default function Panels() {
  // Compared with a fixed name at each window below. A new window needs the same spelling in its
  // `opener` and in its comparison, for nothing checks that the two match.
  const [open, setOpen] = useState("");
  // Lives in the page and not in the sheet, so what was typed is still there when the sheet opens
  // again. The field writes here with each change, before any button is pressed.
  const [name, setName] = useState("Little Revura");
  // One way out for everything: the close marks, the back arrow and the buttons in the footers
  // lead here. Nothing is stored or sent on the way, so the titles of those buttons are only
  // examples.
  const close = () => setOpen("");
  // The name is both the title of the button and the value that opens the window. Inside this
  // function `name` is the parameter and hides the state of the same name above.
  const opener = (name: string) => (
    <Button small variant="info" title={name} onPress={() => setOpen(name)} />
  );
  // There are two ways to show a window here. A `Sheet` is always rendered and learns from
  // `visible` whether it is open, so it gets the chance to act on its own closing. The cards and
  // the bottom sheet are rendered only while their name is in `open`; closing unmounts them, and
  // whatever state they hold goes with them. `GameWindow` and the `WindowCard` inside it each take
  // their own `onClose`, and both need it.
  return (
    <>
      <Panel>
        <T bold>Parchment</T>
        <T>For most things that stand inside a screen.</T>
      </Panel>
      <Panel variant="wood">
        <T bold light>
          Wood
        </T>
      </Panel>
      <Panel variant="danger">
        <T bold>Danger</T>
      </Panel>
      <Panel>
        <Paper>
          <T bold>Paper</T>
          <T size={13}>Groups what belongs together on parchment.</T>
        </Paper>
      </Panel>
      <View style={{ alignItems: "center", paddingVertical: 8 }}>
        <Ribbon title="Nap time" />
      </View>
      <Shelf title="Sheets">
        {opener("Plain")}
        {opener("Medal")}
        {opener("Bare")}
        {opener("Long")}
        {opener("Writing")}
      </Shelf>
      <Shelf title="Window cards and a bottom sheet">
        {opener("Card")}
        {opener("Dark card")}
        {opener("Bottom")}
      </Shelf>

      <Sheet visible={open === "Plain"} title="Leave the clan?" onClose={close}>
        <T center>Your toys stay with you.</T>
      </Sheet>
      <Sheet
        visible={open === "Medal"}
        icon="gems"
        title="More Sparkles for everyone awake"
        footer={<Button title="GET THEM" onPress={close} />}
        onClose={close}
      >
        <T center>A title may take two lines and never meets the close mark.</T>
      </Sheet>
      <Sheet
        visible={open === "Bare"}
        bareIcon
        icon={<Avatar avatar="pumpkinKing" size={96} />}
        title="The Pumpkin King"
        onClose={close}
      >
        <T center>He only wants a hug.</T>
      </Sheet>
      <Sheet
        visible={open === "Long"}
        icon="📖"
        title="A long story"
        footer={<Button title="THE END" onPress={close} />}
        onClose={close}
      >
        {STORY.map((line) => (
          <T key={line}>{line}</T>
        ))}
      </Sheet>
      <Sheet
        visible={open === "Writing"}
        icon="✏️"
        title="A new name"
        footer={
          <ButtonPair>
            <Button variant="secondary" icon="🏠" title="KEEP IT" onPress={close} />
            <Button icon="✏️" title="RENAME" onPress={close} />
          </ButtonPair>
        }
        onClose={close}
      >
        <Field autoFocus value={name} onChange={setName} />
      </Sheet>

      {open === "Card" && (
        <GameWindow onClose={close}>
          <WindowCard
            oneLine
            title="LV 12 REALLY BIG COOKIE BAKERY"
            subtitle={<T size={13}>25 December, 18:05</T>}
            onBack={close}
            onClose={close}
          >
            <View style={{ padding: 12 }}>
              <Paper>
                <T>Its owner lays out all that stands below the head.</T>
              </Paper>
            </View>
          </WindowCard>
        </GameWindow>
      )}
      {open === "Dark card" && (
        <GameWindow onClose={close}>
          <WindowCard
            dark
            medal={<Avatar avatar="pumpkinKing" size={104} />}
            title="The Pumpkin King"
            subtitle={
              <T display light size={18}>
                ⚡ 1,250
              </T>
            }
            onClose={close}
          >
            <View style={{ padding: 12 }}>
              <T light center>
                He only wants a hug.
              </T>
            </View>
          </WindowCard>
        </GameWindow>
      )}
      {open === "Bottom" && (
        <BottomSheet
          picture={<HeroPicture hero={{ template: "wayfarer" }} height={150} />}
          pictureHeight={150}
          onClose={close}
        >
          <View style={{ padding: 16, paddingTop: 40, gap: 12 }}>
            <T display center size={22}>
              Little Revura
            </T>
            <Button title="WAVE" onPress={close} />
          </View>
        </BottomSheet>
      )}
    </>
  );
}
