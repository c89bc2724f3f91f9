import { HttpClient } from '@kuvo/data-access-request-client'
import { Envs } from '@kuvo/util-environment'

export type StoreVersion = { version: string; url: string }

/** The newest version in the Android store, which tells it only inside its page. */
export async function getStoreVersion(): Promise<StoreVersion> {
  const url = Envs.PLAY_STORE_ANDROID_URL
  const page = await HttpClient.get<string>(`${url}&hl=es&gl=CO`)
  const version = /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(page)?.[1]
  if (!version) throw new Error('The store page names no version')
  return { version, url }
}
