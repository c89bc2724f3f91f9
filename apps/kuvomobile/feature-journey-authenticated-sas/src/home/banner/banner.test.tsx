/*
 * Renders the banner on a test screen and checks when its countdown shows and where a press leads.
 * It gets neither `scrollY` nor `top`, so it stays whole throughout.
 */
import { renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { fireEvent, screen } from '@testing-library/react-native'
import { HeroBanner } from './HeroBanner'

fakeServer()

/**
 * The double cast lets these few fields pass for the full type. `onExpiring` is left out of it
 * because `open` supplies it.
 */
const season = {
  title: 'Semana del hogar',
  subTitle: 'Hasta 30 % menos',
  endDate: '2020-01-01T00:00:00Z',
  displayCountdown: true,
  countdown: { title: 'Termina en', style: { backgroundColor: '#141B30', textColor: '#FFFFFF', titleColor: null } },
  style: null,
} as never as Omit<Parameters<typeof HeroBanner>[0], 'onExpiring'>

/**
 * `changes` is spread after the season, so it wins. The marketplace's route is registered as an
 * empty screen to give the press somewhere to land.
 */
const open = (changes: object, onExpiring = jest.fn()) =>
  renderScreen(() => <HeroBanner {...season} {...changes} onExpiring={onExpiring} />, {
    others: { FEATURE_MODULE_MARKETPLACE_MAIN: () => null },
  })

// The end date lies in the past, so the zeros and the callback come without any waiting.
test('a season that is over says so once, and leads to the shop all the same', async () => {
  const onExpiring = jest.fn()
  const { place } = await open({}, onExpiring)
  expect(await screen.findByText('0 días · 00h: 00m: 00s')).toBeOnTheScreen()
  expect(onExpiring).toHaveBeenCalledTimes(1)
  await fireEvent.press(screen.getByRole('button'))
  expect(place()).toBe('FEATURE_MODULE_MARKETPLACE_MAIN')
})

// Each case takes away one thing that the countdown needs. The title is looked for first, to show
// that the banner itself is there.
test.each([
  ['without its look', { countdown: { title: 'Termina en', style: null } }],
  ['that nobody asked for', { displayCountdown: false }],
])('a countdown %s isn’t there', async (_, changes) => {
  await open(changes)
  expect(screen.getByText('Semana del hogar')).toBeOnTheScreen()
  expect(screen.queryByText(/00h/)).toBeNull()
})
