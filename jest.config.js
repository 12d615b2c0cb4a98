// Unit tests run as on an iPhone, and share their translations with the tests of whole phones.
module.exports = {
  id: 'tests',
  preset: 'jest-expo',
  // More don't finish sooner: each loads and compiles everything for itself.
  maxWorkers: '50%',
  transform: { '\\.[jt]sx?$': ['./scripts/translation/inTests.js', { platform: 'ios' }] },
  setupFiles: ['./phones/engine.js', './jest.setup.js'],
  // The first run after a clone translates React Native while the tests wait for it.
  testTimeout: 60_000,
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/(e2e|phones|dist)/'],
  // Packages that ship modern modules for the phone.
  transformIgnorePatterns: [
    '/node_modules/(?!((jest-)?react-native|@react-native|expo|@expo|@react-navigation|@shopify|immer|lucide-react-native|react-redux|@reduxjs))',
  ],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // Requests go out through Node.
    '^axios$': '<rootDir>/node_modules/axios/dist/node/axios.cjs',
    // Its modern modules are for bundlers.
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
    // Its sources, as on phones: the functions of its built files are not made for the animation thread.
    '^react-native-gesture-handler$': '<rootDir>/node_modules/react-native-gesture-handler/src/index.ts',
    '^react-native-gesture-handler/ReanimatedSwipeable$':
      '<rootDir>/node_modules/react-native-gesture-handler/src/components/ReanimatedSwipeable/index.ts',
  },
}
