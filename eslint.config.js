const { defineConfig } = require('eslint/config');
const expoConfig = require('eslint-config-expo/flat');

const DATE_FUNCTIONS = {
  name: 'date-fns',
  message: 'Import each function from its own file, such as "date-fns/isValid".',
};
const BARE_WINDOW = {
  name: 'react-native',
  importNames: ['Modal'],
  message: 'Use ModalWindow: it ignores the second tap of a double tap.',
};

module.exports = defineConfig([
  expoConfig,
  { ignores: ['build/**'] },
  { rules: { 'no-console': 'error' } },
  {
    files: ['src/**'],
    rules: { 'no-restricted-imports': ['error', DATE_FUNCTIONS, BARE_WINDOW] },
  },
  {
    files: ['src/**/*.test.tsx', 'src/ui/components/ModalWindow.tsx'],
    rules: { 'no-restricted-imports': ['error', DATE_FUNCTIONS] },
  },
  { files: ['**/*.js'], languageOptions: { globals: { __dirname: 'readonly' } } },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      // A table and its type may share a name; the compiler reports what is really declared twice.
      '@typescript-eslint/no-redeclare': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { ignoreRestSiblings: true }],
    },
  },
  {
    files: ['demo/**', 'e2e/**', 'scripts/**', 'bench/**'],
    rules: { 'no-console': 'off' },
  },
]);
