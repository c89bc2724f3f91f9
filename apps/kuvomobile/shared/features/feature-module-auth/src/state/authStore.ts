/*
 * Holds who is using the app and which journey they are on: guest, logging in, registering or
 * logged in. Login steps fill in the person through `setUserData` and then raise `isLoggedIn`,
 * while `loggedOut` drops it all again. That last action is also what `resetOnLogout` listens for
 * to clear other slices.
 */
import { type AfterLoginRedirection, type AuthState, initialStates, type UserRole } from '@kuvo/shared-state'
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** What a login learns of the person. */
export type UserData = Pick<
  AuthState,
  | 'id'
  | 'role'
  | 'email'
  | 'document'
  | 'phoneNumber'
  | 'fullName'
  | 'firstName'
  | 'deviceId'
  | 'isProspect'
  | 'isLoggedInAsFC'
  | 'marketplaceOffer'
>

const auth = createSlice({
  name: 'auth',
  initialState: initialStates.auth,
  reducers: {
    setLoggedIn(state, { payload }: PayloadAction<boolean>) {
      state.isLoggedIn = payload
      // `false` lowers the one flag and leaves the person's data; only `loggedOut` clears that.
      if (!payload) return
      state.isGuest = false
      state.shouldRegister = false
      state.isIntentionalLogout = false
    },
    setUserData(state, { payload }: PayloadAction<UserData>) {
      // Merges: a payload of just `{ id: 'ana' }` leaves role, email and the rest as they were.
      Object.assign(state, payload)
    },
    setRole(state, { payload }: PayloadAction<UserRole>) {
      state.role = payload
    },
    setLoggedInAsFC(state, { payload }: PayloadAction<boolean>) {
      state.isLoggedInAsFC = payload
    },
    setAfterLoginRedirection(state, { payload }: PayloadAction<AfterLoginRedirection>) {
      state.loginAfterRedirection = payload
    },
    setIsAccountCreation(state, { payload }: PayloadAction<boolean>) {
      state.isAccountCreation = payload
    },
    setAsGuest(state, { payload }: PayloadAction<boolean>) {
      // The payload says whether the guest is onboarded; guest they become in either case.
      state.isGuest = true
      state.isOnboarded = payload
    },
    /** From the guest journey to the identity journey. */
    doLogin(state) {
      state.isGuest = false
    },
    /** To the start screen, which leads to a login and to a new account. */
    doChoose(state) {
      // `undefined` is a third value beside `true` for a guest and `false` for the identity
      // journey.
      state.isGuest = undefined
      state.isLoggedIn = false
    },
    doRegister(state) {
      state.shouldRegister = true
    },
    undoRegister(state) {
      state.shouldRegister = false
    },
    // Returns a whole new state instead of changing the draft, so no field of the person is left
    // over.
    loggedOut: (_state, { payload }: PayloadAction<{ isIntentional: boolean }>) => ({
      ...initialStates.auth,
      isLoggedIn: false,
      isIntentionalLogout: payload.isIntentional,
    }),
  },
})

export const authStore = auth.reducer
export const authActions = auth.actions
