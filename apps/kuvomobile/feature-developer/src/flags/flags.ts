import {
  CONSUMER_PLATFORM_FEATURE_TOGGLES,
  DEPOSITS_FEATURE_TOGGLES,
  getAllToggles,
  getToggleWithConfig,
  IDENTITY_FEATURE_TOGGLES,
  LENDING_FEATURE_TOGGLES,
  QUICK_PAY_FEATURE_TOGGLES,
  SERVICING_FEATURE_TOGGLES,
  SHOP_FEATURE_TOGGLES,
  toggleOverrides,
} from '@kuvo/data-access-feature-toggle'

export interface Flag {
  name: string
  /** None when the service doesn't know the flag: each reader has a default. */
  treatment?: string
  config?: string
  isSwitchedByHand: boolean
}

const groups: Record<string, Record<string, string>> = {
  Identity: IDENTITY_FEATURE_TOGGLES,
  Lending: LENDING_FEATURE_TOGGLES,
  Shop: SHOP_FEATURE_TOGGLES,
  'Quick pay': QUICK_PAY_FEATURE_TOGGLES,
  Deposits: DEPOSITS_FEATURE_TOGGLES,
  Servicing: SERVICING_FEATURE_TOGGLES,
  'Consumer platform': CONSUMER_PLATFORM_FEATURE_TOGGLES,
}
const grouped = new Set(Object.values(groups).flatMap((names) => Object.values(names)))
// It closes the whole app: on a phone, nobody could come back here to open it again.
const unswitchable = ['isOnMaintenanceREVAMP']

/** All flags by the team that owns them, as they read now. */
export function readFlags(): [group: string, flags: Flag[]][] {
  const treatments = getAllToggles()
  const overrides = toggleOverrides()
  const flagOf = (name: string): Flag => {
    const config = getToggleWithConfig<unknown>(name, undefined)
    return {
      name,
      treatment: treatments[name] === undefined ? undefined : String(treatments[name]),
      config: config ? JSON.stringify(config, null, 2) : undefined,
      isSwitchedByHand: name in overrides,
    }
  }
  const others = Object.keys(treatments).filter((name) => !grouped.has(name) && !unswitchable.includes(name))
  return [...Object.entries(groups), ['Others', others] as const].map(([group, names]) => [
    group,
    Object.values(names).sort().map(flagOf),
  ])
}
