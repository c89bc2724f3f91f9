/*
 * Runs the two hooks behind the instalment cards against a prepared store and checks the dates
 * that they show. The subject is the last day of the offer, which must agree between the single
 * card and the combined one although they format it differently.
 */
import { mockStore } from '@kuvo/shared-state'
import { NavigationContainer } from '@react-navigation/native'
import { renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { useCupoIncentiveData, useInstallmentsIncentiveData } from './useInstallmentsIncentiveData'

// The credit expires on 22 January at midnight UTC, and both cards must name the 21st as the last
// day. The benefit of the person's own expires at noon on the 10th and keeps that date.
test('an offer ends on the same evening as the credit that it comes with', async () => {
  const zeroPercentOffer = { isEligible: true, installments: 6 }
  const store = mockStore({
    auth: { role: 'PREAPPROVED_USER', marketplaceOffer: { zeroPercentOffer, incentives: [] } },
    lending: { preapproval: { expirationDate: '2027-01-22T00:00:00.000Z' } },
  } as never)
  // The hooks read the store and ask for navigation, so they need both providers around them.
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <NavigationContainer>{children}</NavigationContainer>
    </Provider>
  )
  const own = { id: 'own', expiresAt: '2027-01-10T12:00:00.000Z', benefit: { maxInstallments: 3 } } as never
  // The two hooks run in one render, so they see the same state; "as const" keeps the pair typed
  // by position.
  const { result } = await renderHook(() => [useInstallmentsIncentiveData(), useCupoIncentiveData(own)] as const, {
    wrapper,
  })
  const [promotion, both] = result.current
  expect(promotion?.until).toBe('Hasta el 21 ene 2027')
  // The order counts: the person's own benefit comes first, the general promotion second.
  expect(both?.options.map(({ until }) => until)).toEqual(['10/01/2027', '21/01/2027'])
})
