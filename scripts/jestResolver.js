const fs = require('fs');
const path = require('path');
const workletsResolver = require('react-native-worklets/jest/resolver');

const OWN_CODE = path.join(__dirname, '..', 'src') + path.sep;

/**
 * Tests run the browser's side of the platform adapters: the phones' side needs a device.
 */
module.exports = (request, options) => {
  // Jest can't read the .mjs files of the d3 packages; with "umd" it finds their other form.
  const conditions = [...(options.conditions ?? []), 'umd'];
  const found = workletsResolver(request, { ...options, conditions });
  if (typeof found !== 'string' || !found.startsWith(OWN_CODE)) return found;
  const browserSide = found.replace(/\.native(\.tsx?)$/, '$1');
  return browserSide !== found && fs.existsSync(browserSide) ? browserSide : found;
};
