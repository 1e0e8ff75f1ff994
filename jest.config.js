const preset = require('jest-expo/ios/jest-preset')

// Packages that ship modules which Node's require cannot read.
const modules = ['uuid', '@native-html', 'stringify-entities', 'character-entities-.*']
const [packages, ...others] = preset.transformIgnorePatterns

module.exports = {
  preset: 'jest-expo/ios',
  roots: ['<rootDir>/src', '<rootDir>/sandbox', '<rootDir>/storybook'],
  setupFilesAfterEnv: ['<rootDir>/src/testing/setup.ts'],
  transformIgnorePatterns: [packages.replace('(?!(', `(?!(${modules.join('|')}|`), ...others],
  // On a busy machine the longest walks take more than the usual five seconds.
  testTimeout: 30_000,
  // Animations then run in this thread, without the native part.
  resolver: 'react-native-worklets/jest/resolver.js',
}
