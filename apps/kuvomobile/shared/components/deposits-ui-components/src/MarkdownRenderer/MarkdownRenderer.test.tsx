/*
 * Checks two rules of the Markdown renderer: which links may leave the app, and how a text of a
 * single line is styled.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { MarkdownRenderer } from './MarkdownRenderer'

test('links open as secure web pages only', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  const addresses = [
    'https://kuvo.example/a',
    'http://kuvo.example',
    'zurezova://pay',
    'tel:123',
    'javascript:alert(1)',
  ]
  // Blank lines between the links make each one a paragraph of its own.
  await render(
    <MarkdownRenderer markdown={addresses.map((address, index) => `[l${index}](${address})`).join('\n\n')} />,
  )
  for (const index of addresses.keys()) await fireEvent.press(screen.getByText(`l${index}`))
  // Five links are pressed and one opens; the other four do nothing.
  expect(open.mock.calls).toEqual([['https://kuvo.example/a']])
})

test('a single line is set like any text, and what looks like HTML stays text', async () => {
  await render(<MarkdownRenderer markdown={'Tu **plata** <b onclick="x()">está</b> segura'} />)
  // The tag is shown as it was written, in the kit's letters.
  expect(screen.getByText(/<b onclick/)).toHaveStyle({ fontFamily: 'Outfit', fontSize: 14 })
  expect(screen.getByText('plata')).toHaveStyle({ fontWeight: '600', fontSize: 14 })
})
