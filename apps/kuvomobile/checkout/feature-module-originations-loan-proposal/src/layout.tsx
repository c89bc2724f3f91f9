import { OrchestratorScrollView } from '@kuvo/shared-feature-orchestrator-flow'
import { spacing } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

export const ScrollWrapper = ({ scrollable, children }: { scrollable?: boolean; children: ReactNode }) =>
  scrollable ? (
    <OrchestratorScrollView
      showsVerticalScrollIndicator={false}
      style={styles.fill}
      contentContainerStyle={styles.content}
    >
      {children}
    </OrchestratorScrollView>
  ) : (
    <View style={styles.fill}>{children}</View>
  )

export const ContentWrapper = ({ children }: { children: ReactNode }) => <View style={styles.column}>{children}</View>

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: spacing[6] },
  column: { flex: 1, gap: spacing[7] },
})
