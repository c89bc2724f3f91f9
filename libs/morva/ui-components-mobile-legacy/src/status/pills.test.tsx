/*
 * Renders tags, badges and alerts and compares their final styles with the light tokens. The first
 * two tests go through three kinds of child that `Pill` meets: text, an element that isn't an
 * icon, and an empty value. The last one checks when an alert offers its button.
 */
import { KuvoV1Light as tokens } from '@kuvo/ui-theme'
import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Alert } from './Alert'
import { Badge } from './Badge'
import { Tag } from './Tag'

test('a tag and a badge colour their text and leave other content alone', async () => {
  await render(
    <>
      <Tag testID="tag">Al día</Tag>
      <Tag variant="filled" colorScheme="warning">
        En mora
      </Tag>
      <Badge testID="badge">{3}</Badge>
      <Badge>
        <Text>7</Text>
      </Badge>
    </>,
  )
  // No size or variant is given, so this is the 'sm' height and the subtle neutral fill.
  expect(screen.getByTestId('tag')).toHaveStyle({ height: 24, backgroundColor: tokens.ColorBackgroundBaseStrong })
  expect(screen.getByText('Al día')).toHaveStyle({ color: tokens.ColorTextBaseWeak })
  expect(screen.getByText('En mora')).toHaveStyle({ color: tokens.ColorTextBaseStrong })
  expect(screen.getByText('3')).toHaveStyle({ color: tokens.ColorTextInvertDefault, fontSize: 12 })
  // The caller's own element gets no style, not even the badge's text colour.
  expect(screen.getByText('7').props.style).toBeUndefined()
})

test.each([0, ''])('a badge for %j is an empty dot', async (count) => {
  await render(<Badge testID="badge">{count}</Badge>)
  expect(screen.getByTestId('badge')).toBeEmptyElement()
  // With no content to hold it open, the badge keeps the 'xs' height and least width.
  expect(screen.getByTestId('badge')).toHaveStyle({ height: 16, minWidth: 16 })
})

test('an alert can be closed only when somebody listens', async () => {
  await render(<Alert isClosable>Tu cuota vence hoy</Alert>)
  expect(screen.queryByRole('button')).toBeNull()
  await screen.rerender(
    <Alert isClosable handleClosePress={jest.fn()}>
      Tu cuota vence hoy
    </Alert>,
  )
  // The handler is the only thing that changed between the two renders.
  expect(screen.getByRole('button')).toBeOnTheScreen()
})
