import { Envs } from './Envs.ts'
import { Installation } from './Installation.ts'

// The app does without these.
const optional = new Set([
  'VTEX_PAYMENTS_URL',
  'SPRIG_ENVIRONMENT_ID',
  'SCROLL_BANNERS',
  'SANDBOX_URL',
  'FAKE_ACCOUNTS',
] satisfies (keyof typeof Envs | keyof typeof Installation)[] as string[])

/** Stops a production build that lacks a value, before anybody installs it. */
export function checkEnvironment(build: Record<string, string | undefined>) {
  if (build.EXPO_PUBLIC_APP_ENV !== 'prod') return
  const missing = Object.keys({ ...Envs, ...Installation })
    .filter((key) => !optional.has(key))
    .map((key) => `EXPO_PUBLIC_${key}`)
    .filter((name) => !build[name]?.trim())
  if (missing.length > 0) throw new Error(`A production build needs a value for ${missing.join(', ')}.`)
}
