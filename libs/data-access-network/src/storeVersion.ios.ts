/*
 * Asks the iOS store's public look-up service for the app by its id and gives the version with the
 * configured store link.
 */
import { HttpClient } from '@kuvo/data-access-request-client'
import { Envs } from '@kuvo/util-environment'
import type { StoreVersion } from './storeVersion'

type Answer = { results: { version: string }[] }

/** The newest version in the iOS store. */
export async function getStoreVersion(): Promise<StoreVersion> {
  const answer = await HttpClient.get<Answer>(`https://itunes.apple.com/lookup?country=CO&id=${Envs.APPLE_APP_ID}`)
  // An unknown id gives an empty list, so the version is undefined and the next line throws.
  const version = answer.results[0]?.version
  if (!version) throw new Error('The store doesn’t know the app')
  return { version, url: Envs.APP_STORE_IOS_URL }
}
