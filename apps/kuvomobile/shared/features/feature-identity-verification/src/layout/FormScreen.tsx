import { WithDismissKeyboardView } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { AuthLayoutStyles } from './AuthLayoutStyles'
import { ScreenHeader, type ScreenHeaderProps } from './ScreenHeader'

const FOOT = 40
const KEYBOARD_GAP = 16

interface FormScreenProps extends ScreenHeaderProps {
  children: ReactNode
  /** What stays in reach, just above the keyboard. */
  footer?: ReactNode
}

/** A form that keeps clear of the keyboard, in step with the keyboard's own movement. */
export function FormScreen({ children, footer, ...header }: FormScreenProps) {
  const styles = useStyles()
  // Negative while the keyboard is open.
  const { height } = useReanimatedKeyboardAnimation()
  const aboveKeyboard = useAnimatedStyle(() => ({ paddingBottom: Math.max(-height.get() + KEYBOARD_GAP, FOOT) }))
  return (
    <AuthLayoutStyles.ContainerNoPaddingBottom>
      <WithDismissKeyboardView style={styles.fill}>
        <Animated.View style={[styles.fill, aboveKeyboard]}>
          <AuthLayoutStyles.SafeArea />
          <ScreenHeader {...header} />
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            {children}
          </ScrollView>
          {footer}
        </Animated.View>
      </WithDismissKeyboardView>
    </AuthLayoutStyles.ContainerNoPaddingBottom>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: spacing[6], paddingTop: spacing[5], paddingBottom: spacing[4] },
}))
