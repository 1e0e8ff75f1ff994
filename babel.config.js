module.exports = (api) => {
  api.cache(true)
  // Stories read their knobs while they are drawn: the compiler would keep the first values.
  const isCompiled = (file) => !/node_modules|storybook|\.stories\.tsx$/.test(file)
  return { presets: [['babel-preset-expo', { 'react-compiler': { sources: isCompiled } }]] }
}
