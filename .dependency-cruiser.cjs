/** The rooms of the house from the top down. Imports run downwards only. */
const rooms = [
  ['top', '^src/(index|App|navigation/)'],
  ['screens', '^src/screens/'],
  ['business', '^src/shared/'],
  ['look', '^src/(components|theme)/'],
  ['requests', '^src/(session|api)/'],
  ['pure', '^src/(config|utils)/'],
  ['platform', '^src/platform/'],
];

const climbing = rooms.slice(1).map(([name, path], index) => ({
  name: `${name}-looks-up`,
  severity: 'error',
  from: { path },
  to: { path: rooms.slice(0, index + 1).map(([, higher]) => higher) },
}));

module.exports = {
  forbidden: [
    ...climbing,
    {
      name: 'circle',
      severity: 'error',
      from: {},
      to: { circular: true },
    },
    {
      name: 'areas-know-each-other',
      comment: 'What two areas share moves down.',
      severity: 'error',
      from: { path: '^src/screens/([^/]+)/' },
      to: { path: '^src/screens/', pathNot: '^src/screens/$1/' },
    },
    {
      name: 'pure-with-react',
      severity: 'error',
      from: { path: '^src/(config|utils)/' },
      to: { path: 'node_modules/(react|react-native|react-native-web|react-dom)/' },
    },
    {
      name: 'server-runs-the-app',
      severity: 'error',
      from: { path: '^server/' },
      to: { path: '^src/', pathNot: '^src/api/types' },
    },
    {
      name: 'journeys-know-the-inside',
      severity: 'error',
      from: { path: '^(e2e|phone)/' },
      to: { path: '^src/' },
    },
    {
      name: 'missing',
      severity: 'error',
      from: {},
      to: { couldNotResolve: true, pathNot: '\\.(ttf|svg|png)$' },
    },
  ],
  options: {
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '\\.generated\\.|\\.test\\.ts$' },
    enhancedResolveOptions: {
      exportsFields: ['exports'],
      conditionNames: ['import', 'require', 'node', 'default', 'types'],
      extensions: ['.ts', '.tsx', '.js', '.cjs', '.mjs', '.json', '.d.ts'],
    },
  },
};
