/** Browser tests: they use the module in a real browser, inside the host that "npm start" opens. */
module.exports = {
  rootDir: '..',
  roots: ['<rootDir>/e2e'],
  testEnvironment: 'node',
  maxWorkers: 4,
  // High enough that a test fails only when it hangs: steps can take long on a busy machine.
  testTimeout: 300_000,
  globalSetup: '<rootDir>/e2e/setUp.ts',
  globalTeardown: '<rootDir>/e2e/tearDown.ts',
  setupFiles: ['<rootDir>/e2e/useOwnHost.ts'],
  // Tests send functions to the page as text, where the compiler's helpers would be missing.
  transform: { '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', platform: 'web' } }] },
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@demo/(.*)$': '<rootDir>/demo/$1' },
};
