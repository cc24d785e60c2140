import { Skia, type SkCanvas, type SkPicture } from "@shopify/react-native-skia";

/** Things are recorded around their feet. The library takes it that nothing lies left of or above (0, 0). */
const EVERYWHERE = { x: -1e6, y: -1e6, width: 2e6, height: 2e6 };

/**
 * Drawing steps, to be played back. The library's own `createPicture` keeps its recorder, which
 * counts as a megabyte: thirty a second would keep the garbage collector busy.
 */
export function record(draw: (canvas: SkCanvas) => void): SkPicture {
  "worklet";
  const recorder = Skia.PictureRecorder();
  draw(recorder.beginRecording(EVERYWHERE));
  const picture = recorder.finishRecordingAsPicture();
  recorder.dispose();
  return picture;
}

export const NOTHING = record(() => {});
