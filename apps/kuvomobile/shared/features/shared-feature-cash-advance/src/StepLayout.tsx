import { OrchestratorScrollView } from '@kuvo/shared-feature-orchestrator-flow'
import { spacing } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface LayoutProps {
  children: ReactNode
  /** Stays in reach while the rest scrolls. */
  footer?: ReactNode
}

/** How a step lies in the journey, in its sheet as well as on a whole screen. */
export const StepLayout = ({ children, footer }: LayoutProps) => (
  <View style={styles.column}>
    <OrchestratorScrollView
      style={styles.column}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </OrchestratorScrollView>
    {footer && <View style={styles.footer}>{footer}</View>}
  </View>
)

const styles = StyleSheet.create({
  column: { flex: 1 },
  content: { flexGrow: 1, gap: spacing[7], paddingBottom: spacing[6] },
  footer: { gap: spacing[3], paddingTop: spacing[3] },
})
