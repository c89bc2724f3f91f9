// Between a test's end and the end of its screen the testing library lets time pass. Whatever arrives then is nobody's
// concern. This hook has to stand before the library's own.
beforeEach(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = true
})
afterEach(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = false
})

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'))
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))
jest.mock('react-native-pdf-renderer', () => ({ __esModule: true, default: 'PdfRendererView' }))
jest.mock('@gorhom/bottom-sheet', () => {
  const mock = require('@gorhom/bottom-sheet/mock')
  // The library's own mock shows every sheet from the start, which hides the page behind from whoever reads roles.
  class BottomSheetModal extends mock.BottomSheetModal {
    state = { isOpen: false }
    present(data) {
      super.present(data)
      this.setState({ isOpen: true })
    }
    dismiss() {
      super.dismiss()
      if (this.state.isOpen) this.props.onDismiss?.()
      this.setState({ isOpen: false })
    }
    close() {
      this.dismiss()
    }
    forceClose() {
      this.dismiss()
    }
    render() {
      return this.state.isOpen ? super.render() : null
    }
  }
  return { __esModule: true, ...mock, BottomSheetModal }
})
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'))
jest.mock('@preeternal/react-native-cookie-manager', () => ({ clearAllStores: async () => true }))
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'))

// Tests have no layout: for them everything stands in the order in which it came.
require('react-native').View.prototype.compareDocumentPosition = () => 0

// A busy machine is slow, and a test that waits for something has time.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 15_000 })

// Texts and dates are the app's own; a namespace is read when a test first shows it.
require('./apps/kuvomobile/feature-main/src/translation/initI18n').initI18n()
