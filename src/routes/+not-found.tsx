import { useFocusEffect, useNavigation } from "expo-router";
import { useCallback } from "react";

/** An old link leads into the game all the same: the tabs lie beneath. */
export default function NotFoundScreen() {
  const navigation = useNavigation();
  useFocusEffect(useCallback(() => navigation.goBack(), [navigation]));
  return null;
}
