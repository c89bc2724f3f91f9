import { ampli } from '@kuvo/data-access-analytics'
import { Touchable } from '@kuvo/ui-components'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { TouchArea } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { View } from 'react-native'
import { TRANSACTION_FILTER, type TransactionFilter } from './transactionFilters'

const filters: [label: string, value: TransactionFilter][] = [
  ['Todas', null],
  ['Compras', TRANSACTION_FILTER.PURCHASES],
  ['Pagos', TRANSACTION_FILTER.PAYMENT],
]

interface FiltersProps {
  onFilterChange: (filter: TransactionFilter) => void
}

export function Filters({ onFilterChange }: FiltersProps) {
  const [selected, setSelected] = useState<TransactionFilter>(null)
  const styles = useStyles()

  function select(value: TransactionFilter) {
    ampli.selectFilterTransactions({ transactionType: value ?? 'ALL' })
    setSelected(value)
    onFilterChange(value)
  }

  return (
    <View style={styles.row}>
      {filters.map(([label, value]) => {
        const isActive = value === selected
        return (
          <Touchable
            key={label}
            aria-selected={isActive}
            onPress={() => select(value)}
            style={[styles.chip, isActive && styles.active]}
          >
            <TouchArea />
            <Typography variant="ActionSmDefault" color={isActive ? 'ColorTextPrimaryDefault' : 'ColorTextBaseDefault'}>
              {label}
            </Typography>
          </Touchable>
        )
      })}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', gap: theme.Spacing8 },
  chip: {
    paddingHorizontal: theme.Spacing16,
    paddingVertical: theme.Spacing8,
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    borderRadius: theme.BorderRadiusRoundFull,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  active: { borderColor: theme.ColorBackgroundPrimaryDefault },
}))
