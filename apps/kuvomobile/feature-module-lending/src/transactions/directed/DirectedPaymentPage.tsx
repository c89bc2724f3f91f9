/*
 * Frames whatever content it is given as one page: a step page outside, a keyboard layout filling
 * it, and a small header on top whose back button goes back in the navigation.
 */
import { KeyboardLayout, NavigationHeader } from '@kuvo/ui-components'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { StepPage } from '../../repayment/wizard/StepPage'

/** In the looks of the repayment, which follows. */
export function DirectedPaymentPage({ children }: { children: ReactNode }) {
  const navigation = useKuvoNavigation()
  return (
    <StepPage>
      <KeyboardLayout style={styles.whole}>
        <NavigationHeader size="sm" handleBack={navigation.goBack} />
        {children}
      </KeyboardLayout>
    </StepPage>
  )
}

const styles = StyleSheet.create({ whole: { flex: 1 } })
