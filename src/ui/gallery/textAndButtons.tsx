/*
 * Lays out text styles and buttons side by side, in their variants, sizes and states, to be
 * compared by eye. The buttons with a handler share one counter, whose value appears on the face
 * of the purple `Chunky`, so a press that gets through can be seen there. Nothing is stored beyond
 * this page.
 */
import { useState } from "react";
import { Button, Chunky, LevelBadge, RoundButton, type Variant } from "../controls/buttons";
import { Panel } from "../panels";
import { T } from "../text/Text";
import { colors } from "../theme";
import { Shelf } from "./parts/Shelf";

/**
 * The type rejects a name that is no variant, but it does not notice one that is absent: a new
 * variant has to be added here by hand to appear in both shelves. The names double as React keys,
 * so each may stand here only once.
 */
const VARIANTS: Variant[] = ["primary", "go", "danger", "info", "secondary", "white", "purple"];

export default function TextAndButtons() {
  // Lives in the page and not in a button, so that presses from different shelves add up in one
  // number.
  const [presses, setPresses] = useState(0);
  // The long-titled button goes without this handler, as it only shows how a title copes with a
  // width of 200.
  const press = () => setPresses(presses + 1);
  // The two busy buttons have a fixed width of 110 and differ only in `disabled`, which shows the
  // states both alone and combined.
  return (
    <>
      <Panel>
        <T display size={26}>
          SNOOZLE TIME
        </T>
        <T display size={20}>
          The babies are asleep
        </T>
        <T>Bake cookies 🍖, stack blocks 🧱 and collect 1,500 💎 before bedtime ⏰.</T>
        <T bold>Bold for what matters ⚔️</T>
        <T dim size={13}>
          Softer and smaller, for what only explains
        </T>
        <T faint size={13}>
          Fainter still
        </T>
      </Panel>
      <T display light size={26}>
        White with a hard edge 👑 20
      </T>
      <Shelf title="Buttons">
        {VARIANTS.map((variant) => (
          <Button key={variant} variant={variant} title={variant} onPress={press} />
        ))}
      </Shelf>
      <Shelf title="Small">
        {VARIANTS.map((variant) => (
          <Button key={variant} small variant={variant} title={variant} onPress={press} />
        ))}
      </Shelf>
      <Shelf title="With a symbol, disabled, busy">
        <Button icon="build" title="BUILD" onPress={press} />
        <Button small icon="💎" variant="primary" title="150" onPress={press} />
        <Button icon="build" disabled title="BUILD" onPress={press} />
        <Button small disabled title="USE" onPress={press} />
        <Button busy title="BUILD" style={{ width: 110 }} onPress={press} />
        <Button busy disabled title="BUILD" style={{ width: 110 }} onPress={press} />
      </Shelf>
      <Shelf title="A title too long for its button">
        <Button icon="⚔️" title="March to the far end of the world" style={{ width: 200 }} />
      </Shelf>
      <Shelf title="A face with content of its own">
        <Chunky variant="purple" label="Press" onPress={press} faceStyle={{ paddingVertical: 8 }}>
          <T display light size={20}>
            {`${presses} presses`}
          </T>
          <T bold light size={12}>
            and counting
          </T>
        </Chunky>
      </Shelf>
      <Shelf title="Round buttons and levels">
        <RoundButton icon="gear" label="Settings" onPress={press} />
        <RoundButton icon="close" label="Close" variant="danger" size={44} onPress={press} />
        <RoundButton icon="plus" label="More" variant="go" size={36} onPress={press} />
        <LevelBadge level={7} />
        <LevelBadge level={25} size={30} color={colors.red} />
        <LevelBadge level={100} size={40} color={colors.purple} />
      </Shelf>
    </>
  );
}
