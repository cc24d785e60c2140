/** A browser has no back key of this kind. */
export function useBackKey(_onBack: (() => void) | undefined) {}
