import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { openShop } from '@kuvo/open-shop'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { fakeServer } from '@kuvo/util-fake-server'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Linking, Text } from 'react-native'
import { useUpsellModal } from './upsell/useUpsellModal'
import { useValuePropositionModal } from './valueProposition/useValuePropositionModal'

const server = fakeServer()

test('why to buy here: for these people, with the terms where there are some', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true)
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue()
  const section = { title: 'Cuotas', description: 'Sin interés.', type: 'PAP_CREDIT', 'description-link': 'Ver más' }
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
  ToggleAccessorFactory('STORAGE', { ENABLE_FREE_SHIPPING_NEW_VERSION_RELEASE: 'on' })
  const freeShippingInfo = { baselineMinimumAmount: 200_000, formattedRemainingAmount: '$ 50.000' }
  const items = [{ productId: '1', quantity: 1, offer: { priceAmount: 150_000 } }]
  const cart = { itemsBySeller: [{ ally: { slug: 'casa', name: 'Casa Lluvia' }, items, freeShippingInfo }] }
  server.graphql('GetInitialCartInfo', { getInitialCartInfo: { cart } })
  server.graphql('GetMarketplaceCrossSellRecommendations', {
    getMarketplaceCrossSellRecommendations: {
      products: [{ id: '2', items: [{ completeName: 'Cojín', images: [], seller: { offer: { price: 20_000 } } }] }],
    },
  })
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
