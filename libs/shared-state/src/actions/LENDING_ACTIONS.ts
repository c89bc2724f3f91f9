export const LENDING_ACTIONS = {
  /** Forgets all that was loaded about somebody's credit. */
  resetLendingInformation: () => ({ type: 'lending/resetLendingInformation', payload: {} }),
}
