// A phone animates on a thread of its own. What its functions, the worklets, capture reaches them as copies there, and
// they can call nothing but each other: anything else ends the app. Node has one thread and notices nothing. So this
// runs the worklets of each drawn screen once as that thread would, and notes what would fail there.
const vm = require('node:vm')

const thread = vm.createContext({ console, Math, Date, performance, requestAnimationFrame: () => 0 })

/** Functions of the libraries, which have their own ways onto that thread. */
const libraryFunctions = new WeakSet()

const isShared = value => typeof value.get === 'function' && 'value' in value
const isPlain = value => [undefined, 'Object'].includes(Object.getPrototypeOf(value)?.constructor.name)

/** What the thread gets of a captured value. */
function copyOf(value, name) {
  if (typeof value === 'function') {
    if (libraryFunctions.has(value)) return value
    if (value.__workletHash) return onThread(value)
    return () => {
      throw new Error(`${name} is no worklet`)
    }
  }
  if (!value || typeof value !== 'object' || isShared(value)) return value
  if (Array.isArray(value)) return value.map((each, at) => copyOf(each, `${name}[${at}]`))
  if (!isPlain(value)) throw new Error(`${name} can't be copied`)
  return copiesOf(value, `${name}.`)
}

const copiesOf = (values = {}, path = '') =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, copyOf(value, path + name)]))

function onThread(worklet) {
  const { code, location } = worklet.__initData
  if (location?.includes('node_modules')) return worklet
  const onItsOwn = vm.runInContext(`(${code})`, thread)
  return (...args) => onItsOwn.apply({ __closure: copiesOf(worklet.__closure) }, args)
}

/** What would fail there. */
exports.faults = new Set()
function report(worklet, fault) {
  exports.faults.add(`On a phone's animation thread ${fault}: ${worklet.__initData.location}`)
}

/** For what runs while a screen is drawn. */
function run(worklet) {
  if (!worklet?.__initData) return
  // React minds when shared values are read while it draws.
  setTimeout(() => {
    try {
      onThread(worklet)()
    } catch ({ message }) {
      report(worklet, message)
    }
  })
}

/** For what waits for a finger or for the end of a movement: looks at what it would call. */
function lookAt(worklet) {
  if (!worklet?.__initData) return
  for (const [name, value] of Object.entries(worklet.__closure ?? {})) {
    const isCalled = new RegExp(`[^.\\w]${name}\\(`).test(worklet.__initData.code)
    const isUnknown = typeof value === 'function' && !value.__workletHash && !libraryFunctions.has(value)
    if (isCalled && isUnknown) report(worklet, `${name} is no worklet`)
  }
}

/** The module with some of its exports replaced; the others load when they are first used, as always. */
function withExports(real, replaced) {
  const all = {}
  for (const name of Object.keys(real)) {
    Object.defineProperty(all, name, { enumerable: true, configurable: true, get: () => real[name] })
  }
  return Object.defineProperties(all, Object.getOwnPropertyDescriptors({ __esModule: true, ...replaced }))
}

exports.reanimated = () => {
  const real = jest.requireActual('react-native-reanimated')
  for (const group of [real, require('react-native-worklets'), ...Object.values(real)]) {
    for (const part of Object.values(Object(group))) if (typeof part === 'function') libraryFunctions.add(part)
  }
  const moving = name => {
    const move = (to, config, onEnd) => {
      lookAt(onEnd)
      return real[name](to, config, onEnd)
    }
    libraryFunctions.add(move)
    return move
  }
  return withExports(real, {
    default: real.default,
    useAnimatedStyle(style, ...rest) {
      run(style)
      return real.useAnimatedStyle(style, ...rest)
    },
    useDerivedValue(value, ...rest) {
      run(value)
      return real.useDerivedValue(value, ...rest)
    },
    useAnimatedReaction(prepare, react, ...rest) {
      run(prepare)
      lookAt(react)
      return real.useAnimatedReaction(prepare, react, ...rest)
    },
    withTiming: moving('withTiming'),
    withSpring: moving('withSpring'),
  })
}

exports.gestureHandler = () => {
  const real = jest.requireActual('react-native-gesture-handler')
  const { createElement } = require('react')
  const lookAtGesture = ({ gestures, handlers, config }) => {
    if (gestures) gestures.forEach(lookAtGesture)
    else if (!config.runOnJS) Object.values(handlers).forEach(lookAt)
  }
  return withExports(real, {
    GestureDetector(props) {
      lookAtGesture(props.gesture)
      return createElement(real.GestureDetector, props)
    },
  })
}
