import {
  Image,
  type ImageLoadEventData,
  type ImageProps,
  type ImageURISource,
  type NativeSyntheticEvent,
} from "react-native";
// @ts-expect-error the browser's half of the toolkit has no types
import createElement from "react-native-web/dist/exports/createElement";

const FIT = { contain: "contain", cover: "cover", stretch: "fill" };

/** The browser's own picture. The toolkit makes three elements of each, and draws it three times. */
export function Picture(props: ImageProps) {
  const { source, resizeMode = "cover", style, testID, onLoad, onLoadEnd, tintColor } = props;
  if (tintColor) return <Image {...props} />;
  const { uri, width, height } = (source ?? {}) as ImageURISource;
  return createElement("img", {
    src: uri,
    alt: "",
    draggable: false,
    // scenes never show with holes
    decoding: "sync",
    testID,
    style: [
      {
        // as all views are: a browser draws those over what is not positioned
        position: "relative",
        width,
        height,
        flexShrink: 0,
        objectFit: FIT[resizeMode as keyof typeof FIT],
      },
      style,
    ],
    onLoad: (event: NativeSyntheticEvent<ImageLoadEventData>) => {
      onLoad?.(event);
      onLoadEnd?.();
    },
    onError: onLoadEnd,
  });
}
