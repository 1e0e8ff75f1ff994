const { absent } = require('./native/services')

const unlinked = { platforms: { ios: null, android: null } }

module.exports = {
  dependencies: {
    ...Object.fromEntries(absent.map((name) => [name, unlinked])),
    // The library's Android code does not compile. Android opens passes by a link instead.
    'react-native-wallet-manager': { platforms: { android: null } },
  },
}
