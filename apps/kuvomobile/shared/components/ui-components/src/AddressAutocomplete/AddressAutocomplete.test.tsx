/*
 * Checks the address field inside a small screen that owns a real form and a fake search hook.
 * Text goes in through the field, waits out the typing pause on fake timers, and reaches the hook
 * as a query; a pressed suggestion travels back through the screen, which may or may not write it
 * into the form. One log takes both queries and choices, so the tests can compare their order as
 * well as their content.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { Text } from 'react-native'
import { AddressAutocomplete } from './AddressAutocomplete'

const found = [{ title: 'Carrera 7', description: 'Bogotá', formattedAddress: 'Carrera 7, Bogotá' }]

interface ScreenProps {
  auxiliaryQuery?: string
  log?: (...event: unknown[]) => void
  writes?: boolean
}

function AddressScreen({ auxiliaryQuery, log, writes = true }: ScreenProps) {
  const form = useForm({ defaultValues: { home: { address: { formattedAddress: 'Calle 1, Cali' } } } })
  // Any non-empty query finds the same place and an empty one finds nothing, so the list's
  // presence shows whether a search is on.
  const useFindPlaces = () => {
    const [query, setQuery] = useState('')
    return {
      data: query ? found : undefined,
      isLoading: false,
      setQuery: (text: string) => {
        log?.('query', text)
        setQuery(text)
      },
    }
  }
  return (
    <>
      <AddressAutocomplete
        name="home.address"
        form={form}
        useFindPlaces={useFindPlaces}
        auxiliaryQuery={auxiliaryQuery}
        label="Dirección"
        errorMessage="Elígela de la lista"
        onSelect={(place) => {
          log?.('select', place)
          // With writes off the form keeps its default, which separates what was chosen from what
          // is held.
          if (writes) form.setValue('home.address', place)
        }}
      />
      <Text onPress={() => form.setError('home.address', { type: 'required', message: 'required' })}>Enviar</Text>
    </>
  )
}

const field = () => screen.getByLabelText('Dirección')

async function type(text: string) {
  // The 400 ms outlast the field's 300 ms pause, so the lookup has run by the time this returns;
  // act lets the resulting state settle.
  await fireEvent.changeText(field(), text)
  await act(async () => jest.advanceTimersByTime(400))
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  ['  Calle 10 # 43-12', 'Medellín', 'Calle 10  4312 Medellín'],
  ['Calle 10 -', '', 'Calle 10 '],
  ['', '', ''],
])('“%s” near “%s” is looked up as “%s”', async (typed, auxiliaryQuery, query) => {
  const log = jest.fn()
  await render(<AddressScreen auxiliaryQuery={auxiliaryQuery} log={log} />)
  await type(typed)
  // The extra text is joined on before trimming, so “Calle 10 -” loses its dash but keeps the
  // space before it. The single entry also proves that one pause makes one query.
  expect(log.mock.calls).toEqual([['query', query]])
})

test('choosing a suggestion ends the search before the screen hears of it', async () => {
  const log = jest.fn()
  await render(<AddressScreen log={log} />)
  await type('Carrera')
  // Typed but not yet looked up: the choice calls it off.
  await fireEvent.changeText(field(), 'Carrera 7')
  await fireEvent.press(screen.getByText('Carrera 7'))
  await act(async () => jest.advanceTimersByTime(400))
  expect(log.mock.calls).toEqual([
    ['query', 'Carrera'],
    ['query', ''],
    ['select', found[0]],
  ])
  expect(field()).toHaveProp('value', 'Carrera 7, Bogotá')
  expect(screen.queryByText('Bogotá')).toBeNull()
})

test('the field shows what the form holds, not what was typed and left', async () => {
  await render(<AddressScreen writes={false} />)
  await type('Carrera')
  await fireEvent.press(screen.getByText('Carrera 7'))
  expect(field()).toHaveProp('value', 'Calle 1, Cali')

  // Typed text shows while the field has focus; the blur drops it, because the form still holds an
  // address.
  await type('Otra')
  expect(field()).toHaveProp('value', 'Otra')
  await fireEvent(field(), 'blur')
  expect(field()).toHaveProp('value', 'Calle 1, Cali')
})

test('an error of the form is said in the screen’s own words', async () => {
  await render(<AddressScreen />)
  expect(screen.queryByRole('alert')).toBeNull()
  await fireEvent.press(screen.getByText('Enviar'))
  expect(screen.getByRole('alert')).toHaveTextContent('Elígela de la lista')
})
