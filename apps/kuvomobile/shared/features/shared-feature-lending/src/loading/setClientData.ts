import type { Dispatch } from '@reduxjs/toolkit'
import { type ClientData, lendingSlice } from '../state/lendingSlice'
import { type EligibilityConfig, eligibilityConfigMapper } from './eligibilityConfigMapper'

const { updateClientDataBulk, failLoad } = lendingSlice.actions

export type LoadedClient = Omit<ClientData, 'eligibilityConfig'> & { eligibilityConfig?: EligibilityConfig | null }

/** Takes in a client as loaded. An empty record stands for a failed load, and leaves what is known. */
export function setClientData(client: LoadedClient, dispatch: Dispatch) {
  if (Object.keys(client).length === 0) return dispatch(failLoad())
  return dispatch(
    updateClientDataBulk({ ...client, eligibilityConfig: eligibilityConfigMapper(client.eligibilityConfig ?? {}) }),
  )
}
