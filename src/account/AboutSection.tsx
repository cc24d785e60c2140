/*
 * Shows the facts that identify a player and their app, links to the legal texts, and the way to
 * delete the account. The player's id comes from the game store, the version from the app's
 * configuration and the native build, the server from the API address without its http prefix.
 * Deleting is left to the parent: a press only calls `onDelete`.
 */
import { nativeBuildVersion } from "expo-application";
import Constants from "expo-constants";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { API_URL } from "@/client/server/api";
import { ButtonPair } from "@/ui/controls/ButtonPair";
import { Button } from "@/ui/controls/buttons";
import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { openLegal } from "./legal";
import { Section } from "./settingsParts";

/**
 * Version 1.2.0 with native build 34 reads "1.2.0 (34)"; without a native build number it is just
 * "1.2.0", and "?" stands in when the configuration has no version.
 */
function versionText() {
  const version = Constants.expoConfig?.version ?? "?";
  return nativeBuildVersion ? `${version} (${nativeBuildVersion})` : version;
}

export function AboutSection({ onDelete }: { onDelete: () => void }) {
  const id = useGame((game) => game.me?.id);
  return (
    <Section title="About">
      <View style={s.facts}>
        <Fact label="Player ID" value={`#${id}`} />
        <Fact label="Version" value={versionText()} />
        <Fact label="Server" value={API_URL.replace(/^https?:\/\//, "")} />
      </View>
      <ButtonPair>
        <Button
          small
          variant="white"
          icon="🔒"
          title="Privacy policy"
          onPress={() => openLegal("privacy")}
        />
        <Button
          small
          variant="white"
          icon="📜"
          title="Terms of use"
          onPress={() => openLegal("terms")}
        />
      </ButtonPair>
      <Pressy accessibilityRole="button" hitSlop={10} style={s.delete} onPress={onDelete}>
        <T bold size={14} style={s.danger}>
          🗑️ Delete my account
        </T>
      </Pressy>
    </Section>
  );
}

function Fact({ label, value }: { label: string; value: string }) {
  return (
    <View style={s.fact}>
      <T size={14} style={s.label}>
        {label}
      </T>
      <T bold size={14} numberOfLines={1} style={s.value}>
        {value}
      </T>
    </View>
  );
}

/**
 * `flexShrink` on the value lets a long server address be cut to its one line instead of pushing
 * past the row's edge.
 */
const s = StyleSheet.create({
  facts: { gap: 6 },
  fact: { flexDirection: "row", justifyContent: "space-between", gap: space.md },
  label: { color: colors.slate },
  value: { flexShrink: 1, color: colors.heading },
  delete: { alignSelf: "center", paddingVertical: 6 },
  danger: { color: colors.redDark },
});
