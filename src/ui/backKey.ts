import { useIsFocused } from "expo-router";
import { useEffect, useEffectEvent } from "react";
import { BackHandler } from "react-native";

/** Takes Android's back key while the caller's screen is in front. Modal windows hear it by themselves. */
export function useBackKey(onBack: () => void) {
  const focused = useIsFocused();
  const back = useEffectEvent(onBack);
  useEffect(() => {
    if (!focused) return;
    const key = BackHandler.addEventListener("hardwareBackPress", () => {
      back();
      return true;
    });
    return () => key.remove();
  }, [focused]);
}
