/*
 * Checks that a summary line follows its feature's translation, and that characters with a meaning
 * for translations or tags survive in a value.
 */
import { render, screen } from '@testing-library/react-native'
import { ConfirmationList } from './ConfirmationList'

test('a line reads as its feature words it, and shows what a person wrote as it stands', async () => {
  await render(
    <ConfirmationList
      summaryListItems={[
        { title: 'De dónde sale', items: [{ label: 'Mensaje', value: '<3 $t(close) {{x}}' }] },
        { title: 'Sin datos' },
      ]}
      translationConfig={{ namespace: 'feature-module-cash-in', keyPrefix: 'cash-in.components.confirmation-list' }}
    />,
  )
  expect(screen.getByText('Mensaje <3 $t(close) {{x}}')).toBeOnTheScreen()
  // The value is found as a text of its own, so it alone carries the semi-bold weight.
  expect(screen.getByText('<3 $t(close) {{x}}')).toHaveStyle({ fontWeight: '600' })
  expect(screen.getByText('Sin datos')).toBeOnTheScreen()
})
