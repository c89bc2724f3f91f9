import type { NavigationAction, NavigationState, Router } from '@react-navigation/native'

/**
 * `navigate` to a route that is already on the stack goes back to it; the platform would push a second copy.
 * `push` and `{ pop: false }` still add one.
 */
export function backToOpenRoute<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction: (state, action, options) =>
      original.getStateForAction(state, isOpenNavigate(action) ? withPop(action) : action, options),
  }
}

const isOpenNavigate = ({ type, payload }: NavigationAction) =>
  type === 'NAVIGATE' && (payload as { pop?: boolean }).pop === undefined

const withPop = <Action extends NavigationAction>(action: Action) => ({
  ...action,
  payload: { ...action.payload, pop: true },
})
