/** A folder may import only from those above it in its list. */
const ORDERS = {
  'src/': [
    'platform',
    'i18n',
    'database',
    'services',
    'ui',
    'image_recognition',
    'perfect_store',
    'product_line_register',
    'point_of_sale',
    'agreements',
    'sellout',
    'app',
  ],
  'src/image_recognition/': [
    'state',
    'files',
    'components',
    'survey',
    'hooks',
    'camera',
    'validation',
    'results',
    'screens',
    'lists',
  ],
  'src/perfect_store/': [
    'api',
    'state',
    'components',
    'scores',
    'strategies',
    'dateSelection',
    'hints',
    'strategyCard',
    'strategyDetails',
    'pillarPerformance',
    'scoreHistory',
    'strategyList',
    'lists',
  ],
  'src/platform/': [
    'storage',
    'files',
    'pictures',
    'camera',
    'motion',
    'network',
    'cloud',
    'monitoring',
  ],
};

const TEST = '(\\.test|/test[A-Z]\\w*)\\.tsx?$';

const upwardImports = Object.entries(ORDERS).flatMap(([home, folders]) =>
  folders.slice(0, -1).map((folder, position) => ({
    name: `upward-from-${folder}`,
    comment: 'Hand the value in, or move the piece to the lower folder.',
    severity: 'error',
    from: { path: `^${home}${folder}/`, pathNot: TEST },
    to: { path: `^${home}(${folders.slice(position + 1).join('|')})/` },
  })),
);

/** Libraries for phones only or browsers only. Each has one adapter in src/platform. */
const DEVICE_PACKAGES = [
  '@instana/react-native-agent',
  '@react-native-community/netinfo',
  '@react-native-firebase/[^/]+',
  'expo-(crypto|device|file-system|image-manipulator|localization|screen-orientation|sharing|sqlite)',
  'react-native-(background-fetch|blob-util|keyboard-controller|mmkv|nitro-modules|view-shot|vision-camera|vision-camera-barcode-scanner|webview)',
  'sql\\.js',
];

module.exports = {
  forbidden: [
    ...upwardImports,
    {
      name: 'no-circles',
      comment: 'Files that import each other in a circle load in an order nobody chose.',
      severity: 'error',
      from: {},
      to: { circular: true },
    },
    {
      name: 'lists-are-for-other-readers',
      comment: 'Import the defining file: the lists only name what a feature gives out.',
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/[a-z_]+/lists/' },
      to: { path: '^src/[a-z_]+/lists/' },
    },
    {
      name: 'device-libraries-in-platform-only',
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/platform/' },
      to: { path: `^node_modules/(${DEVICE_PACKAGES.join('|')})/` },
    },
    {
      name: 'host-bridge-in-services-only',
      severity: 'error',
      from: { path: '^src/', pathNot: `^src/services/|${TEST}` },
      to: { path: '^src/services/host/hostBridge' },
    },
    {
      name: 'module-does-not-know-the-stand-in-host',
      severity: 'error',
      from: { path: '^src/', pathNot: TEST },
      to: { path: '^demo/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      extensions: ['.native.tsx', '.native.ts', '.tsx', '.ts', '.js', '.json'],
      conditionNames: ['import', 'require', 'react-native', 'default'],
    },
  },
};
