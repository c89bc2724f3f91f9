import { StepPage } from '@kuvo/feature-module-repayment'
import { KeyboardLayout } from '@kuvo/ui-components'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

/** Header and screen of a step, inside the safe area. */
export const SafeWrapper = ({ children }: { children: ReactNode }) => <StepPage>{children}</StepPage>

/** The same, clear of the keyboard. */
export const SafeKeyboardWrapper = ({ children }: { children: ReactNode }) => (
  <StepPage>
    <KeyboardLayout style={styles.whole}>{children}</KeyboardLayout>
  </StepPage>
)

const styles = StyleSheet.create({ whole: { flex: 1 } })
