/*
 * Wraps items into rows of two equal cells, each with its own padding.
 */
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface GridProps {
  items: ReactNode[]
  /** Around each cell: neighbours are twice as far apart. */
  spacing?: number
}

/** Cards in two columns. */
export function Grid({ items, spacing = 16 }: GridProps) {
  const styles = useStyles()
  // Padding counts within the 50%, so two cells fill a row exactly. Keys are positions: when items
  // are reordered, their state stays with the place.
  return (
    <View style={styles.grid}>
      {items.map((item, index) => (
        <View key={index} style={[styles.cell, { padding: spacing }]}>
          <View style={styles.block}>{item}</View>
        </View>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  grid: { width: '100%', flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%' },
  block: { flex: 1, borderRadius: theme.Spacing12 },
}))
