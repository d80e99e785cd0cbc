/** How the host configures image recognition. */
export const recognitionConfigs = {
  apiKey: 'stand-in-key',
  appSync: 'stand-in',
  locale: 'en',
  isFreezer: false,
  canEditResults: [3],
  expectedShelf: false,
  visibleFields: ['PRESENCE', 'FACING_SHELF', 'PRICE', 'PRICE_TAG_PRESENCE'],
  readOnlyFields: [],
};
