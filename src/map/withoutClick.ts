import type { GestureResponderEvent } from "react-native";

/** In a browser a click follows each touch: it would press what the touch has just opened or laid bare. */
export const withoutClick = (touch: GestureResponderEvent) => touch.preventDefault();
