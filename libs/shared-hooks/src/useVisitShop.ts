import { useKuvoNavigation } from '@kuvo/util-navigation'
import { NavigationContainerRefContext, type NavigationState } from '@react-navigation/native'
import { use } from 'react'
import { openInShop } from './openInShop'

/**
 * For whoever looks at something in the shop in the middle of something else. The shop closes what lies over it: its way
 * back (`useLeaveInShop`) opens everything again as it was, with the same way back as before.
 */
export function useVisitShop() {
  const navigation = useKuvoNavigation()
  const container = use(NavigationContainerRefContext)

  function reopen(before: State) {
    const open = (isWhole: boolean) => container?.resetRoot(restored(before, container.getRootState(), isWhole))
    // Left and covered in one step, the shop's screen wouldn't learn that it has lost the focus.
    const stop = container?.addListener('state', () => {
      stop?.()
      open(true)
    })
    open(false)
  }
  return (screen: string, params?: object) => {
    const before = container?.getRootState()
    openInShop(navigation, screen, { ...params, onBack: () => before && reopen(before) })
  }
}

type State = NavigationState

/** What was in sight, over the rest as it is now; or the `whole`, but for tabs that nobody had visited before. */
const restored = (before: State, now: State | undefined, isWhole: boolean): State => ({
  ...before,
  routes: before.routes.map((route, index) => {
    const latest = now?.routes.find(({ key }) => key === route.key)
    if (!latest) return route
    if (!route.state || !(isWhole || index === before.index)) return latest
    return { ...route, state: restored(route.state as State, latest.state as State | undefined, isWhole) }
  }),
})
