/*
 * Checks who hears a press on a row and in which order, that equal rows get keys of their own, and
 * that an empty list draws nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ItemList } from './ItemList'

test('a press is heard by the list first, then by the row itself', async () => {
  const heard: string[] = []
  const items = [
    { title: 'Términos', name: 'terms', onPress: () => heard.push('row') },
    { title: 'Ayuda', name: 'help', loading: true },
    { title: 'Cerrar', name: 'close', disabled: true },
  ]
  // `help` has no action of its own and is loading, yet the list hears it; `close` is disabled, so
  // neither hears anything.
  await render(<ItemList items={items} onPress={({ name }) => heard.push(name)} />)
  for (const { title } of items) await fireEvent.press(screen.getByText(title))
  expect(heard).toEqual(['terms', 'row', 'help'])
})

test('rows that say the same are all shown', async () => {
  // React reports repeated keys through `console.error`, so its silence shows that the keys
  // differ.
  const complaint = jest.spyOn(console, 'error')
  const item = { title: 'Calle 10', description: 'Cali' }
  await render(<ItemList items={[item, item, item]} />)
  expect(screen.getAllByText('Calle 10')).toHaveLength(3)
  expect(complaint).not.toHaveBeenCalled()
})

test.each([undefined, null, []])('without rows there is no panel (%j)', async (items) => {
  await render(<ItemList items={items} variant="subtle" />)
  expect(screen.toJSON()).toBeNull()
})
