/*
 * Takes the form for a new item through three presses of one button: with no name, with a dropped
 * request and with an answer. The text is typed only once, so the last press proves that the
 * failure left it in the field.
 */
import { Place, renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { NewSamplesItemScreen } from './NewSamplesItemScreen'

const server = fakeServer()

test('what was typed survives a failure, and is saved at the next press', async () => {
  server.graphql('AddSamplesItem', server.drop)
  // `LIST` gives `goBack` a place to land.
  const { place } = await renderScreen(NewSamplesItemScreen, { others: { LIST: Place } })
  const save = async () => fireEvent.press(await screen.findByRole('button', { name: 'Guardar' }))
  await save()
  expect(await screen.findByText('Escribe un nombre')).toBeOnTheScreen()

  await fireEvent.changeText(screen.getByLabelText('Nombre'), ' Tres ')
  await save()
  expect(await screen.findByText('No pudimos guardarlo. Inténtalo de nuevo.')).toBeOnTheScreen()

  const saved: unknown[] = []
  server.graphql('AddSamplesItem', ({ input }) => {
    saved.push(input)
    return { addSamplesItem: { id: 'tres' } }
  })
  await save()
  await waitFor(() => expect(place()).toBe('LIST'))
  // Exactly one input, without the spaces typed around it.
  expect(saved).toEqual([{ name: 'Tres' }])
})
