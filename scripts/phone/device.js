// The phone that scripts/phone/start.mjs runs the application's bundle on: clock, native modules and native views,
// as far as the first screen asks for them. It is written for the script engine alone, in the language that it knows.
;(function (device) {
  // The one queue for timers, frames, idle callbacks and the renderer's work. startPhone empties
  // it in order of arrival.
  const tasks = []
  // Delays are ignored: a timer of 5000 ms runs in its turn. The number returned is the queue's
  // length, and the clear functions do nothing with it, so a cleared timer still runs.
  const later = (task) => tasks.push(task)
  const nothing = () => undefined
  const screen = {width: 390, height: 844, scale: 3, fontScale: 1}
  // The same screen in physical pixels: 390 × 3 = 1170 and 844 × 3 = 2532. Change both together.
  const pixels = {width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 440}

  Object.assign(device, {
    setTimeout: later,
    setImmediate: later,
    requestAnimationFrame: later,
    setInterval: nothing,
    clearTimeout: nothing,
    clearInterval: nothing,
    clearImmediate: nothing,
    cancelAnimationFrame: nothing,
    nativePerformanceNow: Date.now,
    console: {log: nothing, info: nothing, debug: nothing, trace: nothing, group: nothing, groupEnd: nothing},
  })
  device.console.warn = device.console.error = (...lines) => print('SAID ' + lines.join(' ').slice(0, 400))

  // What native modules answer. Anything else answers nothing, and what ends in "Async" later.
  const updates = {manifestString: '{}', isEnabled: false, isEmbeddedLaunch: true, initialContext: {}}
  // The manifest is JSON text that start.mjs puts on the global object ahead of this script; it
  // has to be there by now.
  const constants = {manifest: device.phoneManifest}
  const answers = {
    PlatformConstants: {
      Version: 34,
      Release: '14',
      isTesting: false,
      uiMode: 'normal',
      reactNativeVersion: {major: 0, minor: 86, patch: 0, prerelease: null},
    },
    DeviceInfo: {
      Dimensions: {window: screen, screen, windowPhysicalPixels: pixels, screenPhysicalPixels: pixels},
      isEdgeToEdge: true,
    },
    SourceCode: {scriptURL: 'file:///index.android.bundle'},
    I18nManager: {isRTL: false, doLeftAndRightSwapInRTL: true},
    AppState: {initialAppState: 'active'},
    StatusBarManager: {HEIGHT: 24},
    NativeMicrotasksCxx: {queueMicrotask: later},
    NativeIdleCallbacksCxx: {requestIdleCallback: later},
    PlatformLocalStorage: {
      // The storage is empty and answers before the call returns: the keys a and b give [['a',
      // null], ['b', null]]. Writes succeed and are forgotten.
      multiGet: (keys, answer) =>
        answer(
          null,
          keys.map((key) => [key, null]),
        ),
      multiSet: (pairs, answer) => answer(null),
      multiRemove: (keys, answer) => answer(null),
      getAllKeys: (answer) => answer(null, []),
    },
    RNCSafeAreaContext: {
      initialWindowMetrics: {
        insets: {top: 24, bottom: 24, left: 0, right: 0},
        frame: {x: 0, y: 0, width: screen.width, height: screen.height},
      },
    },
    ExponentConstants: constants,
    ExpoApplication: {nativeApplicationVersion: '5.2.0'},
    ExpoUpdates: updates,
    ExpoFontLoader: {getLoadedFonts: () => []},
    ExpoLocalization: {
      getLocales: () => [{languageTag: 'en-CA', languageCode: 'en', regionCode: 'CA', textDirection: 'ltr'}],
      getCalendars: () => [],
    },
  }
  const isDevelopersTool = (name) =>
    /Dev(Launcher|Menu|Loading|Settings)|LogBox|RedBox|HMR|^ExpoGo$/.test(name)
  const modules = {}
  const makeModule = (name) => {
    if (isDevelopersTool(name)) return null
    const known = answers[name] || {}
    const made = Object.assign({getConstants: () => known}, known)
    // Methods without a listed answer are made when first asked for and kept on the module, so
    // that asking twice gives the same function.
    return new Proxy(made, {
      get(module, method) {
        // A made-up "then" would turn the module into a promise that never settles for whoever
        // awaits it, so these names give only what is really there.
        if (method in module || typeof method === 'symbol' || method === 'then' || method === '__esModule')
          return module[method]
        const isAsked = /Async$/.test(method)
        return (module[method] = () => (isAsked ? Promise.resolve('file:///asset') : undefined))
      },
    })
  }
  // Testing with "in" keeps a null answer too, and each module is made once.
  const findModule = (name) => (name in modules ? modules[name] : (modules[name] = makeModule(name)))
  const byName = new Proxy({}, {get: (_, name) => (typeof name === 'symbol' ? undefined : findModule(name))})
  device.__turboModuleProxy = findModule
  device.nativeModuleProxy = byName
  // Listeners are accepted but never called: no native event arrives during the start. One
  // constructor serves for all four classes below.
  const Emitter = function () {
    this.addListener = () => ({remove: nothing})
    this.removeListener = this.emit = nothing
  }
  device.expo = {
    EventEmitter: Emitter,
    NativeModule: Emitter,
    SharedObject: Emitter,
    SharedRef: Emitter,
    modules: byName,
    getViewConfig: () => null,
    uuidv4: () => '00000000-0000-4000-8000-000000000000',
    uuidv5: () => '00000000-0000-5000-8000-000000000000',
  }

  // What both systems still install for libraries that ask for views the older way.
  device.RN$LegacyInterop_UIManager_getConstants = () => ({
    genericBubblingEventTypes: {},
    genericDirectEventTypes: {},
  })
  device.RN$LegacyInterop_UIManager_getConstantsForViewManager = () => null

  // The renderer's other half: a tree of views, and the order of its work.
  device.RN$Bridgeless = true
  device.RN$registerCallableModule = nothing
  // Takes errors from the bundle as well as those that startPhone catches, and copes with a thrown
  // null or a value without a stack.
  device.RN$handleException = (error) => {
    print('FAILED ' + String((error && error.stack) || error).slice(0, 800))
    return true
  }
  device.nativeRuntimeScheduler = {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_now: Date.now,
    unstable_getCurrentPriorityLevel: () => 3,
    // Work is never asked to pause, so a render goes through in one piece.
    unstable_shouldYield: () => false,
    unstable_requestPaint: nothing,
    // The task stays in the queue; run finds no work in it and returns.
    unstable_cancelCallback: (task) => (task.work = null),
    // Priority is ignored. A function that the work returns is its continuation and joins the end
    // of the queue under the same task, so it can still be cancelled.
    unstable_scheduleCallback: (priority, work) => {
      const task = {work}
      const run = () => {
        if (!task.work) return
        const current = task.work
        task.work = null
        const rest = current(false)
        if (typeof rest !== 'function') return
        task.work = rest
        later(run)
      }
      later(run)
      return task
    },
  }
  // The children of the last completed root, which startPhone reads at the end.
  let drawn = []
  const view = (type, props, children) => ({type, props, children})
  // Copies into a new object, since the node being cloned may still belong to the tree on show.
  const merged = (node, props) => Object.assign({}, node.props, props)
  const renderer = {
    createNode: (tag, type, root, props) => view(type, props || {}, []),
    cloneNode: (node) => view(node.type, node.props, node.children),
    cloneNodeWithNewChildren: (node, children) => view(node.type, node.props, children || []),
    cloneNodeWithNewProps: (node, props) => view(node.type, merged(node, props), node.children),
    // Takes two forms: (node, props) leaves the children empty for appendChild to fill, and (node,
    // children, props) brings them along.
    cloneNodeWithNewChildrenAndProps: (node, first, second) =>
      view(node.type, merged(node, second || first), second ? first : []),
    createChildSet: () => [],
    appendChild: (parent, child) => {
      parent.children.push(child)
      return parent
    },
    appendChildToSet: (set, child) => set.push(child),
    // Each commit hands over the full set of top views, so it replaces the one before.
    completeRoot: (root, children) => (drawn = children),
    unstable_DiscreteEventPriority: 1,
    unstable_DefaultEventPriority: 2,
    unstable_ContinuousEventPriority: 3,
    unstable_IdleEventPriority: 5,
    unstable_getCurrentEventPriority: () => 2,
  }
  // Renderer functions that aren't listed, such as those that measure, exist all the same and
  // return null.
  device.nativeFabricUIManager = new Proxy(renderer, {
    get: (known, name) => (name in known ? known[name] : () => null),
  })
  // Any name gives a function; those with "create" in them return an object, so that the caller
  // has something to hold. "then" stays undefined, for the same reason as in the modules above.
  const animations = () =>
    new Proxy(nothing, {
      get: (_, name) =>
        typeof name === 'symbol' || name === 'then'
          ? undefined
          : () => (/create/i.test(name) ? {} : undefined),
    })
  device.__workletsModuleProxy = animations()
  device.__reanimatedModuleProxy = animations()

  // The engine for computers is older than the one on phones.
  const add = (owner, methods) => {
    // Only fills gaps: what the engine has is left alone. Defined this way the methods aren't
    // enumerable, so a for...in over an array doesn't come upon them.
    for (const name in methods)
      if (!owner[name]) Object.defineProperty(owner, name, {value: methods[name], configurable: true})
  }
  add(device, {
    queueMicrotask: (task) => Promise.resolve().then(task),
    TextEncoder: function () {
      this.encode = () => new Uint8Array(0)
    },
    TextDecoder: function () {
      this.decode = () => ''
    },
    // Fit for plain data only: a Date comes back as text.
    structuredClone: (value) => JSON.parse(JSON.stringify(value)),
  })
  add(Object, {
    hasOwn: (owner, name) => Object.prototype.hasOwnProperty.call(owner, name),
    fromEntries: (entries) => {
      const made = {}
      for (const entry of entries) made[entry[0]] = entry[1]
      return made
    },
  })
  // A negative index counts from the end: -1 on 'abc' reads 3 - 1 = 2, the 'c'. It needs "this",
  // so it can't be an arrow function.
  const at = function (index) {
    return this[index < 0 ? this.length + index : index]
  }
  add(String.prototype, {
    at,
    replaceAll: function (from, to) {
      // Splitting takes the text literally, so a dot replaces dots and not every character.
      return from instanceof RegExp ? this.replace(from, to) : this.split(from).join(to)
    },
  })
  add(Array.prototype, {
    at,
    findLast: function (isRight) {
      // The copy keeps the caller's array in its order, as reverse works in place.
      return this.slice().reverse().find(isRight)
    },
    findLastIndex: function (isRight) {
      for (let index = this.length - 1; index >= 0; index--) if (isRight(this[index], index)) return index
      return -1
    },
    toSorted: function (order) {
      return this.slice().sort(order)
    },
    toReversed: function () {
      return this.slice().reverse()
    },
  })
  // Turns a rejection into an ordinary value, so the Promise.all below waits for every promise and
  // doesn't stop at the first failure.
  const settle = (promise) =>
    Promise.resolve(promise).then(
      (value) => ({status: 'fulfilled', value}),
      (reason) => ({status: 'rejected', reason}),
    )
  add(Promise, {allSettled: (promises) => Promise.all(promises.map(settle))})

  /** What a screen reader finds in what is drawn. */
  const read = (nodes) =>
    nodes.reduce(
      (found, {props, children}) =>
        found.concat(props.accessibilityLabel || props.text || [], read(children)),
      [],
    )

  /** Starts the application as a phone's shell does, and goes on until it has nothing left to do. */
  device.startPhone = (name) => {
    try {
      device.RN$AppRegistry.runApplication(name, {rootTag: 11, initialProps: {}})
      // Tasks may add others while this runs. The cap of 5000 ends a start in which something asks
      // for a frame again and again.
      for (let count = 0; tasks.length && count < 5000; count++) tasks.shift()()
    } catch (error) {
      // An error ends the loop and leaves the remaining tasks undone, but what was drawn until
      // then is still printed.
      device.RN$handleException(error)
    }
    // start.mjs searches the printed output for the first screen's words.
    print('DRAWN ' + JSON.stringify(read(drawn)))
  }
})(globalThis)
