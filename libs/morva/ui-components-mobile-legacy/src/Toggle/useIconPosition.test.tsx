/*
 * Checks that an icon gets a side only when it is wanted and shares a fragment with text at the
 * opposite end. Two icons or a bare string give `none`.
 */
import { renderHook } from '@testing-library/react-native'
import { Icon } from '../Icon/Icon'
import { useIconPosition } from './useIconPosition'

const bell = <Icon name="bell" />

test.each([
  [<>{bell}Avisos</>, true, 'left'],
  [<>Avisos{bell}</>, true, 'right'],
  [<>{bell}Avisos</>, false, 'none'],
  [<>Avisos</>, true, 'none'],
  [
    <>
      {bell}
      {bell}
    </>,
    true,
    'none',
  ],
  ['Avisos', true, 'none'],
])('the icon of %j stands (wanted: %j) on its side', async (child, isWanted, position) => {
  const { result } = await renderHook(() => useIconPosition(child, isWanted))
  expect(result.current).toBe(position)
})
