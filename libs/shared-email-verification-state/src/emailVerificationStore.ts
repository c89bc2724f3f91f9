import type { EmailVerificationStatus } from '@kuvo/shared-bff-util-documents'
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** The outcome of the last e-mail verification, for whoever started it: `referenceId` tells whose it is. */
export interface EmailVerificationState {
  referenceId?: string
  status?: EmailVerificationStatus
}

export const initialState: EmailVerificationState = { referenceId: undefined, status: undefined }

const emailVerification = createSlice({
  name: 'email-verification',
  initialState,
  reducers: {
    setReferenceId(state, { payload }: PayloadAction<{ referenceId?: string }>) {
      state.referenceId = payload.referenceId
    },
    setStatus(state, { payload }: PayloadAction<{ status?: EmailVerificationStatus }>) {
      state.status = payload.status
    },
  },
})

export const emailVerificationStore = emailVerification.reducer
export const emailVerificationActions = emailVerification.actions
