import { fireEvent, render, screen } from '@testing-library/react-native'
import { ChipFilters } from './ChipFilters'
import type { ChipFilterVariant } from './ChipFilterVariant'

const ends = { chevron: 'icon-chevron-down', cross: 'icon-close' }

test.each<[ChipFilterVariant, boolean, number, keyof typeof ends | 'count' | 'nothing']>([
  ['quick-filter', true, 2, 'count'],
  ['quick-filter', true, 0, 'chevron'],
  ['quick-filter', false, 2, 'chevron'],
  ['price', true, 0, 'cross'],
  ['price', false, 0, 'nothing'],
  ['breadcrumb', true, 0, 'cross'],
  ['main-filter', true, 3, 'count'],
  ['main-filter', true, 0, 'nothing'],
  ['toggle', false, 3, 'nothing'],
])('%s, active: %s, chosen: %i ends in %s', async (variant, isActive, total, end) => {
  await render(<ChipFilters variant={variant} label="Marca" isActive={isActive} totalActiveFilters={total} />)
  const shown = Object.entries(ends).flatMap(([name, icon]) => (screen.queryByTestId(icon) ? name : []))
  if (screen.queryByText(String(total))) shown.push('count')
  expect(shown).toEqual(end === 'nothing' ? [] : [end])
})

test('a disabled chip takes no presses', async () => {
  const onPress = jest.fn()
  await render(<ChipFilters variant="toggle" label="Envío gratis" isActive disabled onPress={onPress} />)
  await fireEvent.press(screen.getByRole('button', { name: 'Envío gratis' }))
  expect(onPress).not.toHaveBeenCalled()
})
