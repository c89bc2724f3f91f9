/*
 * Renders the alerts, the banner and a list item against a mocked store and checks what a person
 * can read and press. The helpers build the server's offer from single entries, put it in the
 * store and wrap the component in a ModalProvider, so that presses can open real dialogs. The
 * incentives of a case and the texts of its offer are separate: an entry is expected to show only
 * where an incentive of its type is passed too.
 */
import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { type LendingIncentive, type MarketplaceOffer, mockStore } from '@kuvo/shared-state'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { Provider } from 'react-redux'
import { buildZeroPercentBenefit } from '../promotion/zeroPercent'
import { BenefitsListItem } from './BenefitsListItem'
import { Incentives } from './Incentives'
import { IncentivesBannerContainer } from './IncentivesBanner'

const { BenefitsAlert, ElevateBenefitsAlert } = Incentives

/**
 * There is no upper limit here, which the case of the missing value below depends on.
 */
const intro = buildZeroPercentBenefit({
  isEligible: true,
  installments: 3,
  minEligibleAmount: 100_000,
  maxEligibleAmount: null,
  type: 'ZERO_PERCENT',
})
const cupo: LendingIncentive = { ...intro, type: 'CUPO', maxInstallment: 6, maxAmount: 1_500_000 }
/**
 * Differs from cupo in its type and in being for physical stores only.
 */
const inStores: LendingIncentive = { ...cupo, type: 'ELEVATE', channels: ['IN_STORE'] }

type Entry = MarketplaceOffer['incentives'][number]['components'][number]['templates'][number]['content'][number]
/**
 * The expiration has a placeholder and the terms have a link, so each entry can show what becomes
 * of both.
 */
const entry = (type: Entry['type'], description: string, termsLink = 'https://kuvo.example/terminos'): Entry => ({
  type,
  description,
  termsLink,
  title: null,
  icon: null,
  expiration: 'Hasta el {{expiresAt}}',
  terms: 'Lee los <a>términos</a>',
  content: null,
})

/**
 * One list of texts is for a single incentive, the other for several. Both go under the shop's
 * banner and under the general awareness component, so an empty list shows that a case doesn't
 * draw on it.
 */
function offerOf(single: Entry[], several: Entry[] = []): MarketplaceOffer {
  const templates = [
    { type: 'SINGLE' as const, content: single },
    { type: 'MULTI' as const, content: several },
  ]
  const component = (name: string) => ({ name, description: null, templates })
  return {
    zeroPercentOffer: null,
    incentives: [
      { screenName: 'SHOP', components: [component('incentives-banner')] },
      { screenName: 'GENERAL', components: [component('incentives-awareness')] },
    ],
  }
}

/**
 * The toggle is set before rendering, since it decides whether the server's texts are used at all.
 */
function show(marketplaceOffer: MarketplaceOffer, component: React.ReactNode, flag = 'on') {
  ToggleAccessorFactory('STORAGE', { ENABLE_USER_LOGGED_3X0_6X0_ZUVERI_OPERATION: flag })
  return render(
    <Provider store={mockStore({ auth: { marketplaceOffer } })}>
      <ModalProvider>{component}</ModalProvider>
    </Provider>,
  )
}

const texts = [entry('CUPO', 'Hasta {{ maxInstallment }} cuotas'), entry('ELEVATE', 'En tiendas')]

// The second case passes two incentives but expects one sentence, as the other is for stores only.
// In the third the ELEVATE text drops out, since no incentive has that type, and the remaining two
// are joined by a space.
test.each([
  ['one incentive', offerOf(texts), [cupo], 'Hasta 6 cuotas'],
  ['one of another channel beside it', offerOf([], texts), [cupo, inStores], 'Hasta 6 cuotas'],
  ['two of the same', offerOf([], [...texts, entry('INTRO', 'Y <b>3</b>')]), [cupo, intro], 'Hasta 6 cuotas Y 3'],
  ['an amount', offerOf([entry('CUPO', 'Hasta {{maxAmount}}')]), [cupo], 'Hasta $\u00a01.500.000'],
  ['an unknown tag', offerOf([entry('CUPO', '<i>Sin</i> interés')]), [cupo], 'Sin interés'],
])('the alert says it in the server’s words: %s', async (_, offer, incentives, expected) => {
  await show(offer, <BenefitsAlert testID="alert" screenName="SHOP" incentives={incentives} />)
  // The default normalizer would turn the no-break space after the peso sign into a plain one, and
  // the amount would no longer match.
  expect(screen.getByTestId('alert')).toHaveTextContent(expected, { normalizer: (text) => text })
})

