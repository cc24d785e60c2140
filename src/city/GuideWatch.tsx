import { useEffect, useEffectEvent } from "react";
import { useWindowDimensions } from "react-native";
import { useCoachTarget } from "@/tutorial/useGuide";
import type { CityLayout } from "./plan/cityLayout";
import type { CityPlan } from "./plan/cityPlan";
import { citySpot } from "./plan/citySpot";

type Props = {
  layout: CityLayout;
  plan: CityPlan;
  /** Told whether the guide points at anything, and at which height of the City that stands. */
  onPoint: (points: boolean, y?: number) => void;
};

/** Follows the guide's finger. A leaf: the guide thinks anew at every change on screen. */
export function GuideWatch({ layout, plan, onPoint }: Props) {
  const target = useCoachTarget();
  const { height } = useWindowDimensions();
  const [area, what] = target?.split(":") ?? [];
  const y = area === "city" ? citySpot(layout, plan, what)?.y : undefined;
  const tell = useEffectEvent(onPoint);
  useEffect(() => tell(target !== null, y), [target, y, height]);
  return null;
}
