/*
 * Lays out a card of rows from parts that can be used singly, with `Details` as the ready-made
 * form for plain label and value pairs. `Details` is itself built from `Rows`, `Row` and
 * `Divider`, so a change to those shows there too. In the parts that take a `style`, the caller's
 * comes last and wins.
 */
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentProps, Fragment } from 'react'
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

/**
 * The solid line is a filled box of height 1. A background can't be dashed, so the other variant
 * draws a bottom border instead.
 */
function Divider({ variant = 'solid' }: { variant?: 'solid' | 'dashed' }) {
  const styles = useStyles()
  return <View style={variant === 'dashed' ? styles.dashed : styles.solid} />
}

/** Rows that only tell something. What isn't known has none. */
function Details({ rows }: { rows: readonly (readonly [label: string, value?: string | null])[] }) {
  // Rows without a value, an empty string included, are filtered out before the mapping, so
  // `index` counts only what is shown: of a first row with null and a second with '5', the second
  // gets index 0 and no line above it. Labels serve as keys and must differ.
  const styles = useStyles()
  return (
    <Rows>
      {rows
        .filter(([, value]) => value)
        .map(([label, value], index) => (
          <Fragment key={label}>
            {index > 0 && <Divider />}
            <Row style={styles.detail}>
              <Text.Body variant="large" intensity="600" style={styles.label}>
                {label}
              </Text.Body>
              <Text.Title variant="body" align="right" style={styles.value}>
                {value}
              </Text.Title>
            </Row>
          </Fragment>
        ))}
    </Rows>
  )
}

/**
 * In a detail row the label takes at most 55% of the width and wraps beyond that; the value fills
 * the rest and is aligned right.
 */
const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  card: { paddingHorizontal: theme.Spacing16, paddingVertical: theme.Spacing12, gap: theme.Spacing8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: theme.Spacing16 },
  rows: { gap: theme.Spacing8 },
  detail: { minHeight: 40 },
  label: { maxWidth: '55%' },
  value: { flex: 1 },
  solid: { height: 1, backgroundColor: colors.neutral[200] },
  dashed: { borderBottomWidth: 1, borderStyle: 'dashed', borderColor: colors.neutral[200] },
}))

/** Amounts line by line: what it is on the left, how much on the right. */
export const SummaryCard = { Root, Row, Rows, Divider, Details }
