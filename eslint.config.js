const base = require('eslint-config-expo/flat')
const phoneEngine = require('./scripts/phoneEngineRule.js')

/** Every rule is an error: a warning is read once and then never again. */
const strict = (setting) => {
  const [level, ...options] = [setting].flat()
  return [level === 'warn' || level === 1 ? 'error' : level, ...options]
}
const expo = base.map((config) => ({
  ...config,
  ...(config.rules && {
    rules: Object.fromEntries(Object.entries(config.rules).map(([name, setting]) => [name, strict(setting)])),
  }),
}))

// Layers are listed from the bottom up: a layer imports only from those before it. Types may come from anywhere.
const layers = [
  'platform',
  'utils',
  'events',
  'regional',
  'backend',
  'analytics',
  'theme',
  'navigation/service',
  'components',
  'hooks',
  'authentication|basket|checkout|guided-selling|loyalty|messages|products|search|stores|wish-list',
  'forms',
  'smart-components',
  'composer',
  'screens',
  'navigation(?!/service)',
  'app',
]
const tests = ['**/*.test.*', 'src/testing/**']

const direction = layers.slice(0, -1).map((layer, i) => ({
  files: layer.split('|').map((name) => `src/${name.split('(')[0]}/**`),
  ignores: ['**/*.stories.tsx', ...tests, ...(layer.includes('(') ? ['src/navigation/service/**'] : [])],
  rules: {
    '@typescript-eslint/no-restricted-imports': [
      'error',
      {
        patterns: [
          {
            regex: `^@/(${layers.slice(i + 1).join('|')})/`,
            allowTypeImports: true,
            message:
              'A layer may import only from lower layers (docs/architecture.md). Define a context or a holder here, and let the higher layer fill it.',
          },
          { regex: `^(\\.\\./)+(${layers.join('|')})/`, message: 'Import other layers by "@/layer/…".' },
        ],
      },
    ],
  },
}))

// These imports have a replacement in the app. Two entries of one rule replace each other, so `substitutes` makes an
// exception by repeating the whole list without the allowed names.
const reactNative = {
  Text: 'Use components/Text: type scale, dark mode, bounded font scaling.',
  Platform: 'Ask platform/device. If the code has to differ, add a module to src/platform.',
  Linking: 'Use openLink: our own links stay in the app, unsafe ones are refused.',
  Alert: 'Use platform/systemAlert: this one does nothing in the browser.',
  Dimensions: 'Use platform/size: in the browser it gives the page area, not the monitor.',
  useWindowDimensions: 'Use useWindowSize of platform/size.',
  useColorScheme: 'Use the dark-aware style sheets of theme/darkMode.',
  TouchableOpacity: 'Use components/Touchable.',
  Pressable:
    'Use components/Touchable, or platform/pressable: after the first of two quick taps, the second presses nothing else.',
}
const shopDays =
  "Use dateUtils of regional/dates: days and times are those of the shop's country, wherever the phone is."
const libraries = [
  {
    name: 'navigation',
    regex: '^@react-navigation/',
    message: 'Only src/navigation may import this library. Use navigation/service.',
  },
  {
    name: 'platform',
    regex: '^(expo-(?!image|linear-gradient).*|react-native-mmkv|@react-native-async-storage/.*|@sentry/.*)$',
    message:
      'Only src/platform may import this library. Use its module there, or add one with a version for the browser.',
  },
  { name: 'dates', regex: '^date-fns(/|$)', message: `This reckons with the phone's time zone. ${shopDays}` },
]
// These writes must pass a guard, so only the files that hold the guard may import their generated hooks and documents.
const guardedWrites = [
  {
    name: 'mutation hooks',
    regex: '\\.generated$',
    importNamePattern: '^use\\w+Mutation$',
    message: 'Use sendWrite with the generated document: it decides whether the write was carried out.',
  },
  {
    name: 'basket writes',
    regex: '/(addToBasket|changeBasket)\\.generated$',
    importNamePattern: '^use\\w+Mutation$|(?<!Fragment)Document$',
    message:
      'Change the basket with useAddToBasket or useNativeBasketMutations. Add a new write there, through changeBasket, which supplies the basket id and reads the basket again afterwards.',
  },
  {
    name: 'payment writes',
    regex: '\\.generated$',
    importNamePattern:
      '^(use)?(MakePayment|ConfirmPayment|SubmitPaymentDetails|SubmitCheckout|RollbackTransaction)(Mutation|Document)$',
    message:
      'This bypasses the guard against paying twice. Pay through usePayNow (checkBeforePaying, settleSheetPayment, concludePayment); only paymentOutcome.ts and paymentRequests.ts of src/checkout send these writes.',
  },
]
const substitutes = (files, { names = [], free = [] } = {}) => ({
  files,
  ignores: tests,
  rules: {
    'no-restricted-imports': [
      'error',
      {
        paths: Object.entries(reactNative)
          .filter(([name]) => !names.includes(name))
          .map(([name, message]) => ({ name: 'react-native', importNames: [name], message })),
        patterns: [
          ...libraries
            .filter(({ name }) => !free.includes(name))
            .map(({ regex, message }) => ({ regex, message })),
          ...guardedWrites
            .filter(({ name }) => !free.includes(name))
            .map(({ name, ...pattern }) => ({ ...pattern, allowTypeImports: true })),
          {
            regex: 'screens/.+/(components|hooks|utils)/',
            message: 'This belongs to another screen. To share it, move it to src/components.',
          },
        ],
      },
    ],
  },
})

