/*
 * Checks that the dropdown card keeps no state of its own: a press only reports, and the children
 * appear once the owner passes a new prop.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { DetailsList } from './DetailsList'

test('a card that opens does so when its owner says, and rules off only what is there', async () => {
  const onCollapseChange = jest.fn()
  const card = (isCollapsed?: boolean) => (
    <DetailsList.CardDropdown title="Costos" isCollapsed={isCollapsed} onCollapseChange={onCollapseChange}>
      <DetailsList.Item label="Cuota" value="$ 0" />
      {null}
      {false}
      <DetailsList.Item label="Dirección" value={'Calle 12\nMedellín'} />
    </DetailsList.CardDropdown>
  )
  await render(card())
  await fireEvent.press(screen.getByRole('button', { name: 'Costos' }))
  // The press reports the state asked for, false, yet the card stays shut because the prop hasn't
  // changed.
  expect(onCollapseChange.mock.calls).toEqual([[false]])
  expect(screen.queryByText('Cuota')).toBeNull()

  await screen.rerender(card(false))
  expect(screen.getByText('Medellín')).toBeOnTheScreen()
  // The null and the false make no lines, so two items leave one divider between them.
  expect(screen.root?.queryAll(({ props }) => props.role === 'separator')).toHaveLength(1)
})
