import { AppStorage } from '@kuvo/data-access-storage'
import { Envs } from '@kuvo/util-environment'
import type { ToggleMap } from './vocabulary'

const storageKey = 'TOGGLE_OVERRIDES'
const isAllowed = () => Envs.APP_ENV !== 'prod'
let overrides: ToggleMap = {}

/** What a developer has switched by hand. In a production build there is nothing of the kind. */
export const toggleOverrides = () => (isAllowed() ? overrides : {})

export async function loadToggleOverrides() {
  if (isAllowed()) overrides = JSON.parse((await AppStorage.getItem(storageKey)) ?? '{}')
}

/** Kept over restarts; without a value the flag is the service's again. */
export async function overrideToggle(name: string, value?: string) {
  if (!isAllowed()) return
  const { [name]: _, ...others } = overrides
  overrides = value === undefined ? others : { ...others, [name]: value }
  await AppStorage.setItem(storageKey, JSON.stringify(overrides))
}
