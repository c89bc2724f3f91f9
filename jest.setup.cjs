jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'))
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))
jest.mock('@gorhom/bottom-sheet', () => ({ __esModule: true, ...require('@gorhom/bottom-sheet/mock') }))
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'))
jest.mock('@preeternal/react-native-cookie-manager', () => ({ clearAllStores: async () => true }))
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'))

// Texts and dates are the app's own; a namespace is read when a test first shows it.
require('./apps/kuvomobile/feature-main/src/translation/initI18n').initI18n()
