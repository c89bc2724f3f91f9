/*
 * Reads the hook's message for several prices, each time with a fresh store that holds one
 * incentive for prices from 50.000 to 600.000.
 */
import { mockStore } from '@kuvo/shared-state'
import { renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { useInstallmentsMessage } from './useInstallmentsMessage'

test('a price is told in instalments, with their amount only where there is no interest', async () => {
  const incentive = { type: 'CUPO', interestRate: 0, maxInstallment: 6, minAmount: 50_000, maxAmount: 600_000 }
  const read = async (skuAmount?: number, lending = {}) => {
    const store = mockStore({
      incentives: { incentives: [incentive] },
      lending: { kuvoCupo: { state: {} }, eligibilityConfig: {}, ...lending },
    })
    const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
    const { result } = await renderHook(() => useInstallmentsMessage({ skuAmount }), { wrapper })
    return result.current.installmentsMessage
  }
  // The upper limit itself still counts: 600.000 in 6 instalments makes 100.000 each.
  expect(await read(600_000)).toEqual({
    message: '<b>6 cuotas</b> de $\u00a0100.000 sin interés',
    type: 'CUPO',
    installments: 6,
    installmentAmount: 100_000,
  })
  // One peso more and the incentive is gone. Whoever has a segment for the larger credit gets 24
  // instalments, anybody else the usual 6, and neither is told an amount.
  const large = { message: 'Págalo hasta en <b>24 cuotas</b>', type: 'ZUVERI', installments: 24 }
  expect(await read(600_001, { eligibilityConfig: { zuveriPreapproval: { segment: 'A' } } })).toEqual(large)
  expect(await read(600_001)).toMatchObject({ installments: 6, type: 'CUPO' })
  // Below the lower limit the usual message applies as well.
  expect(await read(10_000)).toMatchObject({ message: 'Págalo hasta en <b>6 cuotas</b>', type: 'CUPO' })
  expect(await read()).toBeUndefined()
  expect(await read(600_000, { kuvoCupo: { state: { value: 'CANCELED' } } })).toBeUndefined()
})
