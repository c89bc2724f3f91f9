import type { createKuvoStackNavigator } from '@kuvo/util-navigation'
import type { ComponentType } from 'react'
import type { ScreenList } from './ScreenList'

type Screen = ReturnType<typeof createKuvoStackNavigator>['Screen']

export const screensOf = (Screen: Screen, list: ScreenList) =>
  Object.entries(list).map(([name, getComponent]) => (
    <Screen key={name} name={name} getComponent={getComponent as () => ComponentType} />
  ))
