import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { appAround } from '@kuvo/render-screen'
import { DiscountDetailsType } from '@kuvo/shared-bff-util-documents'
import { renderHook } from '@testing-library/react-native'
import { hasNumericPrice, useDiscountDetails } from './discounts'

test.each([
  ['$ 12.900', true],
  ['12900', true],
  ['12.900,50', true],
  ['$ 1.250.000', false],
  ['12900.', false],
  ['Por confirmar', false],
  ['', false],
])('"%s" is a plain price: %s', (text, expected) => expect(hasNumericPrice(text)).toBe(expected))

test.each([
  ['2 de enero', '¡Aprovecha nuestro descuento exclusivo en tu primera compra! La oferta expira el 2 de enero.'],
  [null, '¡Aprovecha nuestro descuento exclusivo en tu primera compra!'],
])('with the last day %s', async (formattedExpiresAt, expected) => {
  ToggleAccessorFactory('STORAGE', {})
  const type = DiscountDetailsType.FirstPurchase
  const discountDetails = { type, discountAmount: 8000, formattedDiscountAmount: '$ 8.000', formattedExpiresAt }
  const { result } = await renderHook(() => useDiscountDetails({ discountDetails }), { wrapper: appAround().wrapper })
  expect(result.current).toMatchObject({
    formattedDiscountDescription: expected,
    formattedDiscountAmountWithSign: '- $ 8.000',
  })
})
