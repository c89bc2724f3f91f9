import { authActions } from '@kuvo/feature-module-auth'
import { initialStates } from '@kuvo/shared-state'
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

type Intent = { checkoutIntentId: string; isPersisted?: boolean }

/** A purchase that somebody began elsewhere, until the quick payment takes it up. */
const checkout = createSlice({
  name: 'checkout',
  initialState: initialStates.checkout,
  reducers: {
    setCheckoutIntentId(state, { payload }: PayloadAction<Intent>) {
      state.checkoutIntentId = payload.checkoutIntentId
      state.isPersisted = payload.isPersisted ?? false
    },
    clearCheckoutIntentId(state) {
      state.checkoutIntentId = undefined
      state.isPersisted = false
    },
    /** Somebody has to log in first: they come back to their purchase, and to nothing else. */
    waitForLogin(state) {
      state.isPersisted = true
    },
    markCheckoutIntentConsumed(state) {
      state.isPersisted = false
    },
  },
  extraReducers: (builder) =>
    // A session that ends by itself leads to the login, and from there on with what waits for it.
    builder.addCase(authActions.loggedOut, (state, { payload }) =>
      state.isPersisted && !payload.isIntentional ? state : initialStates.checkout,
    ),
})

export const checkoutStore = checkout.reducer
export const checkoutActions = checkout.actions
export const { setCheckoutIntentId, clearCheckoutIntentId, markCheckoutIntentConsumed } = checkout.actions
