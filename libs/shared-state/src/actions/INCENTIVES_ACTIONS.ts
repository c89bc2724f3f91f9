import type { LendingIncentive } from '../slices/incentives'

export const INCENTIVES_ACTIONS = {
  setIncentives: (incentives: LendingIncentive[]) => ({ type: 'incentives/setIncentives', payload: { incentives } }),
  setCartIncentives: (cartIncentives: LendingIncentive[]) => ({
    type: 'incentives/setCartIncentives',
    payload: { cartIncentives },
  }),
  clearIncentives: () => ({ type: 'incentives/clearIncentives', payload: { incentives: [], cartIncentives: [] } }),
}
