/*
 * Shows the input controls with working state, so that they can be tried out by hand. The page
 * owns the values: a control gets its value as a prop and hands a change to a setter, which
 * renders the page anew. Several controls share one value, so moving one shows at once in the
 * others.
 */
import { useState } from "react";
import { View } from "react-native";
import { Field } from "../controls/Field";
import { PillTabs } from "../controls/PillTabs";
import { Slider } from "../controls/Slider";
import { TileFields } from "../controls/TileFields";
import { Toggle } from "../controls/Toggle";
import { Panel } from "../panels";
import { AmountSlider } from "../popups/AmountSlider";
import { colors } from "../theme";
import { Shelf } from "./parts/Shelf";

/**
 * `as const` keeps "100%" a literal type; widened to string it would not fit the type of a style's
 * width.
 */
const wide = { width: "100%", padding: 10, borderRadius: 12 } as const;

export default function Controls() {
  // The second toggle shows the opposite and turns its answer round before storing it, so when one
  // goes on the other goes off. The disabled one always shows on.
  const [on, setOn] = useState(true);
  // Two sliders up to 12 share this number and the caption repeats it. The third has 0 for both
  // value and maximum, the case of an empty range.
  const [cakes, setCakes] = useState(3);
  const [babies, setBabies] = useState(40);
  // The single-line and the multiline field write to the same text.
  const [text, setText] = useState("");
  // Coordinates are kept as text, so one of them can be empty, as y is at first.
  const [tile, setTile] = useState({ x: "450", y: "" });
  // Has to be one of the `key`s in the tabs below.
  const [tab, setTab] = useState("daily");
  return (
    <>
      <Panel>
        <Field label="Clan name" placeholder="Sleepy Bears" value={text} onChange={setText} />
        <Field
          multiline
          placeholder="Friendly tickling, Snoozle at 8"
          value={text}
          onChange={setText}
        />
        <TileFields value={tile} onChange={setTile} />
      </Panel>
      <PillTabs
        value={tab}
        onChange={setTab}
        tabs={[
          { key: "upcoming", label: "UPCOMING", color: "#5b8def" },
          { key: "daily", label: "DAILY", color: "#3fae63" },
          { key: "event", label: "EVENT", color: "#ee8a2a", badge: 3 },
          { key: "ended", label: "ENDED", color: "#e8607a" },
        ]}
      />
      <Shelf title="Toggle: on, off, not now">
        <Toggle value={on} onChange={setOn} />
        <Toggle value={!on} onChange={(value) => setOn(!value)} />
        <Toggle disabled value onChange={setOn} />
      </Shelf>
      <Shelf title={`Slider: ${cakes} of 12, and nothing to pick`}>
        <View style={wide}>
          <Slider value={cakes} max={12} onChange={setCakes} />
          <Slider value={cakes} max={12} color={colors.green} onChange={setCakes} />
          <Slider value={0} max={0} onChange={setCakes} />
        </View>
      </Shelf>
      <Shelf title={`Amount slider: ${babies} of 100, and 1 of 1`}>
        <View style={[wide, { backgroundColor: "#eaf3fb", gap: 12 }]}>
          <AmountSlider value={babies} max={100} onChange={setBabies} />
          <AmountSlider value={1} max={1} onChange={() => {}} />
        </View>
      </Shelf>
    </>
  );
}
