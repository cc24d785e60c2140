import { useLayoutEffect, useRef } from "react";
import { View, type ViewProps } from "react-native";

type Props = ViewProps & { seen: boolean; ms: number };

/** By the browser itself, for the reason that `Posed` has: it fades on while scripts are busy. */
export function Fading({ seen, ms, ...rest }: Props) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const opacity = seen ? [0, 1] : [1, 0];
    const timing = { duration: ms, easing: "ease-in-out", fill: "forwards" } as const;
    const fade = (view.current as unknown as HTMLElement).animate({ opacity }, timing);
    return () => fade.cancel();
  }, [seen, ms]);
  return <View ref={view} {...rest} />;
}
