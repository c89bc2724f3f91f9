/*
 * Draws a bar with a back button on the left and a close button on the right, each only when its
 * callback is given. The callbacks are called without the press event.
 */
import { Header as HeaderBar, IconName, NavigationButton } from '@kuvo/ui-components-mobile-legacy'
import { StyleSheet } from 'react-native'

interface HeaderProps {
  onBack?: () => void
  onClose?: () => void
}

/** Keeps its height when it has no buttons. */
export function Header({ onBack, onClose }: HeaderProps) {
  return (
    <HeaderBar.Root style={styles.apart}>
      <HeaderBar.LeftContent>
        {onBack && <NavigationButton icon={IconName.Left} onPress={() => onBack()} />}
      </HeaderBar.LeftContent>
      <HeaderBar.RightContent>
        {onClose && <NavigationButton icon={IconName.Close} onPress={() => onClose()} />}
      </HeaderBar.RightContent>
    </HeaderBar.Root>
  )
}

/**
 * Pushes the two sides to the ends of the bar, as there is no content in the middle to do so.
 */
const styles = StyleSheet.create({ apart: { justifyContent: 'space-between' } })
