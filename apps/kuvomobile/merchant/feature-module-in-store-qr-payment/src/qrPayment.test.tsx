import { BottomSheetModal } from '@gorhom/bottom-sheet'
import { ampli } from '@kuvo/data-access-analytics'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { Place, renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { FeatureJourneyCheckoutRoutes, FeatureModuleQrScannerRoutes } from '@kuvo/util-navigation'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Camera, type CameraViewProps } from 'expo-camera'
import { AppState, type AppStateStatus, Linking } from 'react-native'
import { QrScanner, QrScannerEntry } from '.'

const phone = { permission: 'granted', camera: {} as CameraViewProps }

jest.mock('expo-camera', () => ({
  Camera: { getCameraPermissionsAsync: jest.fn(), requestCameraPermissionsAsync: jest.fn() },
  CameraView: (props: CameraViewProps) => {
    phone.camera = props
    return null
  },
}))

const { FEATURE_MODULE_QR_SCANNER_CAMERA: CAMERA } = FeatureModuleQrScannerRoutes
const { FEATURE_JOURNEY_CHECKOUT_MAIN: PAYMENT } = FeatureJourneyCheckoutRoutes

const server = fakeServer()
const opened = (applicationId: string) => ({ submitQrPayload: { applicationId, qrTransactionId: 't-1' } })
const refused = (code: string) => ({ errors: [{ message: 'No', extensions: { code } }] })
const sent = () => server.requests.map(({ variables }) => variables.input.qrPayload)

AppStorage.setProvider('ASYNC_STORAGE')
beforeEach(async () => {
  phone.permission = 'granted'
  const status = async () => ({ status: phone.permission }) as never
  jest.mocked(Camera.getCameraPermissionsAsync).mockImplementation(status)
  jest.mocked(Camera.requestCameraPermissionsAsync).mockImplementation(status)
  await AppStorage.setItem(StorageKeys.QR_SCANNER_ONBOARDED, 'true')
})
afterEach(async () => {
  jest.restoreAllMocks()
  await AppStorage.clear()
})

const openHome = () =>
  renderScreen(QrScannerEntry, { route: 'HOME', others: { BEFORE: Place, [CAMERA]: QrScanner, [PAYMENT]: Place } })

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))
const pressButton = () => press('Pagar con código QR')

/** A camera tells of the same code for as long as it sees it. */
async function see(data: string) {
  await screen.findByText('Apunta al código QR de la tienda')
  const { onBarcodeScanned } = phone.camera
  await act(async () => {
    for (let frame = 0; frame < 3; frame++) onBarcodeScanned?.({ data } as never)
  })
}

test('the first payment is explained, and a code that the camera sees for long is submitted once', async () => {
  await AppStorage.setItem(StorageKeys.QR_SCANNER_ONBOARDED, 'false')
  phone.permission = 'undetermined'
  jest.mocked(Camera.requestCameraPermissionsAsync).mockImplementation(async () => {
    phone.permission = 'granted'
    return { status: 'granted' } as never
  })
  server.graphql('SubmitQrPayload', opened('p-1'))
  const { place, navigation } = await openHome()
  await pressButton()
  await press('Escanear un código')
  await see('code')
  await waitFor(() => expect(place()).toBe(PAYMENT))
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ processId: 'p-1' })
  expect(sent()).toEqual(['code'])
  expect(await AppStorage.getItem(StorageKeys.QR_SCANNER_ONBOARDED)).toBe('true')
})

test.each([
  ['QR_INVALID', 'Este código no es de pago', 'invalid_qr'],
  ['QR_UNSUPPORTED', 'Este código es de otra red', 'unsupported_qr'],
  ['QR_EXPIRED', 'Este código ya no sirve', 'expired_qr'],
  ['INTERNAL_SERVER_ERROR', 'No pudimos abrir tu pago', 'unavailable'],
])('after %s somebody reads why, and scans another code', async (code, words, errorType) => {
  const tell = jest.spyOn(ampli, 'viewQrScannerError')
  server.graphql('SubmitQrPayload', refused(code))
  const { place } = await openHome()
  await pressButton()
  await see('bad')
  expect(await screen.findByText(words)).toBeOnTheScreen()
  expect(tell.mock.calls).toEqual([[{ errorType, screenName: 'HOME' }]])

  server.graphql('SubmitQrPayload', opened('p-2'))
  await press('Escanear de nuevo')
  await see('good')
  await waitFor(() => expect(place()).toBe(PAYMENT))
  expect(sent().at(-1)).toBe('good')
})

test('whoever sweeps the wait away isn’t moved by its answer, and the next code waits for it', async () => {
  const drawn = jest.spyOn(BottomSheetModal.prototype as unknown as React.Component, 'render')
  const first = server.hold(opened('p-1'))
  server.graphql('SubmitQrPayload', first)
  const { place, navigation } = await openHome()
  await pressButton()
  await see('first')
  await screen.findByText('Abriendo tu pago')
  const sheet = drawn.mock.contexts.at(-1) as React.Component<{ onChange: (index: number) => void }>
  await act(async () => sheet.props.onChange(-1))

  await pressButton()
  await see('second')
  await act(server.settled)
  expect(sent()).toEqual(['first'])
  server.graphql('SubmitQrPayload', opened('p-2'))
  await act(first.release)
  await waitFor(() => expect(place()).toBe(PAYMENT))
  expect(sent()).toEqual(['first', 'second'])
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ processId: 'p-2' })
})

test('whoever has refused the camera allows it in the settings, and comes back to scanning', async () => {
  phone.permission = 'denied'
  const settings = jest.spyOn(Linking, 'openSettings').mockResolvedValue()
  const listen = jest.spyOn(AppState, 'addEventListener')
  const { place } = await openHome()
  await pressButton()
  await press('Ir a los ajustes')
  await waitFor(() => expect(settings).toHaveBeenCalledTimes(1))
  expect(place()).toBe('HOME')
  phone.permission = 'granted'
  await act(async () => {
    for (const [, hear] of listen.mock.calls) hear('active' as AppStateStatus)
  })
  expect(place()).toBe(CAMERA)
})

test('a hint that was closed doesn’t come back, nor does one that can’t be remembered', async () => {
  const { unmount } = await openHome()
  await press('Cerrar el aviso')
  await waitFor(() => expect(screen.queryByText('Paga con QR en tiendas')).toBeNull())
  await unmount()
  const again = await openHome()
  await act(server.settled)
  expect(screen.queryByText('Paga con QR en tiendas')).toBeNull()
  await again.unmount()

  await AppStorage.clear()
  jest.spyOn(AppStorage, 'getItem').mockRejectedValue(new Error('full'))
  await openHome()
  expect(await screen.findByRole('button', { name: 'Pagar con código QR' })).toBeOnTheScreen()
  expect(screen.queryByText('Paga con QR en tiendas')).toBeNull()
})
