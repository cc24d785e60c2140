import { useEffect, useEffectEvent } from "react";
import { BackHandler } from "react-native";
import { useInFront } from "../ways/inFront";

/**
 * Takes Android's back key while the caller's screen is in front and there is a way back inside it. Modal
 * windows hear the key by themselves.
 */
export function useBackKey(onBack: (() => void) | undefined) {
  const wanted = useInFront() && !!onBack;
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