module.exports = [
  { ignores: ['build/**', '**/*generated.ts', 'expo-env.d.ts'] },
  ...expo,
  { linterOptions: { reportUnusedDisableDirectives: 'error' } },
  {
    files: ['*.js', 'native/*.js', 'sandbox/*.js', 'scripts/**/*.js'],
    languageOptions: { globals: { __dirname: 'readonly', __filename: 'readonly' } },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: __dirname } },
    rules: {
      // Tracking calls mark their own promise as handled, see analytics/track.ts.
      '@typescript-eslint/no-floating-promises': [
        'error',
        { allowForKnownSafePromises: [{ from: 'file', name: 'HandledPromise' }] },
      ],
      '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: false }],
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
      '@typescript-eslint/consistent-type-imports': 'error',
      // Only a release installs the messaging library: see native/services.js.
      'import/no-unresolved': ['error', { ignore: ['^@braze/react-native-sdk$'] }],
      // A constant and the type of its values share a name.
      '@typescript-eslint/no-redeclare': 'off',
      'max-lines': ['error', { max: 400, skipBlankLines: true, skipComments: true }],
    },
  },
  { files: tests, rules: { 'max-lines': 'off', '@typescript-eslint/no-require-imports': 'off' } },
  {
    files: ['journeys/*.test.ts'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          name: '@playwright/test',
          importNames: ['test'],
          message: 'Use the one of ./shopper: its pages are open once the splash screen has gone.',
        },
      ],
    },
  },
  {
    files: ['src/**/*.tsx', 'src/**/use*.ts'],
    ignores: tests,
    rules: {
      'react-hooks/todo': 'error',
      'react-hooks/set-state-in-effect': 'off',
      'no-restricted-syntax': [
        'error',
        {
          selector: 'TryStatement',
          message: 'The React Compiler skips components and hooks with try: move it to a file of its own.',
        },
        {
          selector: 'FunctionDeclaration TaggedTemplateExpression[quasi.expressions.length>0]',
          message:
            'The React Compiler skips components that fill a template: put it beside them, const versionText = (version) => translateTemplate`Version ${version}`.',
        },
        {
          selector:
            'JSXOpeningElement:has(> JSXAttribute[name.name="horizontal"]):not(:has(> JSXAttribute[name.name="scrollsToTop"]))',
          message:
            "Set scrollsToTop={false}: a tap on an iPhone's status bar does nothing where two scrollers want it.",
        },
        {
          selector: 'JSXOpeningElement[name.name="View"] > JSXAttribute[name.name="accessibilityLiveRegion"]',
          message:
            'Use components/LiveRegion: Android removes a view with this property alone, and reads nothing.',
        },
      ],
    },
  },
  {
    files: ['index.ts', 'src/**/*.{ts,tsx}', 'storybook/**/*.{ts,tsx}'],
    ignores: [...tests, '**/*.web.{ts,tsx}'],
    plugins: { fernhall: { rules: { 'phone-engine': phoneEngine } } },
    rules: { 'fernhall/phone-engine': 'error' },
  },
  {
    files: ['src/**'],
    ignores: [...tests, 'src/backend/sendWrite.ts'],
    rules: {
      'no-restricted-properties': [
        'error',
        {
          object: 'graphqlClient',
          property: 'mutate',
          message: 'Use sendWrite: it decides whether the write was carried out.',
        },
        ...[
          ...['getFullYear', 'getMonth', 'getDate', 'getDay', 'getHours', 'getMinutes', 'setHours'],
          ...['toLocaleDateString', 'toLocaleTimeString'],
        ].map((property) => ({ property, message: `This goes by the phone's time zone. ${shopDays}` })),
        { object: 'Date', property: 'parse', message: shopDays },
      ],
    },
  },
  ...direction,
  substitutes(['src/**']),
  substitutes(['src/platform/**'], { names: Object.keys(reactNative), free: ['platform'] }),
  substitutes(['src/navigation/**'], { free: ['navigation'] }),
  substitutes(['src/regional/**'], { free: ['dates'] }),
  substitutes(['src/theme/darkMode.ts'], { names: ['useColorScheme'] }),
  substitutes(['src/components/Touchable/Touchable.tsx'], { names: ['TouchableOpacity'] }),
  substitutes(['src/basket/{currentBasket,useAddToBasket,useNativeBasketMutations}.ts'], {
    free: ['basket writes'],
  }),
  substitutes(['src/checkout/{paymentOutcome,paymentSheet/paymentRequests}.ts'], {
    free: ['payment writes'],
  }),
]
