import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { BaseCard } from '../BaseCard/BaseCard'

type Box = ComponentProps<typeof View>

function Root({ style, ...rest }: Box) {
  return <BaseCard {...rest} style={[useStyles().card, style]} />
}

function Row({ style, ...rest }: Box) {
  return <View {...rest} style={[useStyles().row, style]} />
}

function Rows({ style, ...rest }: Box) {
  return <View {...rest} style={[useStyles().rows, style]} />
}

function Divider({ variant = 'solid' }: { variant?: 'solid' | 'dashed' }) {
  const styles = useStyles()
  return <View style={variant === 'dashed' ? styles.dashed : styles.solid} />
}

const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  card: { paddingHorizontal: theme.Spacing16, paddingVertical: theme.Spacing12, gap: theme.Spacing8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: theme.Spacing16 },
  rows: { gap: theme.Spacing8 },
  solid: { height: 1, backgroundColor: colors.neutral[200] },
  dashed: { borderBottomWidth: 1, borderStyle: 'dashed', borderColor: colors.neutral[200] },
}))

/** Amounts line by line: what it is on the left, how much on the right. */
export const SummaryCard = { Root, Row, Rows, Divider }
