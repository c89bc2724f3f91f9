export const INCENTIVES_ACTIONS = {
  setIncentives: (incentives: unknown[]) => ({ type: 'incentives/setIncentives', payload: { incentives } }),
  setCartIncentives: (cartIncentives: unknown[]) => ({
    type: 'incentives/setCartIncentives',
    payload: { cartIncentives },
  }),
  clearIncentives: () => ({ type: 'incentives/clearIncentives', payload: { incentives: [], cartIncentives: [] } }),
}
