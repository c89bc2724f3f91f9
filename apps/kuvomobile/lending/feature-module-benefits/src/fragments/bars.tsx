/*
 * Draws the ways out of a benefit's page: a bar with a back arrow, clear or on a solid ground, and
 * a button that closes from the corner. Both buttons call the page's own handler if there is one
 * and the usual back navigation if not. The solid bar wraps the clear one, so their measures stay
 * the same.
 */
import { useBackNavigation } from '@kuvo/shared-feature-lending'
import { NavigationButton } from '@kuvo/ui-components-mobile-legacy'
import { Icon, NavButton, type NavButtonProps } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface NavBarProps {
  handleBack?: () => void
}

/** Lies over a header that has a ground of its own. */
export function NavBarGradient({ handleBack }: NavBarProps) {
  // Called even if a handler was passed, because hooks can't depend on a condition; which of the
  // two runs is settled at the press.
  const back = useBackNavigation()
  // The inset becomes padding inside the bar, so the solid ground of NavBar also fills the strip
  // behind the status bar.
  const { top } = useSafeAreaInsets()
  const styles = useStyles()
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <NavigationButton icon="left" size="sm" variant="ghost" onPress={() => (handleBack ?? back.handleBack)()} />
    </View>
  )
}

export function NavBar(props: NavBarProps) {
  return (
    <View style={useStyles().solid}>
      <NavBarGradient {...props} />
    </View>
  )
}

/**
 * The icon and the press are fixed by the component and can't be passed. A caller may still
 * replace the label, since the other props are spread after it.
 */
interface CloseButtonProps extends Omit<NavButtonProps, 'icon' | 'onPress'> {
  handleClose?: () => void
}

/** In the top right corner, above everything else. */
export function CloseButton({ handleClose, ...rest }: CloseButtonProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.common' })
  const { handleBack } = useBackNavigation()
  const styles = useStyles()
  return (
    <View style={styles.corner}>
      <NavButton.Ghost
        accessibilityLabel={t('close')}
        {...rest}
        icon={<Icon name="close" color="interactive" size={24} />}
        onPress={() => (handleClose ?? handleBack)()}
      />
    </View>
  )
}

/**
 * `zIndex` keeps the corner above siblings drawn after it, which would otherwise cover the button
 * and take its presses.
 */
const useStyles = makeStyles((theme) => ({
  bar: { minHeight: 56, justifyContent: 'center', paddingHorizontal: theme.Spacing16 },
  solid: { backgroundColor: theme.ColorBackgroundBaseStrong },
  corner: { zIndex: 1, flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: theme.Spacing16 },
}))