// A message with a gap is dropped as a whole. The name constructor is one that plain objects
// inherit, so a careless lookup would find a value for it.
test.each([
  ['a value is missing', offerOf([entry('INTRO', 'Hasta {{maxAmount}}')]), 'on'],
  ['nobody knows the placeholder', offerOf([entry('INTRO', 'Hoy {{constructor}}')]), 'on'],
  ['the texts are switched off', offerOf([entry('INTRO', 'Sin interés')]), 'off'],
])('there is no alert when %s', async (_, offer, flag) => {
  await show(offer, <BenefitsAlert testID="alert" screenName="SHOP" incentives={[intro]} />, flag)
  expect(screen.queryByTestId('alert')).toBeNull()
})

test.each([
  ['https://kuvo.example/terminos', 1],
  ['tel:123', 0],
])('its detail links to %s: %i', async (address, times) => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true)
  // The reset drops the calls of the row before, which would otherwise count against the zero
  // expected for tel.
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue()
  await show(offerOf([entry('CUPO', 'Seis cuotas', address)]), <BenefitsAlert screenName="SHOP" incentives={[cupo]} />)
  await fireEvent.press(screen.getByText('Seis cuotas'))
  // IncentiveText gives the link a press handler only for an https address, so with tel:123 the
  // word is still there but does nothing.
  await fireEvent.press(screen.getByText('términos'))
  expect(openURL).toHaveBeenCalledTimes(times)
  // A date that isn't known leaves no half sentence.
  expect(screen.queryByText(/Hasta el/)).toBeNull()
  await fireEvent.press(screen.getByText('Entendido'))
  expect(screen.queryByText('términos')).toBeNull()
})

test('only a message of one’s own carries the rate', async () => {
  const alert = { screenName: 'SHOP', incentives: [cupo], testID: 'alert', showInstallmentsRate: true }
  const { rerender } = await show(offerOf(texts), <ElevateBenefitsAlert {...alert} />)
  expect(screen.getByTestId('alert')).toHaveTextContent('Hasta 6 cuotas')
  // This store is given no offer, so the words can only come from the badge message and the app's
  // own sentence about the rate.
  await rerender(
    <Provider store={mockStore()}>
      <ElevateBenefitsAlert {...alert} badgeMessage="Eres Elevate" />
    </Provider>,
  )
  expect(screen.getByTestId('alert')).toHaveTextContent('Eres Elevate El interés depende de las cuotas que elijas')
})

test('the shop’s banner opens every incentive; blanks are no message', async () => {
  const { rerender } = await show(offerOf(texts), <IncentivesBannerContainer screenName="SHOP" incentives={[cupo]} />)
  await fireEvent.press(screen.getByText('Hasta 6 cuotas'))
  expect(screen.getByText('Tus cuotas sin interés')).toBeOnTheScreen()
  // Once in the banner, which stays mounted, and once in the dialog over it.
  expect(screen.getAllByText('Hasta 6 cuotas')).toHaveLength(2)
  await fireEvent.press(screen.getByText('Entendido'))
  expect(screen.queryByText('Tus cuotas sin interés')).toBeNull()
  await rerender(
    <Provider store={mockStore({ auth: { marketplaceOffer: offerOf([entry('CUPO', '  ')]) } })}>
      <IncentivesBannerContainer testID="place" screenName="SHOP" incentives={[cupo]} />
    </Provider>,
  )
  // Two spaces are a truthy string, so the message must already be empty when the banner checks
  // it. The container stays because there is still an incentive.
  expect(screen.getByTestId('place')).toBeEmptyElement()
})

test('an icon that the app doesn’t have leaves no empty disc', async () => {
  await render(<BenefitsListItem item={{ ...entry('CUPO', 'Hasta 3 cuotas'), icon: 'unheard-of' }} />)
  expect(screen.getByTestId('icon-sun-horizon')).toBeOnTheScreen()
})
