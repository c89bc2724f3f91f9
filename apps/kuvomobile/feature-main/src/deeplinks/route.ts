import { FeatureModuleDepositsAccountRoutes, wayTo } from '@kuvo/util-navigation'
import type { NavigationState } from '@react-navigation/native'

/** A screen by the names that lead to it, the outermost first, and its parameters. */
export interface Route {
  names: string[]
  params?: Record<string, unknown>
}

/** From the form in which a redirection is kept: a group of screens with the name and parameters of its screen. */
export function fromNested(screen: string, params?: Record<string, unknown>): Route {
  if (typeof params?.screen !== 'string') return { names: [screen], params }
  const inner = fromNested(params.screen, params.params as Record<string, unknown> | undefined)
  return { ...inner, names: [screen, ...inner.names] }
}

/** The whole way to a route from the root, if one of the open navigators holds it or one of its groups. */
export function findRoute({ names, params }: Route, state: NavigationState): Route | undefined {
  // Alone it means the savings page at its pockets; their stack has the same name.
  const isPage = names.at(-1) === FeatureModuleDepositsAccountRoutes.POCKETS
  for (let first = names.length - (isPage ? 2 : 1); first >= 0; first--) {
    const way = wayTo(names[first] ?? '', state)
    if (way) return { names: [...way, ...names.slice(first + 1)], params }
  }
}
