import { OrchestratorScrollView } from '@kuvo/shared-feature-orchestrator-flow'
import { spacing } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

export const ScrollWrapper = ({ scrollable, children }: { scrollable?: boolean; children: ReactNode }) =>
  scrollable ? (
    <OrchestratorScrollView
      showsVerticalScrollIndicator={false}
      style={styles.scroller}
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
  // A scroller cuts off what hangs out of it: marks and shadows get some room.
  scroller: { flex: 1, marginHorizontal: -spacing[2] },
  content: { flexGrow: 1, paddingBottom: spacing[6], paddingHorizontal: spacing[2] },
  column: { flex: 1, gap: spacing[7] },
})
