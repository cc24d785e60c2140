/*
 * Frames an event's portrait with a ring that shows the share of time left. The ring reads the
 * clock in a component of its own, so its ticks don't draw the portrait anew.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Circle } from "react-native-svg";
import { useNow } from "@/client/live";
import type { EventView } from "@/client/records/events";
import { kindColor } from "./cardLook";
import { EventPortrait } from "./EventPortrait";
import { eventPhase } from "./eventView";

type Props = { event: EventView; size: number };

/** An event's portrait in a ring that empties as the event runs out. */
export function TimerRing({ event, size }: Props) {
  // The stroke grows with the ring but never below 5: size 100 gives 7, size 60 gives 5. The
  // portrait then leaves a gap of 3 on each side.
  const stroke = Math.max(5, Math.round(0.07 * size));
  return (
    <View style={[s.ring, { width: size, height: size }]}>
      <Ring event={event} size={size} stroke={stroke} />
      <EventPortrait event={event} size={size - 2 * stroke - 6} bare tint="#f1eafb" />
    </View>
  );
}

/** The share of its time that an event has left. */
function timeShare({ startsAt, endsAt }: EventView, now: number): number {
  // Full until the start, then falling evenly to 0 and staying there: a quarter of an hour before
  // the end of an hourly event it is 0.25.
  if (now < startsAt) return 1;
  return Math.max(0, (endsAt - now) / (endsAt - startsAt));
}

function Ring({ event, size, stroke }: Props & { stroke: number }) {
  const now = useNow(1000);
  const share = timeShare(event, now);
  // A stroke is drawn half inside and half outside its circle, so the radius gives up half of it
  // to stay within the picture.
  const r = (size - stroke) / 2;
  const length = 2 * Math.PI * r;
  const circle = { cx: size / 2, cy: size / 2, r, strokeWidth: stroke };
  // One dash covers the share left, and a gap as long as the whole circle hides the rest. At 0 the
  // arc must go entirely, since round caps would still leave a dot.
  return (
    <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
      <Circle {...circle} fill={"#ffffff"} stroke="#ece3f6" />
      {share > 0 && (
        <Circle
          {...circle}
          fill="none"
          stroke={kindColor(event)}
          strokeLinecap="round"
          strokeDasharray={[share * length, length]}
          strokeOpacity={eventPhase(event, now) === "upcoming" ? 0.45 : 1}
          // from the top
          transform={`rotate(-90 ${size / 2} ${size / 2})`}
        />
      )}
    </Svg>
  );
}

const s = StyleSheet.create({ ring: { alignItems: "center", justifyContent: "center" } });
