/*
 * Checks which messages are announced as one field message is rerendered with changing text.
 */
import { render, screen } from '@testing-library/react-native'
import { AccessibilityInfo, Text } from 'react-native'
import { FieldMessage } from './FieldMessage'

test('an iPhone says an error when it appears, and each that takes its place', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
  const message = (text: string, isError: boolean) => (
    <FieldMessage isError={isError}>
      <Text>{text}</Text>
    </FieldMessage>
  )
  await render(message('Ahí va el recibo', false))
  // The effect depends on the words, so the repeated error isn't announced twice; the help text
  // before it isn't an error and stays silent.
  for (const error of ['Le falta la arroba', 'Le falta la arroba', 'Ya lo tiene otra persona'])
    await screen.rerender(message(error, true))
  expect(say.mock.calls.map(([text]) => text)).toEqual(['Le falta la arroba', 'Ya lo tiene otra persona'])
})
