// What a phone has beside the app's JavaScript: modules, and views that are only noted.

const screen = { width: 390, height: 844, scale: 3, fontScale: 1 };
const insets = { top: 24, bottom: 16, left: 0, right: 0 };
const version = { major: 0, minor: 0, patch: 0, prerelease: null };

/**
 * Gives subscriptions that never fire: listeners are accepted and forgotten, and remove() exists
 * because callers clean up with it.
 */
class Listened {
  addListener() {
    return { remove() {} };
  }
  removeAllListeners() {}
}

/**
 * Lives as long as this module, so each run begins with empty storage.
 */
const store = new Map();

/** Answers that the app cannot do without. */
const answers = {
  PlatformConstants: {
    getConstants: () => ({ Version: 34, osVersion: '17.5', reactNativeVersion: version }),
  },
  DeviceInfo: { getConstants: () => ({ Dimensions: { window: screen, screen } }) },
  StatusBarManager: { getConstants: () => ({ HEIGHT: insets.top }) },
  AppState: { getConstants: () => ({ initialAppState: 'active' }) },
  RNCAsyncStorage: {
    multiGet: (keys, done) => {
      // A key that was never stored answers null, not undefined.
      const pairs = keys.map((key) => [key, store.get(key) ?? null]);
      done(null, pairs);
    },
    multiSet: (pairs, done) => {
      for (const [key, text] of pairs) store.set(key, text);
      done(null);
    },
    multiRemove: (keys, done) => {
      for (const key of keys) store.delete(key);
      done(null);
    },
  },
  RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true, details: {} }) },
  NativeMicrotasksCxx: { queueMicrotask },
  NativeDOMCxx: {
    linkRootNode: () => ({}),
    // Searches the tree last completed, by identity: a view since replaced by its clone has no
    // parent here, nor has a topmost view.
    getParentNode: (view) =>
      allViews(screenshot.views).find(({ children }) => children.includes(view))?.fiber,
  },
  NativeAnimatedModule: {
    queueAndExecuteBatchedOperations: undefined,
    // No steps in between: the value jumps to its end after 300 ms, and onEnd hears that the
    // animation finished.
    startAnimatingNode: (_id, _node, { toValue }, onEnd) =>
      void setTimeout(onEnd, 300, { finished: true, value: toValue }),
  },
  ExpoCrypto: { getRandomValues: (array) => crypto.getRandomValues(array) },
  ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => undefined },
  ExponentConstants: { manifest: null },
};
/** Modules that this phone has not: the app then goes another way. */
const missing = [
  'PlatformLocalStorage',
  'RNC_AsyncSQLiteDBStorage',
  'NativeReactNativeFeatureFlagsCxx',
  'NativePerformanceCxx',
  'EXDevLauncher',
  'ExpoUpdates',
  'ExpoFontUtils',
];

/** Takes every call, and answers those of the list above. */
const makeModule = (name) =>
  new Proxy(Object.assign(new Listened(), answers[name]), {
    get: (known, key) => {
      // An entry set to undefined above stays undefined, since `in` finds it. 'then' must not
      // become a function, or awaiting a module would call it as a promise and never end.
      if (key in known || typeof key === 'symbol' || key === 'then') return known[key];
      if (key === 'getConstants') return () => ({});
      // Expo's modules have classes, too.
      return /^[A-Z][a-z]/.test(key) ? Listened : async () => null;
    },
  });

const modules = {};
const findModule = (name) => {
  if (typeof name === 'symbol' || missing.includes(name)) return undefined;
  // One object for each name, kept from the first request on.
  modules[name] ??= makeModule(name);
  return modules[name];
};
const allModules = new Proxy({}, { get: (_, name) => findModule(name) });

/** The views on the screen, as trees of `{ viewName, props, fiber, children }`. */
export const screenshot = { views: [] };
/**
 * Parents come before their children and siblings keep their order, so the last match is the one
 * drawn latest.
 */
export const allViews = (views) => views.flatMap((view) => [view, ...allViews(view.children)]);

let hear = () => undefined;
/**
 * The timer lets the current render finish first, and `hear` is read only when it fires.
 */
const tell = (fiber, event, payload) => setTimeout(() => hear(fiber, event, payload));

/** A finger comes down on what a button shows, always at the same spot. */
export const tap = ({ children: [{ fiber }] }) => {
  const touch = { identifier: 0, pageX: 20, pageY: 20, timestamp: performance.now() };
  // Timers of equal delay fire in order, so the start arrives before the end. A lifted finger is
  // in changedTouches but no longer in touches.
  tell(fiber, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
  tell(fiber, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
};

const views = {
  registerEventHandler: (handler) => {
    hear = handler;
  },
  createNode: (_tag, viewName, _root, given, fiber) => {
    const props = given ?? {};
    const frame = { x: 0, y: 0, width: screen.width, height: 120 };
    if (props.onLayout) tell(fiber, 'topLayout', { layout: frame });
    // The screen's height of 844 overrides the frame's 120.
    if (viewName === 'RNCSafeAreaProvider')
      tell(fiber, 'topInsetsChange', { insets, frame: { ...frame, ...screen } });
    return { viewName, props, fiber, children: [] };
  },
  // The list of children is copied, so that appending to the clone leaves the tree on show as it
  // was.
  cloneNode: (view) => ({ ...view, children: [...view.children] }),
  // The new props hold only what changed and are laid over the old ones.
  cloneNodeWithNewProps: (view, props) => ({ ...view, props: { ...view.props, ...props } }),
  cloneNodeWithNewChildren: (view, children = []) => ({ ...view, children }),
  // Comes with two or three arguments. With (view, props) the second one is the props and the
  // clone starts without children; with (view, children, props) both are taken as named.
  cloneNodeWithNewChildrenAndProps: (view, children, props) => ({
    ...view,
    props: { ...view.props, ...(props ?? children) },
    children: props ? children : [],
  }),
  appendChild: (parent, child) => {
    parent.children.push(child);
    return parent;
  },
  createChildSet: () => [],
  appendChildToSet: (set, view) => set.push(view),
  completeRoot: (_root, set) => {
    // Replaces the list inside the exported object, so importers have to read screenshot.views
    // afresh each time.
    screenshot.views = set;
  },
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_DefaultEventPriority: 32,
  unstable_IdleEventPriority: 2 ** 28,
  unstable_getCurrentEventPriority: () => 32,
};

/** Functions that the app asks the native side for by name. */
export const callable = {};

export const nativeSide = {
  RN$Bridgeless: true,
  RN$registerCallableModule: (name, make) => {
    // Keeps the maker uncalled: callable.AppRegistry() runs it and gives the module.
    callable[name] = make;
  },
  nativeModuleProxy: allModules,
  __turboModuleProxy: findModule,
  __nativeComponentRegistry__hasComponent: () => true,
  nativeFabricUIManager: new Proxy(views, { get: (known, name) => known[name] ?? (() => undefined) }),
  expo: {
    modules: allModules,
    EventEmitter: Listened,
    NativeModule: Listened,
    SharedObject: Listened,
    SharedRef: Listened,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  },
};

/** Hands the module a way to report what went wrong in the app. */
export const onException = (report) => {
  // Has to run before the app first asks for ExceptionsManager: makeModule copies the answers
  // once, and findModule keeps the result.
  answers.ExceptionsManager = { reportException: report };
};
