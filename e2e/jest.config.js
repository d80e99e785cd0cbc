/** Whole roads in a real browser, against the stand-in host that "npm start" opens. */
module.exports = {
  rootDir: '..',
  roots: ['<rootDir>/e2e'],
  testEnvironment: 'node',
  // Only a road that stands still fails: on a busy machine each step can take many seconds.
  testTimeout: 300_000,
  globalSetup: '<rootDir>/e2e/startHost.ts',
  globalTeardown: '<rootDir>/e2e/stopHost.ts',
  // A page gets the functions of a test as text, so they may not lean on the compiler's helpers.
  transform: { '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', platform: 'web' } }] },
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@demo/(.*)$': '<rootDir>/demo/$1' },
};
