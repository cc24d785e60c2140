/** A page that cannot be seen is in the background. */
export function appState(): string {
  return globalThis.document?.hidden ? "background" : "active";
}

export function onAppState(listener: (state: string) => void): () => void {
  const changed = () => listener(appState());
  globalThis.document?.addEventListener("visibilitychange", changed);
  return () => globalThis.document?.removeEventListener("visibilitychange", changed);
}
