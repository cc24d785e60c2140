// Runs the Android app's own script in Node, on a phone of paper: native modules that answer nothing, and
// views that only stand in a tree. It shows what fails at the start, in the phone's twin files and in windows
// that a browser does not have. It cannot show how anything looks.
import fs from "node:fs";
import vm from "node:vm";

const nothing = () => undefined;
const later = async () => undefined;
const wait = (ms) => new Promise((done) => setTimeout(done, ms));

/** Has every member that is asked for: the known ones, and functions that give `answer`. */
const paper = (known = {}, answer = nothing) =>
  new Proxy(known, {
    get: (_, name) =>
      name in known || typeof name === "symbol" || name === "then" ? known[name] : answer,
  });

/**
 * The drawing library. Whatever it makes can do everything, and is another such thing or the number 10.
 * `used` keeps the names of all that was asked of them.
 */
function paperSkia(used) {
  const thing = new Proxy(nothing, {
    get(_, name) {
      if (name === Symbol.toPrimitive) return () => 10;
      if (name === Symbol.iterator) return () => [].values();
      if (/^(then|__)/.test(String(name))) return undefined;
      used.add(name);
      return thing;
    },
    apply: () => thing,
  });
  return thing;
}

const timers = { setTimeout, clearTimeout, setInterval, clearInterval };
/** What the phone's script engine brings along. */
const ENGINE = { ...timers, queueMicrotask, TextEncoder, console: paper() };

const pixels = { width: 1080, height: 2400, scale: 3, fontScale: 1, densityDpi: 480 };
const constants = (values) => ({ getConstants: () => values });

const REACT = {
  DeviceInfo: constants({
    Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
  }),
  PlatformConstants: constants({ Version: 34, reactNativeVersion: { major: 0, minor: 85 } }),
  IntentAndroid: { getInitialURL: async () => null },
  SourceCode: constants({ scriptURL: "assets://index.android.bundle" }),
  NativeMicrotasksCxx: { queueMicrotask },
  NativeDOMCxx: { measureInWindow: (_view, tell) => tell(40, 200, 100, 100) },
  NativeReactNativeFeatureFlagsCxx: paper({}, () => false),
};

/** Nothing is ever heard, but whoever listens can stop. */
const addListener = () => ({ remove: nothing });
class Emitter {
  addListener = addListener;
}
class Player extends Emitter {
  play() {}
  pause() {}
  seekTo() {
    return later();
  }
}

const EXPO = {
  ExpoAudio: { AudioPlayer: Player, AudioRecorder: Player },
  ExpoDevice: { isDevice: true },
  ExpoFetchModule: { NativeResponse: Emitter, NativeRequest: Emitter },
  ExpoFontLoader: { getLoadedFonts: () => [] },
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: async () => ({ status: "denied", canAskAgain: true }),
  },
  ExpoLinking: { getLinkingURL: () => null },
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
  ExponentConstants: {
    executionEnvironment: "bare",
    manifest: '{ "version": "1.0.0", "scheme": "snoozle" }',
  },
};
/** Not in this app, though libraries ask for them. */
const ABSENT = /Updates|ExpoGo|DevLauncher|UnimoduleProxy|AppleAuthentication/;

const modules = (known, answer) => {
  const made = {};
  const make = (name) => paper({ getConstants: () => ({}), addListener, ...known[name] }, answer);
  return (name) => (ABSENT.test(name) ? null : (made[name] ??= make(name)));
};

