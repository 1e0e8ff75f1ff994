const { absent } = require('./native/services')

const unlinked = { platforms: { ios: null, android: null } }

module.exports = {
  dependencies: {
    ...Object.fromEntries(absent.map((name) => [name, unlinked])),
    // Its Android half does not compile. Passes are a link there.
    'react-native-wallet-manager': { platforms: { android: null } },
  },
}
