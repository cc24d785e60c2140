/*
 * Announces clan raids with a picture and two lines of text in a centred panel. It takes no props,
 * holds no state and offers nothing to press, so no data has to be loaded for it.
 */
import { StyleSheet } from "react-native";
import { Panel } from "@/ui/panels";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { space } from "@/ui/theme";
import { Page } from "../Page";

export function RaidsTab() {
  return (
    <Page>
      <Panel style={s.panel}>
        <Glyph icon="🐲" size={72} />
        <T display center size={20}>
          Clan raids are coming soon
        </T>
        <T dim center size={14}>
          Moderators and the Leader will start them, and the whole clan tickles a giant together.
        </T>
      </Panel>
    </Page>
  );
}

const s = StyleSheet.create({ panel: { alignItems: "center", paddingVertical: space.xl } });
