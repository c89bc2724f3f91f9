import { Text } from '@kuvo/ui-kit'
import { spacing } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'

export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text.Title variant="section">{title}</Text.Title>
      {children}
    </View>
  )
}

export function Row({ style, ...rest }: ViewProps) {
  return <View style={[styles.row, style]} {...rest} />
}

export function Note({ children }: { children: string }) {
  return (
    <Text.Legal intensity="weak" align="center">
      {children}
    </Text.Legal>
  )
}

const styles = StyleSheet.create({
  section: { gap: spacing[3] },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing[4] },
})
