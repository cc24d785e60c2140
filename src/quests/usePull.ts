import { useState } from "react";

/** For lists that are loaded again by a pull: the spinner stays until the answer is there. */
export function usePull(loading: boolean, askAgain: () => void) {
  const [refreshing, setRefreshing] = useState(false);
  if (refreshing && !loading) setRefreshing(false);
  const onRefresh = () => {
    setRefreshing(true);
    askAgain();
  };
  return { refreshing, onRefresh };
}
