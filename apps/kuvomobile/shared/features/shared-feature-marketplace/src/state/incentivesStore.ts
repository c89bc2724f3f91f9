/*
 * Keeps the incentives, those of the cart, and the two flags for loading and failure in one slice.
 * The setters change one field each and leave the others alone. They may assign to `state` because
 * Redux Toolkit hands them a draft.
 */
import { type IncentivesState, initialStates } from '@kuvo/shared-state'
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const incentives = createSlice({
  name: 'incentives',
  initialState: initialStates.incentives,
  reducers: {
    setIncentives(state, { payload }: PayloadAction<Pick<IncentivesState, 'incentives'>>) {
      state.incentives = payload.incentives
    },
    setPending(state, { payload }: PayloadAction<boolean>) {
      state.isPending = payload
    },
    setFailed(state, { payload }: PayloadAction<boolean>) {
      state.hasFailed = payload
    },
    setCartIncentives(state, { payload }: PayloadAction<Pick<IncentivesState, 'cartIncentives'>>) {
      state.cartIncentives = payload.cartIncentives
    },
    // Replaces the whole state with the payload, except for the flags: they are spread last, so
    // `isPending: true` survives a payload that says `false`.
    clearIncentives: ({ isPending, hasFailed }, { payload }: PayloadAction<IncentivesState>) => ({
      ...payload,
      isPending,
      hasFailed,
    }),
  },
})

export const incentivesStore = incentives.reducer
export const incentivesActions = incentives.actions
