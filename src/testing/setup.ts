import 'react-native-gesture-handler/jestSetup'

// The synchronous store then keeps its entries in memory.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }))
// Its module alone keeps a timer going.
jest.mock('@sentry/react-native', () => ({ captureException: () => '', wrap: (root: unknown) => root }))
jest.mock('expo-crypto', () => ({
  getRandomBytes: (count: number) => crypto.getRandomValues(new Uint8Array(count)),
}))
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
require('react-native-reanimated').setUpTests()

// The page that the app was served from; what it asks for is answered by fakeBackend.
Object.assign(globalThis, { location: new URL('http://localhost') })
