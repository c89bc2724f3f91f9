import { initialStates } from '@kuvo/shared-state'
import { type ClientData, lendingSlice, lendingStore } from './lendingSlice'

const { updateClientDataBulk, updatePayments, failLoad, retryLoad, resetLendingInformation } = lendingSlice.actions

const client: ClientData = {
  loans: [],
  kuvoCupo: { remainingBalance: 3_480_000, state: { value: 'AVAILABLE', reason: null } },
  financialStatus: { minPayment: 186_400, automaticPayment: null },
  communications: { cupoCommunication: { communicationId: '7', actionType: 'UPGRADE' } },
  eligibilityConfig: { zuveriPreapproval: undefined },
  segment: { name: 'premium', treatment: 'PREMIUM_NC1' },
  pricingSegment: 'CUPO',
}
const loaded = lendingStore(undefined, updateClientDataBulk(client))

test('what the server has none of is still a record for its readers', () => {
  expect(loaded.financialStatus).toMatchObject({ minPayment: 186_400, automaticPayment: { isConnected: false } })
  const none = lendingStore(
    loaded,
    updateClientDataBulk({ kuvoCupo: null, segment: null, communications: { cupoCommunication: null } }),
  )
  expect(none).toMatchObject({
    kuvoCupo: { state: {} },
    premiumSegments: {},
    communications: { cupoCommunication: { communicationId: '' } },
  })
})

test('what a reload doesn’t bring, or a failed one, stays as it was', () => {
  expect(lendingStore(loaded, updateClientDataBulk({ pricingSegment: 'INTRO' }))).toEqual({
    ...loaded,
    pricingSegment: 'INTRO',
  })
  expect(lendingStore(loaded, failLoad())).toEqual(loaded)
})

test('a first load that fails can be tried again', () => {
  const failed = lendingStore(undefined, failLoad())
  expect([failed.loadStatus, lendingStore(failed, retryLoad()).loadStatus]).toEqual(['failed', 'pending'])
})

test('no payments are not the same as unknown payments; a reset leaves nothing of the person', () => {
  expect(lendingStore(loaded, updatePayments([])).payments).toEqual([])
  expect(lendingStore(loaded, resetLendingInformation({}))).toEqual(initialStates.lending)
})
