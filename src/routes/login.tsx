import { useState } from "react";
import { View } from "react-native";
import { useGame } from "@/client/game";
import { Button } from "@/ui/buttons";
import { ScreenBg } from "@/ui/panels";
import { T } from "@/ui/Text";
import { space } from "@/ui/theme";

export default function LoginScreen() {
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState<string>();
  async function play() {
    setBusy(true);
    setError(undefined);
    try {
      await useGame.getState().playAsGuest();
    } catch (failure) {
      setError(failure instanceof Error ? failure.message : "Something went wrong");
    }
    setBusy(false);
  }
  return (
    <ScreenBg>
      <View style={{ flex: 1, justifyContent: "center", padding: space.xl, gap: space.md }}>
        <T display light center size={40}>
          Snoozle Burrowlands
        </T>
        <Button title="PLAY NOW!" icon="🍼" busy={busy} onPress={play} />
        {error && (
          <T bold light center>
            {error}
          </T>
        )}
      </View>
    </ScreenBg>
  );
}
