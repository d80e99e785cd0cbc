const { testEnvironment } = require('jest-expo/ios/jest-preset');

// Ends a finished worker at once: clearing its heap first would take longer than the half second
// after which Jest reports it as stuck. A worker with an open handle never emits this event.
process.once('beforeExit', () => process.exit());

module.exports = require(testEnvironment);
