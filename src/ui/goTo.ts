import { router, type Href } from "expo-router";
import { closeWindows } from "./GameWindow";

/** Shows a tab. From a screen above the tabs, a bare `navigate` would push a second set of them. */
export function goToTab(path: "/" | "/map" | "/chat") {
  if (router.canDismiss()) router.dismissAll();
  router.navigate(path);
}

/** Opens a screen above all else. No route can rise above an open window, so those close first. */
export function openScreen(href: Href) {
  closeWindows();
  router.push(href);
}
