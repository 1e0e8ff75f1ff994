/** Unit tests run where modules are loaded by require. */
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

/** Functions that phones run on a second thread carry their own text for it, which a browser has no use for. */
const workletsWithoutText = () => ({
  plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
})

module.exports = (api) => {
  const isTest = api.env('test')
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  // Stories read their knobs while they are drawn: the compiler would keep the first values.
  const isCompiled = (file) => !/node_modules|storybook|\.stories\.tsx$/.test(file)
  return {
    presets: [
      // From the last to the first: after all others, as that library wants it.
      ...(isWeb ? [workletsWithoutText] : []),
      [
        'babel-preset-expo',
        { 'react-compiler': { sources: isCompiled }, web: { worklets: false, reanimated: false } },
      ],
    ],
    plugins: isTest ? [importByRequire] : [],
  }
}
