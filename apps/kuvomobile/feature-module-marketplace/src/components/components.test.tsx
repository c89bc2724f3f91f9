/*
 * Exercises the shop's components and hooks, from the cart button and the categories to the
 * modals, the home actions, the search context and the banners. Components are pressed and read as
 * a user would, and hooks are run alone with `renderHook`. Answers come from a fake server by the
 * name of the operation, feature flags are set through `ToggleAccessorFactory`, and `openShop`
 * supplies the wrapper and, where a test needs it, the store. Flags and answers are set before the
 * render or the press that depends on them.
 */
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { initialStates } from '@kuvo/shared-state'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { Linking, Text } from 'react-native'
import { handleMarketplaceHomeAction } from '../hooks/home/handleMarketplaceHomeAction'
import { useAppendFallbackBannerCampaigns } from '../hooks/home/useAppendFallbackBannerCampaigns'
import { useSeasonalHeroBanner } from '../hooks/home/useSeasonalHeroBanner'
import { useContextSearchData } from '../hooks/search/useContextSearchData'
import { useSearchContext } from '../hooks/search/useSearchContext'
import { openShop } from '../testing/shop'
import { CartIconButton } from './cart/CartIconButton'
import { Categories } from './categories/Categories'
import { useUpsellModal } from './upsell/useUpsellModal'
import { useValuePropositionModal } from './valueProposition/useValuePropositionModal'

const server = fakeServer()
const { marketplace, searchAndFilters } = initialStates

// The cases stand at the edges of the badge: none at 0, the last plain number at 9, and the first
// shortened one at 10.
test.each([
  [0, null],
  [9, '9'],
  [10, '9+'],
])('a cart of %i shows %s', async (itemQuantity, label) => {
  // Copied with one field changed, since the initial state is shared by the tests of this file.
  const cart = { ...marketplace.cart, itemQuantity }
  await render(<CartIconButton screenName="A" />, {
    wrapper: openShop({ marketplace: { ...marketplace, cart } }).wrapper,
  })
  expect(screen.getByRole('button', { name: 'Ver el carrito' })).toBeOnTheScreen()
  // For an empty cart the check is that no digit is drawn at all, so a badge with "0" would fail
  // it.
  if (label) expect(screen.getByText(label)).toBeOnTheScreen()
  else expect(screen.queryByText(/\d/)).toBeNull()
})

test('a category begins a search, and a list that can’t be read can be asked for again', async () => {
  // The first read is made to fail, which brings up the button to try again.
  server.graphql('GetProductCategoriesTree', server.drop)
  const search = jest.fn()
  await render(<Categories onSearchTermPress={search} />, { wrapper: openShop().wrapper })
  // Finding by role alone works only while a single button is on the screen; here that is the one
  // for trying again.
  const again = await screen.findByRole('button')
  const categories = ['a', 'b', 'c', 'd', 'e', 'f'].map((id) => ({ id, name: `Cosas ${id}` }))
  // The good answer has to be in place before the press, as the press sends the second read.
  server.graphql('GetProductCategoriesTree', { getProductCategoriesTree: { categories } })
  await fireEvent.press(again)
  await screen.findByText('Cosas e')
  // Of six categories, five are shown at first: "Cosas e" is there and "Cosas f" appears only
  // after "Ver todas".
  expect(screen.queryByText('Cosas f')).toBeNull()
  await fireEvent.press(screen.getByText('Ver todas'))
  await fireEvent.press(screen.getByText('Cosas f'))
  expect(search).toHaveBeenCalledWith({
    searchTermPressed: 'Cosas f',
    filters: [{ key: 'category-1', value: 'f' }],
  })
})

