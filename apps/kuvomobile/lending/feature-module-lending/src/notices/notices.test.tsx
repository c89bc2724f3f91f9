import { AppStorage } from '@kuvo/data-access-storage'
import { openLending } from '@kuvo/open-lending'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { CupoCommunication } from './CupoCommunication'
import { useCupoCommunicationTimer } from './useCupoCommunicationTimer'

AppStorage.setProvider('ASYNC_STORAGE')
const server = fakeServer()
const cupoCommunication = { communicationId: '7', actionType: 'CUPO_DECREASED' }
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

test('a notice is read when its window closes: once, and for good even if the server fails', async () => {
  server.graphql('MarkReadClientCommunications', { errors: [{ message: 'down' }] })
  await openLending(CupoCommunication, {
    communications: { cupoCommunication },
    kuvoCupo: { totalKuvoCupo: 2_000_000 },
  })
  await press('Ver mi nuevo cupo')
  expect(screen.getByText('$\u00a02.000.000')).toBeOnTheScreen()
  expect(server.requests).toHaveLength(0)

  // The window still fades when somebody presses again.
  const button = screen.getByRole('button', { name: 'Entendido' })
  await fireEvent.press(button)
  await fireEvent.press(button)
  await act(server.settled)
  expect(server.requests.map(({ variables }) => variables)).toEqual([
    { markReadCommunicationInput: { communicationId: '7' } },
  ])
  expect(screen.queryByRole('button', { name: 'Ver mi nuevo cupo' })).toBeNull()
})

test.each(['', 'CUPO_INCREASED', 'SOMETHING_NEW'])('“%s” shows no notice', async (actionType) => {
  await openLending(CupoCommunication, { communications: { cupoCommunication: { communicationId: '7', actionType } } })
  expect(screen.queryByRole('button')).toBeNull()
})

test('good news is kept for its hours and no longer', async () => {
  const { setCupoCommunicationTimer, checkCupoCommunicationTimer } = useCupoCommunicationTimer()
  expect(await checkCupoCommunicationTimer()).toBeUndefined()
  await setCupoCommunicationTimer('CUPO_INCREASED')
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 47 * 3_600_000)
  expect(await checkCupoCommunicationTimer()).toBe('CUPO_INCREASED')
  now.mockReturnValue(Date.now() + 2 * 3_600_000)
  expect(await checkCupoCommunicationTimer()).toBeUndefined()
  now.mockRestore()
  expect(await checkCupoCommunicationTimer()).toBeUndefined()
})
