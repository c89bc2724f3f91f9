import { makeStyles, textStyleOf } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { Text, View, type ViewProps } from 'react-native'

export function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles()
  return (
    <View style={styles.section}>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  )
}

export function Row({ style, ...rest }: ViewProps) {
  const styles = useStyles()
  return <View style={[styles.row, style]} {...rest} />
}

export function Note({ children }: { children: string }) {
  const styles = useStyles()
  return <Text style={styles.note}>{children}</Text>
}

const useStyles = makeStyles(({ uiKit: { colors, fontSize, spacing } }) => ({
  section: { gap: spacing[3] },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing[4] },
  title: { ...textStyleOf(fontSize.titleSection), color: colors.neutral[900] },
  note: { ...textStyleOf(fontSize.legal), color: colors.neutral[600], textAlign: 'center' },
}))
