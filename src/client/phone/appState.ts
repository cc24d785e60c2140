import { AppState } from "react-native";

/** "active" in the foreground, "background" when the player has left, others in between. */
export function appState(): string {
  return AppState.currentState;
}

export function onAppState(listener: (state: string) => void): () => void {
  const subscription = AppState.addEventListener("change", listener);
  return () => subscription.remove();
}