test('why to buy here: for these people, with the terms where there are some', async () => {
  // Both calls are replaced, so the link counts as one that can be opened and no browser is
  // started.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true)
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue()
  const section = { title: 'Cuotas', description: 'Sin interés.', type: 'PAP_CREDIT', 'description-link': 'Ver más' }
  // The second section is a copy meant for `CLIENT` alone. The opener names no kind of user, so
  // that section must stay out while the first is shown.
  const modalData = {
    title: 'Compra tranquilo',
    sections: [section, { ...section, title: 'Otra', userTypes: ['CLIENT'] }],
    'tyc-url': 'https://kuvo.example/terminos',
  }
  function Opener() {
    const { handleShowValuePropositionModal } = useValuePropositionModal({ modalData })
    return <Text onPress={handleShowValuePropositionModal}>Abrir</Text>
  }
  await render(
    <ModalProvider>
      <Opener />
    </ModalProvider>,
  )
  await fireEvent.press(screen.getByText('Abrir'))
  expect(screen.queryByText('Otra')).toBeNull()
  await fireEvent.press(screen.getByText('Ver más'))
  expect(openURL).toHaveBeenCalledWith(modalData['tyc-url'])
  await fireEvent.press(screen.getByText('Entendido'))
  expect(screen.queryByText('Cuotas')).toBeNull()
})

test('a product opens with what goes with it and how far free shipping is, and closes', async () => {
  // Switched on before the render, so that the modal finds the flag at its first drawing.
  ToggleAccessorFactory('STORAGE', { ENABLE_FREE_SHIPPING_NEW_VERSION_RELEASE: 'on' })
  // The figures agree: 200,000 less the 150,000 in the cart leaves 50,000. The remaining amount
  // comes ready formatted, and the expected sentence holds it as it stands.
  const freeShippingInfo = { baselineMinimumAmount: 200_000, formattedRemainingAmount: '$ 50.000' }
  const items = [{ productId: '1', quantity: 1, offer: { priceAmount: 150_000 } }]
  const cart = { itemsBySeller: [{ ally: { slug: 'casa', name: 'Casa Lluvia' }, items, freeShippingInfo }] }
  server.graphql('GetInitialCartInfo', { getInitialCartInfo: { cart } })
  server.graphql('GetMarketplaceCrossSellRecommendations', {
    getMarketplaceCrossSellRecommendations: {
      products: [{ id: '2', items: [{ completeName: 'Cojín', images: [], seller: { offer: { price: 20_000 } } }] }],
    },
  })
  // The hook gives both the way to open the modal and the function that draws it, so a small
  // component has to bring the two together.
  function Opener() {
    const { renderUpsellModal, showUpsellModal } = useUpsellModal()
    const product = { productId: '1', productSlug: 'casa', productName: 'Sillón', productImage: '' }
    return (
      <>
        <Text onPress={showUpsellModal}>Abrir</Text>
        {renderUpsellModal(product)}
      </>
    )
  }
  await render(<Opener />, { wrapper: openShop().wrapper })
  await fireEvent.press(screen.getByText('Abrir'))
  expect(await screen.findByText('Cojín')).toBeOnTheScreen()
  expect(await screen.findByText('Te faltan $ 50.000 en Casa Lluvia.')).toBeOnTheScreen()
  await fireEvent.press(screen.getByText('Seguir mirando'))
  expect(screen.queryByText('Sillón')).toBeNull()
})

