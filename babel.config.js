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

module.exports = (api) => {
  const isTest = api.env('test')
  // Stories read their knobs while they are drawn: the compiler would keep the first values.
  const isCompiled = (file) => !/node_modules|storybook|\.stories\.tsx$/.test(file)
  return {
    presets: [['babel-preset-expo', { 'react-compiler': { sources: isCompiled } }]],
    plugins: isTest ? [importByRequire] : [],
  }
}
