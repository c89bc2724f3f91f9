/*
 * Draws a header bar with a single left arrow that returns to whichever screen came before, so it
 * names no route and fits wherever it's placed.
 */
import { Header as HeaderBar, IconName, NavigationButton } from '@kuvo/ui-components-mobile-legacy'
import { useKuvoNavigation } from '@kuvo/util-navigation'

/** The way back, and nothing else. */
export function Header() {
  const navigation = useKuvoNavigation()
  return (
    <HeaderBar.Root>
      <HeaderBar.LeftContent>
        <NavigationButton
          icon={IconName.Left}
          size="md"
          colorScheme="primary"
          variant="subtle"
          onPress={() => navigation.goBack()}
        />
      </HeaderBar.LeftContent>
    </HeaderBar.Root>
  )
}
