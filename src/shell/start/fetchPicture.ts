/*
 * Fetches a picture before it is drawn; a failure is left to the caller.
 */
import { Image } from "react-native";

export const fetchPicture = (uri: string): Promise<unknown> => Image.prefetch(uri);
