import { render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Text } from 'react-native'
import { TagReplacer } from './TagReplacer'

// Puts marks around its content, so that the text shows who drew what.
const Marked = ({ sign, children }: { sign: string; children?: ReactNode }) => (
  <Text>
    {sign}
    {children}
    {sign}
  </Text>
)
/**
 * `small` is left out on purpose of the cases below: its content must stay, without signs.
 */
const tags = { b: <Marked sign="*" />, a: <Marked sign="_" /> }

test.each([
  ['Sin marcas,\ncon 3 < 5', 'Sin marcas,\ncon 3 < 5'],
  ['<b>Hoy</b> pagas <b>$ 10</b>', '*Hoy* pagas *$ 10*'],
  ['Lee <a>los <b>términos</b></a>', 'Lee _los *términos*_'],
  ['<small>Letra</small> chica', 'Letra chica'],
  ['Una <b>sin cerrar', 'Una <b>sin cerrar'],
])('%s', async (text, expected) => {
  await render(
    <Text testID="text">
      <TagReplacer text={text} tags={tags} />
    </Text>,
  )
  // The normalizer returns the text untouched. The default one collapses whitespace, so a line
  // break turned into a space would pass unnoticed.
  expect(screen.getByTestId('text')).toHaveTextContent(expected, { normalizer: (shown) => shown })
})
