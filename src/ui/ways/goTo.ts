import { router, type Href } from "expo-router";
import { closeWindows } from "../windows/GameWindow";

/** Takes away all that lies above the tabs. */
export function leaveScreens() {
  if (router.canDismiss()) router.dismissAll();
}

/** Shows a tab. From a screen above the tabs, a bare `navigate` would push a second set of them. */
export function goToTab(path: "/" | "/map" | "/chat") {
  leaveScreens();
  router.navigate(path);
}

/** About as long as a new screen needs to cover the button that opened it. */
const OPENING_MS = 600;

let opening = "";

/**
 * Opens a screen above all else. No route can rise above an open window, so those close first. The
 * second half of a double tap opens nothing.
 */
export function openScreen(href: Href) {
  const wanted = JSON.stringify(href);
  if (wanted === opening) return;
  opening = wanted;
  setTimeout(() => {
    if (opening === wanted) opening = "";
  }, OPENING_MS);
  closeWindows();
  router.push(href);
}

/**
 * Leaves the screen in front for another one, so that the way back leads past it. Where a screen of that
 * kind lies open beneath, that one is turned to what is asked.
 */
export function replaceScreen(href: Href) {
  closeWindows();
  router.dismissTo(href);
}

/** Opens a screen, or turns it to what is asked where it is in front already. */
export function turnTo(href: Href) {
  closeWindows();
  router.navigate(href);
}

/** Back to where the player came from; a screen that a link has opened leads to the City. */
export function goBack() {
  if (router.canGoBack()) router.back();
  else goToTab("/");
}