/** Starts the app's script; `server` stands in for the address that the emulator knows. */
export async function startPaperPhone(script, server) {
  const faults = [];
  const callable = {};
  let tree = [];
  let tellView = nothing;

  const reactModule = modules(REACT, nothing);
  const expoModule = modules(EXPO, later);
  const copy = (view, more) => {
    const props = { ...view.props, ...more };
    return { ...view, props, children: [...view.children] };
  };
  // there is no second thread: what is shared with it stays as it was made
  const shared = { getSettledUpdates: () => [], synchronizableGetBlocking: () => false };
  const proxies = paper(shared, () => ({}));
  const drawn = new Set();
  const phone = {
    ...ENGINE,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, module) => (callable[name] = module),
    RN$handleException: (error) => faults.push(error.stack ?? String(error)),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: reactModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => reactModule(String(name)) }),
    __workletsModuleProxy: proxies,
    __reanimatedModuleProxy: proxies,
    SkiaApi: paperSkia(drawn),
    SkiaViewApi: paper(),
    nativePerformanceNow: () => performance.now(),
    requestAnimationFrame: (draw) => setTimeout(draw, 16),
    cancelAnimationFrame: clearTimeout,
    nativeRuntimeScheduler: paper({
      unstable_scheduleCallback: (_priority, work) => setTimeout(() => work(false), 0),
      unstable_cancelCallback: clearTimeout,
      unstable_now: () => performance.now(),
    }),
    nativeFabricUIManager: paper({
      createNode: (tag, kind, _root, props, owner) => {
        return { tag, kind, owner, props: props ?? {}, children: [] };
      },
      cloneNode: copy,
      // the new children follow by `appendChild`
      cloneNodeWithNewChildren: (view) => ({ ...view, children: [] }),
      cloneNodeWithNewProps: (view, props) => copy(view, props),
      cloneNodeWithNewChildrenAndProps: (view, props) => ({ ...copy(view, props), children: [] }),
      appendChild: (parent, view) => parent.children.push(view),
      createChildSet: () => [],
      appendChildToSet: (children, view) => children.push(view),
      completeRoot: (_root, children) => (tree = children),
      registerEventHandler: (handler) => (tellView = handler),
    }),
    expo: {
      modules: new Proxy({}, { get: (_, name) => expoModule(String(name)) ?? undefined }),
      EventEmitter: Emitter,
      NativeModule: Emitter,
      SharedObject: Emitter,
      SharedRef: Emitter,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  };
  Object.assign(phone, { global: phone, window: phone });

  // a phone gets bytecode, so the time that compiling takes here does not count
  const compiled = new vm.Script(fs.readFileSync(script, "utf8"), { filename: script });
  const startedAt = performance.now();
  compiled.runInContext(vm.createContext(phone));
  const address = (url) => url.replace("http://10.0.2.2:4600", server);
  const value = (url, request) => fetch(address(url), { ...request, signal: undefined });
  Object.defineProperty(phone, "fetch", { value });
  callable.AppRegistry().runApplication("main", { rootTag: 1, initialProps: {}, fabric: true });

  const views = (some = tree) => some.flatMap((view) => [view, ...views(view.children)]);
  const told = new Set();
  const layOut = () => {
    const insets = { top: 24, bottom: 48, left: 0, right: 0 };
    const frame = { x: 0, y: 0, width: 360, height: 800 };
    for (const { kind, props, owner } of views()) {
      if (told.has(owner)) continue;
      told.add(owner);
      if (kind === "RNCSafeAreaProvider") tellView(owner, "topInsetsChange", { insets, frame });
      if (props.onLayout) tellView(owner, "topLayout", { layout: frame });
      if (props.shouldNotifyLoadEvents) tellView(owner, "topLoadEnd", {});
    }
  };
  setInterval(layOut, 50);

  const patient = async (look, fault) => {
    for (let tries = 0; tries < 1000; tries++) {
      const found = look();
      if (found) return found;
      await wait(10);
    }
    throw new Error(fault);
  };
  /** The view of this name, once it is there. */
  const find = (name) => {
    const named = ({ props }) => [props.testID, props.accessibilityLabel].includes(name);
    return patient(() => views().find(named), `${name} does not appear`);
  };
  return {
    startedAt,
    faults,
    find,
    /** Waits until a canvas is drawn on in this way. */
    draws: (step) => patient(() => drawn.has(step), `Nothing is drawn by ${step}`),
    /** Follows a link into the app. */
    open: (path) => callable.RCTDeviceEventEmitter().emit("url", { url: `snoozle:/${path}` }),
    async press(name) {
      await find(name);
      // what has just appeared hears no touch yet
      await wait(600);
      await patient(() => !views().some(({ props }) => props.testID === "deaf"), "It stays deaf");
      const { owner, tag } = await find(name);
      const touch = { identifier: 0, pageX: 5, pageY: 5, target: tag, timestamp: Date.now() };
      const touches = { ...touch, touches: [touch], changedTouches: [touch] };
      tellView(owner, "topTouchStart", touches);
      await wait(60);
      tellView(owner, "topTouchEnd", { ...touches, touches: [] });
      await wait(400);
    },
    async back() {
      const window = views().findLast(({ kind }) => kind === "RCTModalHostView");
      if (window) tellView(window.owner, "topRequestClose", {});
      else callable.RCTDeviceEventEmitter().emit("hardwareBackPress");
      await wait(500);
    },
  };
}
