/*
 * Checks the notification modals together with the preferences hook behind them, and the
 * invitation hint. A small component turns the hook's result into texts that can be pressed, while
 * the permission calls, the phone's settings and the app's state are replaced by mocks. Coming
 * back from the settings is played by calling the captured listeners with "active".
 */
import { AppMessaging, AuthorizationStatus } from '@kuvo/data-access-messaging'
import { AppStorage } from '@kuvo/data-access-storage'
import { renderScreen } from '@kuvo/render-screen'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { type ComponentRef, StrictMode, useRef } from 'react'
import { AppState, type AppStateStatus, Linking, View } from 'react-native'
import { ReferralsPopover } from './ReferralsPopover'
import { useNotificationModal } from './useNotificationModal'

const { AUTHORIZED, DENIED, PROVISIONAL } = AuthorizationStatus
const hasPermission = jest.spyOn(AppMessaging, 'hasPermission')
const requestPermission = jest.spyOn(AppMessaging, 'requestPermission')
const openSettings = jest.spyOn(Linking, 'openSettings')

function Notifications() {
  const { push, offerNotifications, confirmSwitchingOff } = useNotificationModal()
  return (
    <>
      <Text.Body>{`push: ${push}`}</Text.Body>
      <Text.Body onPress={offerNotifications}>on</Text.Body>
      <Text.Body onPress={confirmSwitchingOff}>off</Text.Body>
    </>
  )
}

/**
 * Stands in for the app's state events. The returned remove takes a listener out again, so hooks
 * that have unmounted are not called by a later comeBack.
 */
const listeners = new Set<(state: AppStateStatus) => void>()
const comeBack = () => {
  for (const listener of listeners) listener('active')
}
beforeEach(() => {
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener)
    return { remove: () => listeners.delete(listener) }
  })
  requestPermission.mockClear()
  // Reset rather than clear, because one test makes this call fail; clearing would forget the
  // calls but keep the rejection.
  openSettings.mockReset().mockResolvedValue()
})
const open = () => renderScreen(Notifications, { Wrapper: ModalProvider })
const press = (name: string) => fireEvent.press(screen.getByText(name))

test('somebody allows notifications: the system asks, the settings open, and the return tells what holds', async () => {
  // Provisional permission counts as off: the hook compares with AUTHORIZED alone.
  hasPermission.mockResolvedValue(PROVISIONAL)
  requestPermission.mockResolvedValue(AUTHORIZED)
  await open()
  expect(await screen.findByText('push: false')).toBeOnTheScreen()
  await press('on')
  await press('Activar notificaciones')
  await waitFor(() => expect(openSettings).toHaveBeenCalledTimes(1))
  expect(requestPermission).toHaveBeenCalledWith({ badge: false })
  // The request has answered AUTHORIZED, yet the text stays: the hook ignores that answer and,
  // once the settings have opened, waits for the return before it reads the permission again.
  expect(screen.getByText('push: false')).toBeOnTheScreen()

  hasPermission.mockResolvedValue(AUTHORIZED)
  await act(async () => comeBack())
  expect(screen.getByText('push: true')).toBeOnTheScreen()
})

test('switching them off asks first, and nobody but the phone’s settings does it', async () => {
  hasPermission.mockResolvedValue(AUTHORIZED)
  await open()
  await press('off')
  await press('Dejarlas activas')
  expect(openSettings).not.toHaveBeenCalled()
  await press('off')
  await press('Apagarlas')
  await waitFor(() => expect(openSettings).toHaveBeenCalledTimes(1))
  // Switching off skips the system's question and goes straight to the settings.
  expect(requestPermission).not.toHaveBeenCalled()
})

test('where no settings open, the person learns where to change it', async () => {
  // Both calls below fail, and the hook survives both. It then reads the permission once more,
  // finds false where true was wanted, and shows the message.
  hasPermission.mockResolvedValue(DENIED)
  requestPermission.mockRejectedValue(new Error('Nobody can ask'))
  openSettings.mockRejectedValue(new Error('No such page'))
  await open()
  await press('on')
  await press('Activar notificaciones')
  expect(await screen.findByText('Abre los ajustes del celular')).toBeOnTheScreen()
})

test('the hint about invitations shows once on a phone', async () => {
  AppStorage.setProvider('ASYNC_STORAGE')
  function Page() {
    const ref = useRef<ComponentRef<typeof View>>(null)
    return (
      <StrictMode>
        <View ref={ref} />
        <ReferralsPopover fromRef={ref} />
      </StrictMode>
    )
  }
  // StrictMode runs the effect twice on mount in development, so the hint has to cope with two
  // overlapping reads. What is stored outlives the unmount, and the second render finds it.
  const first = await renderScreen(Page)
  expect(await screen.findByText('Invita a quien quieras')).toBeOnTheScreen()
  await first.unmount()
  await renderScreen(Page)
  // Gives the storage read time to finish. Without it the absence below would hold simply because
  // the hint had no chance to appear yet.
  await act(async () => {})
  expect(screen.queryByText('Invita a quien quieras')).toBeNull()
})
