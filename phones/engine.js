// Phones' own JavaScript engine has fewer built-ins than Node: whoever calls one of these ends the app there.
const missing = {
  'Array.prototype': ['toSorted'],
  Array: ['fromAsync'],
  Object: ['groupBy'],
  Map: ['groupBy'],
  Intl: ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter', 'supportedValuesOf'],
  'Intl.DateTimeFormat.prototype': ['formatRange', 'formatRangeToParts'],
  'Intl.NumberFormat.prototype': ['formatRange', 'formatRangeToParts'],
  globalThis: [
    'Atomics',
    'BroadcastChannel',
    'CompressionStream',
    'crypto',
    'DecompressionStream',
    'FinalizationRegistry',
    'Iterator',
    'MessageChannel',
    'MessageEvent',
    'MessagePort',
    'SharedArrayBuffer',
    'Temporal',
    'WebAssembly',
  ],
}

for (const [path, names] of Object.entries(missing)) {
  const holder = path.split('.').reduce((from, name) => from[name], globalThis)
  for (const name of names) delete holder[name]
}
