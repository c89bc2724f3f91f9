import { Place, renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import * as phone from 'expo-location'
import { Linking } from 'react-native'
import { PATIENCE_MS } from '../geolocation/useGeolocation'
import { geolocationStore } from '../state/geoSlice'
import { formatDistance } from './distances'
import { MerchantStores } from './MerchantStores'
import { nearbyStores } from './sortStores'
import type { StoreLocation } from './vocabulary'

jest.mock('expo-location', () => ({
  Accuracy: {},
  PermissionStatus: { DENIED: 'denied' },
  requestForegroundPermissionsAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
}))
const permission = jest.mocked(phone.requestForegroundPermissionsAsync as () => Promise<object>)
const position = jest.mocked(phone.getCurrentPositionAsync as () => Promise<object>)

const server = fakeServer()
const FRONT = 'FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU'

const store = (name: string, department: string, city: string, latitude: number): StoreLocation => ({
  slug: name,
  name,
  address: {
    shortAddress: `Calle de ${name}`,
    region: { code: department, name: department },
    city: { code: city, name: city },
  },
  geolocation: { latitude, longitude: -74 },
  schedule: [{ day: 'Lunes', openingTime: '9:00', closingTime: '19:00' }],
})
const stores = [
  store('Palmira', 'VALLE DEL CAUCA', 'Palmira', 3.5),
  store('Cali', 'VALLE DEL CAUCA', 'Cali', 3.4),
  store('Chapinero', 'Bogotá', 'Bogotá', 4.65),
  store('Centro', 'Bogotá', 'Bogotá', 4.6),
]

const open = (options: Parameters<typeof renderScreen>[1] = {}) =>
  renderScreen(MerchantStores, {
    params: { merchantSlug: 'cumbre', logoUrl: 'https://fotos.test/logo.png' },
    others: { BEFORE: Place, [FRONT]: Place },
    reducers: { geolocation: geolocationStore },
    ...options,
  })
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }))
const tab = (name: string) => fireEvent.press(screen.getByRole('tab', { name }))

beforeEach(() => {
  server.graphql('getStoreLocations', { getStoreLocations: { locations: stores } })
  server.graphql('getMerchantProfileList', { getMerchantProfileList: { profileList: [] } })
  permission.mockResolvedValue({ granted: true, status: 'granted' })
  position.mockResolvedValue({ coords: { latitude: 4.61, longitude: -74 } })
})

test('the stores nearby come by themselves, and each leads to the map', async () => {
  const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue()
  await open()
  await screen.findByText('1.11 km')
  expect(screen.getAllByText(/^Calle de/).map(({ props }) => props.children)).toEqual([
    'Calle de Centro',
    'Calle de Chapinero',
  ])
  await press(/Centro/)
  expect(await screen.findByText('9:00 - 19:00')).toBeOnTheScreen()
  await press('Cómo llegar')
  expect(openUrl).toHaveBeenCalledWith(expect.stringContaining('4.6,-74'))
})

test('whoever refuses finds every store by its city, and after allowing it is no longer told of the refusal', async () => {
  jest.spyOn(Linking, 'openSettings').mockResolvedValue()
  permission.mockResolvedValue({ granted: false, status: 'denied' })
  const { store: state } = await open()
  await screen.findByText('No tenemos permiso para ver tu ubicación')

  await tab('Todas las tiendas')
  await screen.findByText('Valle del cauca')
  await press('Busca por lugar')
  expect(screen.getByRole('combobox', { name: 'Ciudad, Elige' })).toBeDisabled()
  await press('Filtrar')
  expect(screen.getByText('Elige un departamento')).toBeOnTheScreen()
  await fireEvent.press(screen.getByRole('combobox', { name: 'Departamento, Elige' }))
  await press('VALLE DEL CAUCA')
  await fireEvent.press(screen.getByRole('combobox', { name: 'Ciudad, Elige' }))
  expect(screen.queryByRole('button', { name: 'Bogotá' })).toBeNull()
  await press('Palmira')
  await press('Filtrar')
  expect(screen.queryByText('Calle de Cali')).toBeNull()
  expect(screen.getByText('Calle de Palmira')).toBeOnTheScreen()

  permission.mockResolvedValue({ granted: true, status: 'granted' })
  await tab('Cerca de mí')
  await screen.findByText('Calle de Centro')
  expect(state.getState().geolocation.geoPermissionsDenied).toBe(false)
})

test('a position that never arrives ends the waiting, and still counts when it comes', async () => {
  jest.useFakeTimers()
  const arrivals: ((position: object) => void)[] = []
  position.mockImplementation(() => new Promise((resolve) => arrivals.push(resolve)))
  await open()
  await act(() => jest.advanceTimersByTimeAsync(PATIENCE_MS - 1000))
  expect(screen.queryByText('¿Dónde estás?')).toBeNull()
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(screen.getByText('¿Dónde estás?')).toBeOnTheScreen()
  await act(async () => arrivals[0]?.({ coords: { latitude: 4.61, longitude: -74 } }))
  expect(screen.getByText('Calle de Centro')).toBeOnTheScreen()
  jest.useRealTimers()
})

test('somebody far from every store is led to all of them', async () => {
  position.mockResolvedValue({ coords: { latitude: 12, longitude: -72 } })
  await open()
  await screen.findByText('No hay tiendas cerca de ti')
  await press('Ver todas las tiendas')
  expect(await screen.findByText('Calle de Cali')).toBeOnTheScreen()
})

test('stores that couldn’t be read are asked for again', async () => {
  server.graphql('getStoreLocations', server.drop)
  await open()
  await screen.findByText('No pudimos traer las tiendas')
  server.graphql('getStoreLocations', { getStoreLocations: { locations: [] } })
  await press('Intentar de nuevo')
  expect(await screen.findByText('No tiene tiendas físicas')).toBeOnTheScreen()
})

test('a link without a merchant leads to the shop', async () => {
  const { place } = await open({ params: undefined })
  await waitFor(() => expect(place()).toBe(FRONT))
})

test('stores without a position are near nobody', () => {
  const [first] = stores
  if (!first) throw new Error('There are no stores')
  const near = nearbyStores([{ ...first, geolocation: null }, first], { latitude: 3.5, longitude: -74 })
  expect(near).toEqual([{ ...first, distance: 0 }])
})

test.each([
  [0.004, '0 m'],
  [0.123, '120 m'],
  [0.999, '1000 m'],
  [1, '1.00 km'],
  [12.3456, '12.35 km'],
])('%d km are written as %s', (km, text) => expect(formatDistance(km)).toBe(text))
