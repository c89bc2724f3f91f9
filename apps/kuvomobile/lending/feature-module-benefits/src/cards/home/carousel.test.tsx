import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { openLending } from '@kuvo/open-lending'
import { lendingSlice } from '@kuvo/shared-feature-lending'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, waitFor } from '@testing-library/react-native'
import { BenefitsCarousel } from './BenefitsCarousel'

const server = fakeServer()

test('a purchase or a payment has the goals read anew', async () => {
  ToggleAccessorFactory('STORAGE', { IS_STICKY_FINGERS_ENABLED: 'on' })
  server.graphql('GetClientBenefits', { getClientBenefits: { hasErrors: false, data: [] } })
  server.graphql('GetLendingClientChallenges', { getClientChallenges: { statistics: null, challenges: [] } })
  const asked = () => server.requests.filter(({ operationName }) => operationName === 'GetLendingClientChallenges')
  const line = { state: { value: 'AVAILABLE' } } as const
  const { store } = await openLending(BenefitsCarousel, { kuvoCupo: { ...line, usedKuvoCupo: 80_000 } })
  await waitFor(() => expect(asked()).toHaveLength(1))
  await act(server.settled)
  const bought = lendingSlice.actions.updateClientDataBulk({ kuvoCupo: { ...line, usedKuvoCupo: 160_000 } })
  await act(async () => void store.dispatch(bought))
  await waitFor(() => expect(asked()).toHaveLength(2))
})
