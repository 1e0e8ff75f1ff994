/** Turns `import()` into `require`, which is how unit tests load modules. */
const importByRequire = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (!path.get('callee').isImport()) return
      path.replaceWith(
        template.expression('Promise.resolve().then(() => require(FILE))')({ FILE: path.node.arguments[0] }),
      )
    },
  },
})

/** Worklets carry their own source text so that phones can run them on a second thread. Browsers do not need it. */
const workletsWithoutText = () => ({
  plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
})

module.exports = (api) => {
  const isTest = api.env('test')
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  // Stories read their knobs while rendering, and the compiler would memoise the first values.
  const isCompiled = (file) => !/node_modules|storybook|\.stories\.tsx$/.test(file)
  return {
    presets: [
      // Babel runs presets from last to first, so this one runs after all others, as the library requires.
      ...(isWeb ? [workletsWithoutText] : []),
      [
        'babel-preset-expo',
        { 'react-compiler': { sources: isCompiled }, web: { worklets: false, reanimated: false } },
      ],
    ],
    plugins: isTest ? [importByRequire] : [],
  }
}
