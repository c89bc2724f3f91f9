import { AppStorage } from '@kuvo/data-access-storage'
import { renderHook, waitFor } from '@testing-library/react-native'
import { challengeWith } from '../testing'
import { useChallengeStatusOverrides } from './useChallengeStatusOverrides'
import { markBenefitAsChosen } from './useChosenBenefit'
import { markWheelAsSpun } from './useWheelSpinStatus'

test('each challenge keeps its own spin or choice', async () => {
  AppStorage.setProvider('ASYNC_STORAGE')
  await markWheelAsSpun('august')
  await markWheelAsSpun('september')
  await markBenefitAsChosen('trip', 'fixed_discount')
  await markBenefitAsChosen('party', 'percentage_discount')
  const { result } = await renderHook(useChallengeStatusOverrides)
  await waitFor(() => expect(result.current.isLoaded).toBe(true))

  const shown = (id: string, benefitGrantingStrategyType: string) => {
    const waiting = challengeWith({ id, benefitGrantingStrategyType, status: 'granting_user_action_required' })
    const { status, type } = result.current.applyChallengeOverrides(waiting)
    return `${status} ${type}`
  }
  const untouched = 'granting_user_action_required credit_line_increase'
  expect(['august', 'september', 'october'].map((id) => shown(id, 'SPINNING_WHEEL'))).toEqual([
    'accomplished credit_line_increase',
    'accomplished credit_line_increase',
    untouched,
  ])
  expect(['trip', 'party', 'august'].map((id) => shown(id, 'CHOICE'))).toEqual([
    'accomplished fixed_discount',
    'accomplished percentage_discount',
    untouched,
  ])
})
