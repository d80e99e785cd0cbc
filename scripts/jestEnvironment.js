const { testEnvironment } = require('jest-expo/ios/jest-preset');

// A worker with nothing left to do ends at once: clearing its heap first takes longer than the half
// second after which Jest reports it as stuck. One with an open handle never gets here.
process.once('beforeExit', () => process.exit());

module.exports = require(testEnvironment);
