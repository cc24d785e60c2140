import { Redirect } from "expo-router";

/** An old link leads into the game all the same. */
export default function NotFoundScreen() {
  return <Redirect href="/" />;
}
