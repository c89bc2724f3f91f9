import { renderScreen } from '@kuvo/render-screen'
import { fireEvent, screen } from '@testing-library/react-native'
import { setStringAsync } from 'expo-clipboard'
import { Referrals } from './Referrals'

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }))

test.each([
  ['takes it', () => Promise.resolve(true), 'Copiamos tu invitación'],
  ['refuses it', () => Promise.resolve(false), 'No pudimos copiar tu invitación'],
  ['fails', () => Promise.reject(new Error('No permission')), 'No pudimos copiar tu invitación'],
])('an invitation is called copied only when the clipboard %s', async (_, answer, message) => {
  jest.mocked(setStringAsync).mockImplementation(answer)
  await renderScreen(Referrals)
  await fireEvent.press(screen.getByRole('button', { name: 'Copiar la invitación' }))
  expect(await screen.findByText(message)).toBeOnTheScreen()
})
