const expo = require('eslint-config-expo/flat');

module.exports = [
  ...expo.map((part) => (part.files?.includes('**/*.ts') ? { ...part, files: [...part.files, '**/*.mts'] } : part)),
  { ignores: ['dist/**', 'release/**', 'android/**', 'ios/**', '**/*.generated.*'] },
  {
    rules: {
      'import/order': [
        'warn',
        {
          groups: ['builtin', 'external', 'internal', 'parent', 'sibling'],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          'newlines-between': 'always-and-inside-groups',
        },
      ],
      // The dependency check reads every import and knows the project's own rooms.
      'import/no-unresolved': 'off',
      'import/namespace': 'off',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            { name: 'lucide-react-native', message: 'Take each icon from lucide-react-native/icons/<name>.' },
            {
              name: 'react-native',
              importNames: ['Text'],
              message: 'Texts of the app come from src/components/Text.tsx.',
            },
            {
              name: '@/api/api',
              importNames: ['api'],
              message: 'A request is a question (src/api/questions.ts): its reply is read where it enters.',
            },
            { name: 'axios', message: 'Requests go through src/api/api.ts.', allowTypeImports: true },
            {
              name: '@react-native-async-storage/async-storage',
              message: 'Stored entries go through src/session/storage.ts.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['src/api/api.ts', 'src/platform/**', 'src/components/Text.tsx', 'src/testing/**', '**/*.test.ts'],
    rules: { 'no-restricted-imports': 'off' },
  },
  {
    files: ['src/{screens,shared}/**/*.{ts,tsx}'],
    // The home screen's layouts are clients' own looks, down to the letters.
    ignores: ['src/screens/dashboard/**'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: 'Property[key.name=/^(fontFamily|fontSize)$/]:not(Property[key.name="categoryLook"] *)',
          message: 'A text says what it is: give it a `look`, or take one of `textLooks` into its style.',
        },
      ],
    },
  },
  {
    files: ['{src,server,e2e,phone}/**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: true } },
    // Whoever leaves out an `await` before an order has to say so, with `void`. A promise is no condition.
    rules: {
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: false }],
    },
  },
  // The journeys' fixtures are handed on by a function that is called "use".
  { files: ['e2e/**'], rules: { 'react-hooks/rules-of-hooks': 'off' } },
  {
    files: ['scripts/**/*.cjs', 'scripts/**/*.mjs'],
    languageOptions: { globals: { __dirname: 'readonly', process: 'readonly', console: 'readonly' } },
  },
];
