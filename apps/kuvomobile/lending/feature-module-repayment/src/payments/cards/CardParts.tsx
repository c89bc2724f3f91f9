import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface PaymentCardProps {
  title: string
  children: ReactNode
}

export function PaymentCard({ title, children }: PaymentCardProps) {
  return (
    <View style={useStyles().card}>
      <Typography variant="TitleLgDefault" style={useStyles().title}>
        {title}
      </Typography>
      {children}
    </View>
  )
}

export type PaymentRow = [label: string, value: string, isLarge?: boolean]

export function PaymentRows({ rows }: { rows: PaymentRow[] }) {
  const styles = useStyles()
  return rows.map(([label, value, isLarge], index) => (
    <View key={label} style={[styles.row, index < rows.length - 1 && styles.apart]}>
      <Typography variant="BodySmDefault" color="ColorTextBaseDefault" style={styles.label}>
        {label}
      </Typography>
      <Typography variant={isLarge ? 'HeadlineSmDefault' : 'TitleSmDefault'}>{value}</Typography>
    </View>
  ))
}

const useStyles = makeStyles((theme) => ({
  card: {
    width: '100%',
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    borderRadius: theme.BorderRadiusRound12,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  title: { marginBottom: theme.Spacing12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  apart: { paddingBottom: theme.Spacing8, marginBottom: theme.Spacing8 },
  label: { flex: 1 },
}))
