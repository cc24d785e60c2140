import type { LayoutChangeEvent } from "react-native";
import { createStore } from "zustand";
import type { Window } from "./geometry";

/** What stands over the map, by name, in points of its view. The pointer that leads home keeps clear of it. */
export const taken = createStore<Record<string, Window>>(() => ({}));

/** For the frame around such a thing. It stays when the thing goes: an empty one takes no room. */
export const take =
  (name: string) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const { x: left, y: top, width, height } = layout;
    taken.setState({ [name]: { left, top, right: left + width, bottom: top + height } });
  };

/** Whether the card of a followed trip stands over the map. */
export const isFollowing = ({ trip }: Record<string, Window>) => trip?.bottom > trip?.top;
