import type { QueryClient } from '@tanstack/react-query'
import type { AppDispatch } from '../types'

/** Writes a loaded record into the app store. */
export type DataWriter = (record: Record<string, unknown>, dispatch: AppDispatch) => void

type Configuration = {
  /** Emptied by every logout. */
  queryClient?: QueryClient
  /** Where a login puts what it loads of a client, or of a person with a pre-approval. */
  setClientData: DataWriter
  setProspectData: DataWriter
}

let configuration: Configuration = { setClientData: () => {}, setProspectData: () => {} }

/** The app hands in what belongs to other features. */
export function configureAuth(given: Partial<Configuration>) {
  configuration = { ...configuration, ...given }
}

export const getAuthConfiguration = () => configuration

type Clear = () => unknown

const clearings = new Set<Clear>()

/** Registers what else a logout clears: data of the person that neither the store nor the query cache holds. */
export function onLogout(clear: Clear) {
  clearings.add(clear)
  return () => {
    clearings.delete(clear)
  }
}

export const getLogoutClearings = () => [...clearings]
