import { ampli } from '@kuvo/data-access-analytics'
import type { NavigationState } from '@react-navigation/native'

/** From which tab somebody went to which; a press without a visit before it tells nothing. */
export function reportTabPress(state: NavigationState, pressed: { name: string }) {
  const last = state.history?.at(-1) as { key?: string } | undefined
  const current = state.routes.find(({ key }) => key === last?.key)?.name
  if (current) ampli.selectNavBar({ currentTab: current, selectedTab: pressed.name, screenName: current })
}
