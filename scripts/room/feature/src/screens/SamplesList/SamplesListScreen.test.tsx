/*
 * Checks how the list of samples recovers from failures, against a fake server whose answers are
 * replaced midway. Each test first drops a request and looks for the message, then lets the same
 * request succeed and looks for the empty list.
 */
import { renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { fireEvent, screen } from '@testing-library/react-native'
import { SamplesListScreen } from './SamplesListScreen'

const server = fakeServer()
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))

test('a list that failed to load is no empty list, and can be asked for again', async () => {
  server.graphql('GetSamples', server.drop)
  await renderScreen(SamplesListScreen)
  expect(await screen.findByText('No pudimos cargar esta lista')).toBeOnTheScreen()
  server.graphql('GetSamples', { getSamples: [] })
  await press('Intentar de nuevo')
  expect(await screen.findByText('Aún no hay nada')).toBeOnTheScreen()
})

test('an item that couldn’t be deleted can be tried again, and is gone then', async () => {
  let samples = [{ id: '1', name: 'Uno' }]
  // A function, so each fetch reads `samples` as it is by then.
  server.graphql('GetSamples', () => ({ getSamples: samples }))
  server.graphql('DeleteSamplesItem', server.drop)
  await renderScreen(SamplesListScreen)
  await press('Borrar Uno')
  await press('Sí, borrar')
  expect(await screen.findByText('No pudimos borrarlo. Inténtalo de nuevo.')).toBeOnTheScreen()

  server.graphql('DeleteSamplesItem', ({ input }) => {
    // Emptied before the answer goes out, so the fetch that follows the deletion finds nothing.
    samples = []
    return { deleteSamplesItem: input }
  })
  // 'Borrar Uno' isn't pressed again: the question has to stay open after a failure.
  await press('Sí, borrar')
  expect(await screen.findByText('Aún no hay nada')).toBeOnTheScreen()
})
