import { useKuvoNavigation } from '@kuvo/util-navigation'

export interface MenuOption {
  name: string
  /** The route that a press opens, unless it has an action of its own. */
  screen: string
  onPress?: () => void
  condition?: boolean
}

/** Makes the rows of a menu's section out of its options. */
export function useOptionsBuilder(labels: Record<string, string>) {
  const navigation = useKuvoNavigation()
  return {
    builderStacks: (options: readonly MenuOption[], index: number) => ({
      key: `settings-stack-${index}`,
      children: options
        .filter(({ condition }) => condition !== false)
        .map(({ name, screen, onPress }) => ({
          key: name,
          name: labels[name] ?? '',
          onPress: onPress ?? (() => navigation.navigate(screen)),
        })),
    }),
  }
}
