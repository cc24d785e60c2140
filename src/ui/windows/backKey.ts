import { useIsFocused } from "expo-router";
import { useEffect, useEffectEvent } from "react";
import { BackHandler } from "react-native";

/**
 * Takes Android's back key while the caller's screen is in front and there is a way back inside it. Modal
 * windows hear the key by themselves.
 */
export function useBackKey(onBack: (() => void) | undefined) {
  const wanted = useIsFocused() && !!onBack;
  const back = useEffectEvent(() => onBack?.());
  useEffect(() => {
    if (!wanted) return;
    const key = BackHandler.addEventListener("hardwareBackPress", () => {
      back();
      return true;
    });
    return () => key.remove();
  }, [wanted]);
}