const ampliParams = { shouldNotFireEvent: true }
// Rows without a route are actions that can't be followed: a merchant without a name, a landing
// page without an id and an unknown type.
test.each([
  [{ type: 'PRODUCT_SEARCH' }, 'FEATURE_MODULE_MARKETPLACE_MAIN', { params: { filters: [], shouldCleanState: true } }],
  [
    { type: 'OPEN_MERCHANT_PROFILE', merchantData: { slug: 'casa', name: 'Casa' } },
    'FEATURE_MODULE_MERCHANT_PROFILE',
    { merchantSlug: 'casa', storeName: 'Casa', ampliParams },
  ],
  [
    { type: 'OPEN_LANDING_PAGE', landingPageId: '1' },
    'FEATURE_MODULE_MARKETPLACE_MAIN',
    { screen: 'FEATURE_MODULE_MARKETPLACE_LANDING_PAGE', params: { landingPageId: '1', ampliParams } },
  ],
  [{ type: 'OPEN_MERCHANT_PROFILE', merchantData: { slug: 'casa' } }, undefined, undefined],
  [{ type: 'OPEN_LANDING_PAGE' }, undefined, undefined],
  [{ type: 'OTHER' }, undefined, undefined],
])('%j leads to %s', (action, route, params) => {
  const navigate = jest.fn()
  // Emptied for each row, so that reports counted in an earlier row don't spoil the count below.
  const report = jest.spyOn(AppSessionMonitor, 'captureException').mockReset()
  handleMarketplaceHomeAction({ navigate, getState: () => ({ routeNames: [] }) }, action)
  if (route) expect(navigate).toHaveBeenCalledWith(route, expect.objectContaining(expectedOf(params)))
  else expect(navigate).not.toHaveBeenCalled()
  // An action that leads nowhere must be reported exactly once, and one that navigates not at all.
  expect(report).toHaveBeenCalledTimes(route ? 0 : 1)
})

/**
 * Loosens only the nested `params`, which may hold more than the row names; other values, such as
 * `merchantSlug`, must match in full. The table above doesn't call it; the test body does, once
 * this constant is set.
 */
const expectedOf = (params: object = {}): object =>
  Object.fromEntries(
    Object.entries(params).map(([name, value]) => [name, name === 'params' ? expect.objectContaining(value) : value]),
  )

test('a search is limited only while the flag is on and the choice is among the options', async () => {
  const option = { name: 'Casa', sourceType: 'STORE' }
  const searchContext = { options: [option], selectedOptionName: 'Casa' }
  const { store, wrapper } = openShop({ searchAndFilters: { ...searchAndFilters, searchContext } })
  // Sets the flag first and then mounts the hook anew, so each reading starts from the flag and
  // the store as they are at that moment.
  const read = async (flag: string) => {
    ToggleAccessorFactory('STORAGE', { SEARCH_CONTEXT_RELEASE: flag })
    const { result } = await renderHook(useContextSearchData, { wrapper })
    const { useContextSearch, selectedContext, showSearchContextSelector } = result.current
    return [useContextSearch, selectedContext?.name, showSearchContextSelector]
  }
  expect(await read('off')).toEqual([undefined, undefined, false])
  expect(await read('on')).toEqual([true, 'Casa', true])
  const { result } = await renderHook(() => useSearchContext({ searchContext }), { wrapper })
  // The number 7 is stored as the text "7". No option has that name, so the next reading gives no
  // context and an unlimited search, though the selector stays visible.
  await act(async () => void result.current.handleValueChange(7))
  expect(store.getState().searchAndFilters.searchContext.selectedOptionName).toBe('7')
  expect(await read('on')).toEqual([false, undefined, true])
})

test('campaigns kept ready follow those that came; where none came, nothing follows', async () => {
  const read = jest.spyOn(ToggleAccessorFactory('STORAGE').useInstance(), 'getToggleWithConfig')
  read.mockReturnValue(['c'])
  // The cast makes `data` optional, which lets the later `rerender({})` stand for campaigns that
  // never came.
  const { result, rerender } = await renderHook(useAppendFallbackBannerCampaigns<string>, {
    initialProps: { data: ['a', 'b'] } as { data?: string[] },
  })
  expect(result.current.data).toEqual(['a', 'b', 'c'])
  // Even with "c" kept ready the result stays undefined, so a missing list isn't taken for an
  // empty one.
  await rerender({})
  expect(result.current.data).toBeUndefined()
})

test('the season’s banner stays collapsed where it must', async () => {
  const { result } = await renderHook(() => useSeasonalHeroBanner({ forceCollapsed: true }))
  // A transition value of 1 goes with the collapsed banner.
  expect([result.current.showExpanded, result.current.bannerTransition.get()]).toEqual([false, 1])
})
