/*
 * Checks which rows get an icon and which icon can be pressed, then that null sections leave no
 * group behind.
 */
import { MessageType } from '@kuvo/shared-bff-util-documents'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { TransactionSections } from './TransactionSections'

test('a row’s mark can be pressed only where it opens something', async () => {
  const onPress = jest.fn()
  const items = [
    { type: MessageType.Text, label: 'Fecha', value: 'Hoy' },
    { type: MessageType.Link, label: 'Del servidor', value: '$ 595' },
    { type: MessageType.Link, label: '4x1000', value: '$ 10', onPress },
  ]
  await render(
    <TransactionSections
      sections={[
        { title: 'Tu compra', items },
        { title: 'Vacía', items: [] },
      ]}
    />,
  )
  // Both link rows show the icon, the text row doesn't.
  expect(screen.getAllByTestId('icon-info')).toHaveLength(2)
  // `getByRole` throws on a second match, so this also proves that the server's row has no button.
  await fireEvent.press(screen.getByRole('button'))
  expect(onPress).toHaveBeenCalledTimes(1)

  await screen.rerender(<TransactionSections sections={null} />)
  expect(screen.queryByText('Tu compra')).toBeNull()
})
