import type { createKuvoStackNavigator } from '@kuvo/util-navigation'
import type { ComponentType } from 'react'

/** Screens by their route: each component is fetched when its screen first opens, so write `() => MyScreen`. */
export type ScreenList = Partial<Record<string, () => ComponentType<never>>>

type Screen = ReturnType<typeof createKuvoStackNavigator>['Screen']

export const screensOf = (Screen: Screen, list: ScreenList) =>
  Object.entries(list).map(([name, getComponent]) => (
    <Screen key={name} name={name} getComponent={getComponent as unknown as () => ComponentType} />
  ))
