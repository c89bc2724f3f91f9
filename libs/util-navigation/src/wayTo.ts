import type { NavigationState, PartialState } from '@react-navigation/native'

/** The routes that lead to this one, the outermost first; nothing when no open navigator knows it. */
export function wayTo(
  name: string,
  { routeNames, routes }: NavigationState | PartialState<NavigationState>,
): string[] | undefined {
  if (routeNames?.includes(name)) return [name]
  for (const route of routes) {
    const inner = route.state && wayTo(name, route.state)
    if (inner) return [route.name, ...inner]
  }
}

interface Target {
  name: string
  params: Record<string, unknown> | undefined
  path?: string
}

/**
 * As navigation takes it: every route but the last gets the next one as its screen, the last gets the parameters, and
 * the link that names it as its `path`.
 */
export function toTarget([name = '', ...inner]: string[], params?: Record<string, unknown>, path?: string): Target {
  if (inner.length === 0) return { name, params, ...(path && { path }) }
  const { name: screen, ...own } = toTarget(inner, params, path)
  return { name, params: { screen, ...own } }
}
