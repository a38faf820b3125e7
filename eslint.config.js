/**
 * Builds the ESLint configuration, whose main task is to keep the rooms of src apart. One table
 * says what each room may import; from it come both the folders by which a file gets its room and
 * the policies that forbid the rest. A folder of src without an entry there has no policy of its
 * own. Further blocks keep device libraries behind src/platform and catch a few patterns in code
 * that are easy to get wrong.
 */
const { defineConfig, globalIgnores } = require('eslint/config');
const boundaries = require('eslint-plugin-boundaries');
const expo = require('eslint-config-expo/flat');

/**
 * What a feature may build on. The list also serves shared, which stands in it itself; that
 * changes nothing, as keepRooms lets a room import from itself anyway.
 */
const below = ['platform', 'design_system', 'translations', 'core', 'backend', 'shared'];
/** Each may ask those before it. */
const features = ['auth', 'payments', 'charging', 'public-charging'];

/** Which room of src may import from which, and what to do instead. The first match is a file's room. */
const rooms = {
  'design_system/docs': {
    uses: below,
    remedy: 'The showcase stands on the design system alone: show its components, not the app.',
  },
  'core/start': {
    uses: [...below, ...features, 'navigation', 'design_system/docs'],
    remedy: 'core/start stands on top of all.',
  },
  platform: {
    uses: [],
    remedy: 'src/platform stands below all: let the caller hand in what a module needs.',
  },
  design_system: {
    uses: ['platform'],
    remedy: 'The design system knows nothing of the app: take what is needed as a property.',
  },
  translations: {
    uses: ['platform'],
    remedy: 'The translation engine knows nothing of the app: let the app hand in what it needs.',
  },
  core: {
    uses: ['platform', 'design_system', 'translations'],
    remedy:
      'core knows no domain: hand in what a service must call, or move the piece to its domain. ' +
      'Reads that belong together across domains share a CommonTag.',
  },
  backend: {
    uses: ['platform', 'translations', 'core'],
    remedy: 'backend knows no screen: keep rules and data here and the screen in its feature.',
  },
  shared: {
    uses: below,
    remedy: 'src/shared serves every feature: move the piece to its feature.',
  },
  ...Object.fromEntries(
    features.map((feature, index) => [
      feature,
      {
        uses: [...below, ...features.slice(0, index)],
        remedy:
          'public-charging asks charging, charging asks payments, and all ask auth: move the piece to the first ' +
          'feature that needs it, or to src/shared. A feature knows only the names of routes ' +
          '(src/core/navigation): navigators, headers and titles stand in src/navigation.',
      },
    ]),
  ),
  navigation: {
    uses: [...below, ...features],
    remedy: 'Only core/start itself may import core/start.',
  },
};

const deviceLibraries =
  '^(expo-|react-native-|@(bugsnag|expo|gorhom|native-html|react-native-[^/]+|stripe)/)';
/**
 * Shared by both checks, so that a static and a dynamic import get the same advice.
 */
const useThePlatform =
  'Device libraries are imported by src/platform only: use or add a module there.';

/**
 * Turns what is allowed into what is forbidden. The rule below allows by default, so the forbidden
 * rooms have to be named, and a room added to the table is closed to the others until they list
 * it.
 */
const allBut = (allowed) => Object.keys(rooms).filter((room) => !allowed.includes(room));

/**
 * Makes one policy for each room, with the remedy as its message. For auth it forbids
 * design_system/docs, core/start, payments, charging, public-charging and navigation. What is
 * passed as usedByAll is opened to all rooms at once, as the block for tests does with core/start.
 */
const keepRooms = (...usedByAll) => [
  'error',
  {
    default: 'allow',
    policies: Object.entries(rooms).map(([type, { uses, remedy }]) => ({
      from: { element: { type } },
      disallow: { to: { element: { types: allBut([type, ...uses, ...usedByAll]) } } },
      message: remedy,
    })),
  },
];

// The order counts: where two blocks match a file and set the same rule, the later options replace
// the earlier ones and are not merged. That is why the block for tests builds all policies anew
// and has to stand after the general one for src.
module.exports = defineConfig([
  // eslint-config-expo lints "*.web.*", which would take in tsconfig.web.json.
  globalIgnores(['.cache', '.expo', 'android', 'dist', 'ios', '**/*.json']),
  expo,
  {
    // The compiler checks names already; import/namespace alone took half of the lint time, and the
    // linter's cache goes on missing files that have come since.
    rules: {
      '@typescript-eslint/no-redeclare': 'off',
      'import/namespace': 'off',
      'import/no-named-as-default-member': 'off',
      'import/no-unresolved': 'off',
    },
  },
  {
    files: ['jest.setup.js', 'operators/*.js', 'scripts/*.js'],
    languageOptions: { globals: { jest: 'readonly', __dirname: 'readonly' } },
  },
  {
    // The runner reads from the pattern which fixtures are wanted, also when it is none.
    files: ['journeys/**'],
    rules: { 'no-empty-pattern': ['error', { allowObjectPatternsAsParameters: true }] },
  },
  {
    files: ['src/**'],
    plugins: { boundaries },
    settings: {
      'boundaries/elements': Object.keys(rooms).map((type) => ({ type, pattern: `src/${type}` })),
    },
    rules: { 'boundaries/dependencies': keepRooms() },
  },
  {
    // A test runs the app's own store.
    files: ['src/**/*.test.*'],
    rules: { 'boundaries/dependencies': keepRooms('core/start') },
  },
  {
    files: ['src/**'],
    ignores: ['src/platform/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: [{ regex: deviceLibraries, message: useThePlatform }],
          paths: [
            {
              name: 'yup',
              message: "Import it from '@/core/validation': there it has the app's messages.",
            },
            {
              name: 'react-native',
              importNames: ['Alert', 'AppState', 'BackHandler', 'I18nManager', 'Linking'],
              message:
                'A browser has it in another form: use alert, app-state, back-button, restart or links of src/platform.',
            },
          ],
        },
      ],
      'no-restricted-syntax': [
        'error',
        {
          selector: `ImportExpression > Literal[value=/${deviceLibraries.replaceAll('/', '\\/')}/]`,
          message: useThePlatform,
        },
        {
          selector:
            'Program:has(ImportSpecifier[imported.name=/^use(Activate|Buy|Create(?!Login)|Order|Pay|Reserve|Start)\\w*Mutation$/]) ' +
            'JSXOpeningElement[name.name="Button"]:not(:has(JSXAttribute[name.name="type"]))',
          message:
            'Whatever spends or binds waits for all that it is decided by: use DecidedButton and decidedBy.',
        },
        {
          selector: 'CallExpression[callee.property.name="hitSlop"] Literal[raw="null"]',
          message: 'Null ends the app on Android: undefined stands for the whole view.',
        },
      ],
    },
  },
]);
