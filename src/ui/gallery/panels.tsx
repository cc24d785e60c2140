import { useState } from "react";
import { TextInput, View } from "react-native";
import { Avatar } from "../Avatar";
import { Button } from "../buttons";
import { Panel, Ribbon } from "../panels";
import { Sheet } from "../Sheet";
import { T } from "../Text";
import { colors, radius } from "../theme";
import { Shelf } from "./parts/Shelf";

const STORY = Array.from(
  { length: 12 },
  (_, i) => `${i + 1}. The babies stacked another block, and the tower did not fall.`,
);

export default function Panels() {
  const [open, setOpen] = useState("");
  const close = () => setOpen("");
  const opener = (name: string) => (
    <Button small variant="info" title={name} onPress={() => setOpen(name)} />
  );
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
        title="A new name"
        footer={<Button title="SAVE" onPress={close} />}
        onClose={close}
      >
        <TextInput
          defaultValue="Little Revura"
          style={{ padding: 10, backgroundColor: colors.white, borderRadius: radius.sm }}
        />
      </Sheet>
    </>
  );
}
