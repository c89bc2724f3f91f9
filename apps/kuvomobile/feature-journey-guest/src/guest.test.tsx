/*
 * Checks the guest journey from three sides: the hook that picks the banner's state, the functions
 * that read and judge a season's colours, and the whole navigator rendered against a fake server.
 * The rendered tests go through one helper, which registers the server's answers before it
 * renders; toggles and the storage provider are set before that helper is called.
 */
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { authStore } from '@kuvo/feature-module-auth'
import { renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { FeatureJourneyGuestStackNavigator } from '.'
import { CollapsibleBannerContext } from './banners/CollapsibleBannerContext'
import { carriesWhiteText, extractGradientFromSeasonalHero } from './banners/extractGradientFromSeasonalHero'
import { useGuestBanner } from './banners/useGuestBanner'

const server = fakeServer()

/**
 * Builds nested navigation state from the inside out: inside('A', 'B') gives a route A whose state
 * holds a route B, and B has no state. The index is 0 at each level, as each holds one route.
 */
const inside = (...names: string[]) =>
  names.reduceRight<object | undefined>((state, name) => ({ index: 0, routes: [{ name, state }] }), undefined)

// Covers the tab's default, a screen the table doesn't list, a screen found beneath a group, and
// tabs that have no default.
test.each([
  ['un-collapsed', 'FEATURE_JOURNEY_GUEST_HOME', undefined],
  ['hide', 'FEATURE_JOURNEY_GUEST_HOME', inside('FEATURE_JOURNEY_GUEST_HOME_SCREEN')],
  ['collapsed', 'FEATURE_JOURNEY_GUEST_HOME', inside('GROUP', 'FEATURE_MODULE_MARKETPLACE_PRODUCTS')],
  ['hide', 'FEATURE_MODULE_PROFILE_MAIN', undefined],
  ['un-collapsed', 'FEATURE_MODULE_PROFILE_MAIN', inside('FEATURE_MODULE_PURCHASES')],
  ['hide', 'FEATURE_MODULE_MARKETPLACE_MAIN', undefined],
])('the banner is "%s" on %s with %j', async (expected, name, state) => {
  const setBannerState = jest.fn()
  const wrapper = ({ children }: { children: ReactNode }) => (
    <CollapsibleBannerContext value={{ setBannerState }}>{children}</CollapsibleBannerContext>
  )
  const { result } = await renderHook(useGuestBanner, { wrapper })
  result.current.validateBannerState({ name, state: state as never })
  expect(setBannerState).toHaveBeenCalledWith(expected)
})

test('a season has colours where the server says so, from top to bottom unless told otherwise', () => {
  const of = (gradient?: object) => extractGradientFromSeasonalHero({ style: { background: { gradient } } })
  expect([extractGradientFromSeasonalHero(undefined), of(), of({ angle: 0 })]).toEqual([null, null, null])
  expect(of({ colorStops: [] })?.gradientCoordinates).toMatchObject({ y1: 0, y2: 1 })
  // An angle of 0 has to survive as 0. Only a missing one becomes 180, which is why the two ends
  // are swapped here.
  expect(of({ colorStops: [], angle: 0 })?.gradientCoordinates).toMatchObject({ y1: 1, y2: 0 })
})

// One light stop is enough to fail the lot. "blue" doesn't match the hex pattern, so its parts
// fall back to ff: luminance 1, contrast 1.05 / 1.05 = 1, below the 4.5 asked for.
test.each([
  [['#1C67D8', '#123F8C'], true],
  [['#1C67D8', '#FFECD7'], false],
  [['blue'], false],
])('white words on %j are readable: %s', (colors, isReadable) =>
  expect(carriesWhiteText(colors.map((color) => ({ color, position: 0 })))).toBe(isReadable),
)

/**
 * Starts as a guest with the auth reducer in place, so a test can read from the store what a press
 * changed. Tests that don't care about the shop's layout leave its answer at server.drop.
 */
function open(isOnboarded: boolean, layout: () => unknown = server.drop) {
  server.graphql('getComprarTabLayout', layout)
  server.rest('GET', '/engagement/cards', [])
  return renderScreen(FeatureJourneyGuestStackNavigator, {
    reducers: { auth: authStore },
    state: { auth: { isGuest: true, isOnboarded } },
  })
}

test('whoever finishes the introduction goes on at once, and isn’t introduced again', async () => {
  AppStorage.setProvider('ASYNC_STORAGE')
  await open(false)
  for (const name of ['Siguiente', 'Siguiente', 'Empezar']) {
    await fireEvent.press(await screen.findByRole('button', { name }))
  }
  expect(await screen.findByText('Mira sin registrarte')).toBeOnTheScreen()
  // Polled, so the test doesn't depend on the flag being stored by the time the tabs appear.
  await waitFor(async () => expect(await AppStorage.getItem(StorageKeys.GUEST_ONBOARDED)).toBe('true'))
  // The first to read the screens' code.
})

// Both homes have a button for signing up and one for logging in. Either ends the guest's visit,
// and shouldRegister tells them apart.
test.each([
  ['off', 'Ver si tengo cupo', true],
  ['off', 'Ya tengo cuenta', false],
  ['on', 'Crear cuenta', true],
  ['on', 'Entrar', false],
])('with the savers’ home switched %s, "%s" leads out', async (flag, name, shouldRegister) => {
  ToggleAccessorFactory('STORAGE', { HOME_FOR_CF_RELEASE: flag })
  const { store } = await open(true)
  await fireEvent.press(await screen.findByRole('button', { name }))
  expect(store.getState().auth).toMatchObject({ isGuest: false, shouldRegister })
})

test('shortcuts that couldn’t be loaded aren’t passed over, and can be asked for again', async () => {
  ToggleAccessorFactory('STORAGE', { HOME_FOR_CF_RELEASE: 'off' })
  await open(true, () => server.status(500))
  const retry = await screen.findByRole('button', { name: 'Intentar de nuevo' })
  // Replaced before the retry is pressed, so that the second request meets this answer and not the
  // 500 again.
  server.graphql('getComprarTabLayout', {
    getComprarTabLayout: { shortCuts: [{ name: 'Mascotas', iconUrl: null, action: 'NONE' }], sections: [] },
  })
  await fireEvent.press(retry)
  // Its picture is missing; the name of the icon in its place isn't read aloud.
  expect(await screen.findByRole('button', { name: 'Mascotas' })).toBeOnTheScreen()
})
