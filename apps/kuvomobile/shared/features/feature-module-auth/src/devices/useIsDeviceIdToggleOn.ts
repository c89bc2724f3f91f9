import { ampli } from '@kuvo/data-access-analytics'
import { getToggleWithConfig } from '@kuvo/data-access-feature-toggle'
import { useSelector } from 'react-redux'
import type { AppState } from '../types'

export const DeviceIdToggleState = { ON: 'on', OFF: 'off' } as const

type Options = { toggleName: string; defaultState?: (typeof DeviceIdToggleState)[keyof typeof DeviceIdToggleState] }

/** A rollout by phone: the flag lists the last characters of the device ids for which it is on. */
export function useIsDeviceIdToggleOn({ toggleName, defaultState = DeviceIdToggleState.OFF }: Options) {
  // Memoised, identifier and flag would be read once.
  'use no memo'
  const appVersionUser = useSelector((state: AppState) => state.main.appVersion.appVersionUser)
  const lastCharacter = ampli.client.getDeviceId()?.at(-1) ?? '0'
  const configuration = getToggleWithConfig<unknown>(toggleName, defaultState, { appVersionUser })
  return { isToggleOn: () => isOnFor(lastCharacter, configuration) }
}

function isOnFor(character: string, configuration: unknown) {
  const { on } = (configuration ?? {}) as { on?: unknown }
  return Array.isArray(on) && on.includes(character)
}
