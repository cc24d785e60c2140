/*
 * Draws the fields for a clan's name, tag, description and openness. It holds no state: each
 * change goes out through `onChange` as a whole new form, and the fields show it only once the
 * parent passes it back as `value`.
 */
import { StyleSheet, View } from "react-native";
import type { ClanForm as Form } from "@/client/records/clans";
import { CLAN_DESCRIPTION_MAX, CLAN_NAME_MAX, CLAN_TAG_MAX } from "@/rules";
import { Field } from "@/ui/controls/Field";
import { Toggle } from "@/ui/controls/Toggle";
import { T } from "@/ui/text/Text";
import { space } from "@/ui/theme";
import { cleanTag } from "./formRules";

type Props = { value: Form; onChange: (value: Form) => void };

/** The name, tag and manners of a clan, for who founds it and for its Leader. */
export function ClanForm({ value, onChange }: Props) {
  // Copies the form and replaces one part, so the parent's object is never altered. The copy
  // starts from the `value` of this render, so two calls in a row before the next one would lose
  // the first change; put changes that belong together into one call.
  const set = (change: Partial<Form>) => onChange({ ...value, ...change });
  return (
    <>
      <Field
        label="Clan name"
        placeholder="Sleepy Bears"
        autoCapitalize="words"
        maxLength={CLAN_NAME_MAX}
        value={value.name}
        onChange={(name) => set({ name })}
      />
      <Field
        label={`Tag (2-${CLAN_TAG_MAX} letters)`}
        placeholder="ZZZ"
        // with word suggestions on, Android doubles letters that are rewritten while players type
        autoCapitalize="characters"
        keyboardType="visible-password"
        value={value.tag}
        onChange={(text) => set({ tag: cleanTag(text) })}
      />
      <Field
        multiline
        label="What's your clan about?"
        placeholder="Friendly tickling, Snoozle at 8"
        maxLength={CLAN_DESCRIPTION_MAX}
        value={value.description}
        onChange={(description) => set({ description })}
      />
      <View style={s.row}>
        <T bold size={14} style={s.text}>
          {value.public
            ? "Public: anyone can join"
            : "🔒 Private: lords ask, Moderators let them in"}
        </T>
        <Toggle label="Public" value={value.public} onChange={(open) => set({ public: open })} />
      </View>
    </>
  );
}

/**
 * The sentence takes all the free width, which keeps the toggle at the right edge and lets the
 * longer private text wrap.
 */
const s = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.sm },
  text: { flex: 1 },
});
