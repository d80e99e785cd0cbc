// West of Greenwich, a bare date that is wrongly read as UTC becomes the day before: tests see it.
process.env.TZ = 'America/Sao_Paulo';

/** For the unit tests, which run the code as on iOS; those in a browser have their own in e2e/. */
module.exports = {
  preset: 'jest-expo/ios',
  // Most of the time goes into loading modules, which more processes don't make faster.
  maxWorkers: '50%',
  // On a busy machine a test of one second can take twenty.
  testTimeout: 60_000,
  roots: ['<rootDir>/src', '<rootDir>/demo', '<rootDir>/scripts'],
  resolver: '<rootDir>/scripts/jestResolver.js',
  testEnvironment: '<rootDir>/scripts/jestEnvironment.js',
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/scripts/jestSetup.ts'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|@react-native-firebase|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|@gorhom/.*|@shopify/flash-list|react-native-svg|immer|@instana/.*)/?)',
  ],
};
