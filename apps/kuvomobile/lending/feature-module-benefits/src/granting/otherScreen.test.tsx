import { AppStorage } from '@kuvo/data-access-storage'
import { openLending } from '@kuvo/open-lending'
import { Place } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { AccomplishBenefit } from '../data/documents'
import { BenefitDetailsScreen } from '../details/BenefitDetailsScreen'
import { challengeWith } from '../testing'

const server = fakeServer()
const benefit = { id: 'descuento', type: 'FIXED_DISCOUNT', fixedDiscount: 50_000 }
const benefits = [{ id: 'a', status: 'BLOCKED', benefit } as AccomplishBenefit]
const listAs = (status: string) =>
  server.graphql('GetLendingClientChallenges', {
    getClientChallenges: {
      statistics: null,
      challenges: [{ id: 'reto-1', status, challengeAccomplishBenefits: benefits }],
    },
  })

test.each([
  ['SPINNING_WHEEL', [['button', 'Girar la rueda']]],
  [
    'CHOICE',
    [
      ['radio', /50\.000 de descuento/],
      ['button', 'Elegir este premio'],
      ['button', 'Sí, lo quiero'],
    ],
  ],
] as const)(
  'whoever left for another screen returns to a challenge that has ended meanwhile: %s',
  async (strategy, way) => {
    AppStorage.setProvider('ASYNC_STORAGE')
    listAs('GRANTING_USER_ACTION_REQUIRED')
    const refusal = server.hold({ errors: [{ message: 'Over', extensions: { code: 'NOT_GRANTABLE' } }] })
    server.graphql('GrantChallengeBenefit', refusal)
    const challenge = challengeWith({
      benefitGrantingStrategyType: strategy,
      status: 'granting_user_action_required',
      type: 'fixed_discount',
      benefits,
    })
    const others = { OTHER: Place, FEATURE_MODULE_LENDING_BENEFITS_DETAILS: BenefitDetailsScreen }
    const { navigation, place } = await openLending(BenefitDetailsScreen, {}, { challenge }, others)
    for (const [role, name] of way) await fireEvent.press(await screen.findByRole(role, { name }))
    await waitFor(() => expect(server.requests.at(-1)?.operationName).toBe('GrantChallengeBenefit'))

    await act(async () => navigation.dispatch({ type: 'PUSH', payload: { name: 'OTHER' } }))
    listAs('EXPIRED')
    await act(refusal.release)
    expect(place()?.name).toBe('OTHER')
    await act(async () => navigation.goBack())
    expect(await screen.findByText('Este reto ya terminó')).toBeOnTheScreen()
  },
)
