/*
 * Shows a placeholder for features that cannot be opened yet, either as a popup over the scene or
 * as a full screen. Both take a title and an icon, share the same note in the middle and leave
 * through goBack.
 */
import { StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { goBack } from "@/ui/goTo";
import { Button } from "@/ui/buttons";
import { Glyph } from "@/ui/Glyph";
import { ScreenBg } from "@/ui/panels";
import { GamePopup } from "@/ui/popups/GamePopup";
import { T } from "@/ui/Text";
import { space } from "@/ui/theme";

type Props = { title: string; icon: string };

/** A screen over the scene that the babies are still building. */
export function ComingSoonPopup({ title, icon }: Props) {
  // Closing navigates back instead of changing local state, so the popup has to be reached by
  // navigation.
  return (
    <GamePopup screen title={title} onClose={goBack}>
      <Note icon={icon} />
    </GamePopup>
  );
}

/** The same for a screen of its own. */
export function ComingSoonScreen({ title, icon }: Props) {
  // Without a popup's frame, this one draws its own title and Back button; the column spreads them
  // to top and bottom with the note between.
  return (
    <ScreenBg>
      <SafeAreaView style={s.screen}>
        <T display light center size={26}>
          {title}
        </T>
        <Note icon={icon} />
        <Button title="Back" variant="secondary" onPress={goBack} />
      </SafeAreaView>
    </ScreenBg>
  );
}

/**
 * Holds the picture and words in one place, so popup and screen cannot drift apart.
 */
function Note({ icon }: { icon: string }) {
  return (
    <View style={s.note}>
      <Glyph icon={icon} size={96} />
      <T light center>
        The babies are still building here.
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  screen: { flex: 1, padding: space.lg, justifyContent: "space-between", alignItems: "center" },
  note: { alignItems: "center", gap: space.lg, paddingVertical: 40, paddingHorizontal: space.lg },
});
