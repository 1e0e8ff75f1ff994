const { libraries } = require('./native/services')

// Packages that ship modules which Node's require cannot read.
const modules = ['uuid', '@native-html', 'stringify-entities', 'character-entities-.*']

const phone = (system) => {
  const [packages, ...others] = require(`jest-expo/${system}/jest-preset`).transformIgnorePatterns
  return {
    displayName: system,
    preset: `jest-expo/${system}`,
    roots: ['<rootDir>/src', '<rootDir>/sandbox', '<rootDir>/storybook'],
    setupFilesAfterEnv: ['<rootDir>/src/testing/setup.ts'],
    transformIgnorePatterns: [packages.replace('(?!(', `(?!(${modules.join('|')}|`), ...others],
    // Outside services are not there: what they would be told is recorded.
    moduleNameMapper: Object.fromEntries(
      Object.keys(libraries).map((name) => [`^${name}$`, '<rootDir>/src/testing/empty.js']),
    ),
    // Animations then run in this thread, without the native part.
    resolver: 'react-native-worklets/jest/resolver.js',
  }
}

module.exports = {
  projects: [phone('ios'), { ...phone('android'), testMatch: ['**/phones.test.tsx'] }],
  // On a busy machine the longest walks take more than the usual five seconds.
  testTimeout: 30_000,
}
