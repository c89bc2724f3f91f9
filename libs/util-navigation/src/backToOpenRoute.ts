import type { NavigationAction, NavigationState, Router, RouterConfigOptions } from '@react-navigation/native'

/** Routes that lie inside a screen, by the screen's name. That screen may lie inside another one. */
export type Inside = Record<string, readonly string[]>

/**
 * `navigate` to a route that is already on the stack goes back to it; the platform would push a second copy.
 * `push` and `{ pop: false }` still add one. A route that lies inside a screen, such as a tab, is found by its name too.
 * Of a route whose visits have ids of their own, an open one comes to the front: the way back leads through all others.
 */
export const backToOpenRoute =
  (inside: Inside = {}) =>
  <State extends NavigationState, Action extends NavigationAction>(
    original: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction: (state, action, options) =>
      original.getStateForAction(
        state,
        isOpenNavigate(action) ? withPop(withScreen(action, inside, state.routeNames), options) : action,
        options,
      ),
  })

const isOpenNavigate = ({ type, payload }: NavigationAction) =>
  type === 'NAVIGATE' && (payload as { pop?: boolean }).pop === undefined

const withPop = <Action extends NavigationAction>(action: Action, { routeGetIdList }: RouterConfigOptions) => ({
  ...action,
  payload: { ...action.payload, pop: !routeGetIdList[(action.payload as { name: string }).name] },
})

function withScreen<Action extends NavigationAction>(action: Action, inside: Inside, own: readonly string[]): Action {
  const { name: screen, params } = action.payload as { name: string; params?: object }
  const name = Object.keys(inside).find((outer) => inside[outer]?.includes(screen))
  // A tab and a stack may share their name: whoever names a screen in it means the stack.
  const isStack = own.includes(screen) && params && 'screen' in params
  if (!name || isStack) return action
  return withScreen({ ...action, payload: { ...action.payload, name, params: { screen, params } } }, inside, own)
}
