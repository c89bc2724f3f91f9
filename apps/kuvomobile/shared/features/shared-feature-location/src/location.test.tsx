import { appAround } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { FeatureLocationsComponents, FeatureLocationsHooks } from '.'

const { AutocompleteSuggestions, FailedLists } = FeatureLocationsComponents
const server = fakeServer()
const sent = (name: string) => server.requests.filter(({ operationName }) => operationName === name)

const address = {
  street: { principal: 'Calle 10', secondary: '43-12', additional: null },
  country: 'Colombia',
  department: 'Antioquia',
  municipality: 'Medellín',
  neighborhood: 'El Poblado',
}
const places = [
  {
    id: 'one',
    formattedAddress: 'Calle 10 # 43-12, Medellín',
    address: { ...address, street: { ...address.street, __typename: 'FoundPlaceStreet' } },
  },
  { id: 'nameless', formattedAddress: null, address: null },
]

test('a place is handed over with all that is known of it, and the next search asks anew', async () => {
  server.graphql('findPlaces', { findPlaces: places })
  const onSelect = jest.fn()
  const { wrapper } = appAround()
  const { rerender } = await render(<AutocompleteSuggestions value="Ca" onSelect={onSelect} />, { wrapper })
  expect(sent('findPlaces')).toHaveLength(0)

  await rerender(<AutocompleteSuggestions value="Ca " onSelect={onSelect} />)
  await fireEvent.press(await screen.findByText('Medellín - Antioquia'))
  expect(sent('findPlaces')[0]?.variables).toEqual({ input: { textQuery: 'Ca ' } })
  const title = 'Calle 10 # 43-12, Medellín'
  const shown = { formattedAddress: title, title, name: title, description: 'Medellín - Antioquia' }
  expect(onSelect.mock.calls).toEqual([[{ googlePlaceApiId: 'one', ...address, ...shown }]])
  // A place without a name has no row.
  expect(screen.getAllByRole('button')).toHaveLength(1)

  const before = sent('findPlaces').length
  await rerender(<AutocompleteSuggestions value="Ca" />)
  await rerender(<AutocompleteSuggestions value="Ca " />)
  await waitFor(() => expect(sent('findPlaces').length).toBeGreaterThan(before))
})

test('a search that failed says so, and can be tried again', async () => {
  server.graphql('findPlaces', { errors: [{ message: 'busy' }] })
  await render(<AutocompleteSuggestions value="Calle 10" />, { wrapper: appAround().wrapper })
  expect(await screen.findByText('No pudimos buscar tu dirección.')).toBeOnTheScreen()
  server.graphql('findPlaces', { findPlaces: places })
  await fireEvent.press(screen.getByRole('button'))
  expect(await screen.findByText('Medellín - Antioquia')).toBeOnTheScreen()
  expect(screen.queryByText('No pudimos buscar tu dirección.')).toBeNull()
})

// What was answered once isn't asked for again, also by the next test.
const provinces = [
  { id: '05', name: 'Antioquia' },
  { id: '11', name: 'Bogotá, D. C.' },
]

function Lists({ departmentId }: { departmentId?: string }) {
  const departments = FeatureLocationsHooks.useListDepartments()
  const municipalities = FeatureLocationsHooks.useListMunicipality(departmentId)
  return <FailedLists lists={[departments, municipalities]} />
}

test('a list that failed throws nothing, and alone is read again', async () => {
  server.graphql('listDepartments', { errors: [{ message: 'busy' }] })
  const medellin = { id: '05001', name: 'Medellín', postalCode: null }
  server.graphql('listMunicipalities', { listMunicipalities: { municipalities: [medellin] } })
  const { wrapper } = appAround()
  await render(<Lists departmentId="05" />, { wrapper })
  const notice = /No pudimos cargar todas las opciones/
  expect(await screen.findByText(notice)).toBeOnTheScreen()

  server.graphql('listDepartments', { listDepartments: { departments: provinces } })
  await fireEvent.press(screen.getByRole('button'))
  await waitFor(() => expect(screen.queryByText(notice)).toBeNull())
  expect(sent('listMunicipalities')).toHaveLength(1)

  const { result } = await renderHook(FeatureLocationsHooks.useListDepartments, { wrapper })
  const options = provinces.map(({ id, name }) => ({ value: id, label: name }))
  await waitFor(() => expect(result.current.data).toEqual(options))
})

test('a place that tells names is found among the options, also where they are written otherwise', async () => {
  server.graphql('listDepartments', { listDepartments: { departments: provinces } })
  const medellin = { id: '05001', name: 'Medellín', postalCode: null }
  server.graphql('listMunicipalities', { listMunicipalities: { municipalities: [medellin] } })
  const { result } = await renderHook(FeatureLocationsHooks.useFindMunicipality, { wrapper: appAround().wrapper })
  expect(await result.current({ department: 'ANTIOQUIA', municipality: 'Medellin' })).toEqual({
    department: { value: '05', label: 'Antioquia' },
    municipality: { value: '05001', label: 'Medellín' },
  })
  expect(await result.current({ department: 'Antioquia', municipality: 'Soacha' })).toBeUndefined()

  const bogota = { id: '11001', name: 'Bogotá, D.C.', postalCode: null }
  server.graphql('listMunicipalities', { listMunicipalities: { municipalities: [bogota] } })
  const capital = await result.current({ department: 'Bogotá', municipality: 'Bogotá' })
  expect(capital?.municipality.value).toBe('11001')
})
