import { useFocusEffect, useNavigation, useRoute } from "expo-router";
import { useCallback } from "react";

type TabState = {
  routes: { key: string; name: string }[];
  history: { type: string; key: string }[];
};

/** Sends the player to the City, and forgets that this tab was visited, or "back" would return to it for ever. */
export function BackToCity() {
  const navigation = useNavigation();
  const { key } = useRoute();
  useFocusEffect(
    useCallback(() => {
      navigation.dispatch((state: object) => {
        const { routes, history } = state as TabState;
        const index = routes.findIndex((route) => route.name === "index");
        const city = { type: "route", key: routes[index].key };
        const others = history.filter((entry) => entry.key !== key && entry.key !== city.key);
        return { type: "RESET", payload: { ...state, index, history: [...others, city] } };
      });
    }, [navigation, key]),
  );
  return null;
}
