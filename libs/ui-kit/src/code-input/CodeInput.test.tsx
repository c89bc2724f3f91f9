import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { CodeInput } from '..'

function Form({ onComplete }: { onComplete: (code: string) => void }) {
  const [code, setCode] = useState('')
  return <CodeInput label="Código" value={code} onChange={setCode} onComplete={onComplete} />
}

test.each([
  ['typed', ['4', '40', '408', '4081', '40812', '408123'], ['408123']],
  ['pasted with blanks', ['408 123'], ['408123']],
  ['pasted out of a sentence', ['Tu código es 408-123.'], ['408123']],
  ['pasted over an old one', ['408123', '408123999111'], ['408123', '999111']],
  ['typed on when it is complete', ['408123', '4081239'], ['408123']],
])('a code %s', async (_, texts, codes) => {
  const onComplete = jest.fn()
  await render(<Form onComplete={onComplete} />)
  for (const text of texts) await fireEvent.changeText(screen.getByLabelText('Código'), text)
  expect(onComplete.mock.calls.flat()).toEqual(codes)
})
