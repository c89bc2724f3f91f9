/*
 * Frames a form with a header, a scrolling body and an optional footer. Two animated styles follow
 * the same keyboard height: one lifts the whole column, the other keeps the footer a little off
 * the keyboard. Props that aren't the children or the footer go to Header, except showNavigation,
 * which callers can't set.
 */
import { AuthLayoutStyles } from '@kuvo/feature-identity-verification'
import { WithDismissKeyboardView } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { Header } from './Header'

const CONTAINER_BOTTOM_PADDING = 40
const KEYBOARD_GAP = 16

interface LayoutProps extends Omit<ComponentProps<typeof Header>, 'showNavigation'> {
  children: ReactNode
  /** The action that stays in reach, just above the keyboard. */
  footer?: ReactNode
}

/** The frame of the forms: it moves with the keyboard, without waiting for the app’s own thread. */
export function Layout({ children, footer, ...header }: LayoutProps) {
  const styles = useStyles()
  // Negative while the keyboard is open.
  const { height } = useReanimatedKeyboardAnimation()
  // The keyboard's height replaces the resting padding and isn't added to it. Closed, 0 gives 40;
  // at -30 it is still 40; at -300 it is 300.
  const aboveKeyboard = useAnimatedStyle(() => ({ paddingBottom: Math.max(-height.get(), CONTAINER_BOTTOM_PADDING) }))
  // Grows only up to the gap: 0 when closed, 10 at -10 and 16 at -300, where the footer's content
  // ends 316 above the bottom.
  const gap = useAnimatedStyle(() => ({ paddingBottom: Math.min(-height.get(), KEYBOARD_GAP) }))
  return (
    <AuthLayoutStyles.ContainerNoPaddingBottom>
      <WithDismissKeyboardView style={styles.fill}>
        <Animated.View style={[styles.fill, aboveKeyboard]}>
          <AuthLayoutStyles.SafeArea />
          <Header {...header} />
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <AuthLayoutStyles.Wrapper>{children}</AuthLayoutStyles.Wrapper>
          </ScrollView>
          {footer ? <Animated.View style={[styles.footer, gap]}>{footer}</Animated.View> : null}
        </Animated.View>
      </WithDismissKeyboardView>
    </AuthLayoutStyles.ContainerNoPaddingBottom>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingTop: spacing[5], paddingBottom: spacing[4] },
  footer: { gap: spacing[3], paddingHorizontal: spacing[6] },
}))
