import type { NavigationState, PartialState } from '@react-navigation/native'

/** A screen by the names that lead to it, the outermost first, and its parameters. */
export interface Route {
  names: string[]
  params?: Record<string, unknown>
}

/** As navigation takes it: a group of screens gets the name and the parameters of its screen. */
export function toNested({ names: [screen = '', ...inner], params }: Route): {
  screen: string
  params?: Record<string, unknown>
} {
  return { screen, params: inner.length > 0 ? toNested({ names: inner, params }) : params }
}

export function fromNested(screen: string, params?: Record<string, unknown>): Route {
  if (typeof params?.screen !== 'string') return { names: [screen], params }
  const inner = fromNested(params.screen, params.params as Record<string, unknown> | undefined)
  return { ...inner, names: [screen, ...inner.names] }
}

/** The whole way to a route from the root, if one of the open navigators holds it or one of its groups. */
export function findRoute({ names, params }: Route, state: NavigationState): Route | undefined {
  for (let first = names.length - 1; first >= 0; first--) {
    const way = wayTo(names[first] ?? '', state)
    if (way) return { names: [...way, ...names.slice(first)], params }
  }
}

function wayTo(
  name: string,
  { routeNames, routes }: NavigationState | PartialState<NavigationState>,
): string[] | undefined {
  if (routeNames?.includes(name)) return []
  for (const route of routes) {
    const inner = route.state && wayTo(name, route.state)
    if (inner) return [route.name, ...inner]
  }
}
