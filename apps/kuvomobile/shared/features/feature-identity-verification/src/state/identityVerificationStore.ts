import { type IdentityVerificationState, type IdType, initialStates } from '@kuvo/shared-state'
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** Nobody has asked for anything; dispatched whole, it wipes what the last request left. */
export const initialState: IdentityVerificationState = initialStates.identityVerification

export const identityVerificationSlice = createSlice({
  name: 'identityVerification',
  initialState,
  reducers: {
    /** Replaces the fields that the payload holds, each as a whole. */
    setIdentityVerification: (state, { payload }: PayloadAction<Partial<IdentityVerificationState>>) => ({
      ...state,
      ...payload,
    }),
    setSelectedDocumentInIdv: (state, { payload }: PayloadAction<IdType>) => ({
      ...state,
      selectedDocumentVersionInIdv: payload,
    }),
  },
})

export const identityVerificationStore = identityVerificationSlice.reducer
export const { setIdentityVerification, setSelectedDocumentInIdv } = identityVerificationSlice.actions
