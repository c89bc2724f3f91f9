/*
 * Lets people type a price range or take it from a credit chip, and reports both as changes to the
 * minimum and maximum price filters. The choice itself isn't kept here: it is read from the
 * filters, so it shows only once the parent passes the new ones down. Just the amount being typed
 * lives in PriceField, until blur or submit.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { FilterKey, type SearchFilter } from '@kuvo/shared-state'
import { ChipFilters, ChipFilterVariant, useAmountField } from '@kuvo/ui-components'
import { BottomSheetInput } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { chosenPriceIn, lendingProductOf } from '../creditPrices'
import { useLendingData } from '../LendingDataContext'
import { useCreditOptions } from '../useCreditOptions'
import type { PriceRange } from '../values'
import type { ChangeList } from './changeList'

interface PriceFilterSectionProps {
  /**
   * Serves only as the placeholders of the two fields; it doesn't limit what can be typed.
   */
  priceRange?: PriceRange | null
  filters: SearchFilter[]
  onFiltersChange: (changes: ChangeList) => void
}

/** From one amount to another, or what a credit reaches. */
export function PriceFilterSection({ priceRange, filters, onFiltersChange }: PriceFilterSectionProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.price' })
  const styles = useStyles()
  const credits = useCreditOptions()
  // The active chip follows from the filters too. Pressing it again calls change with no ends,
  // which clears both.
  const credit = lendingProductOf(filters, useLendingData())
  const chosen = chosenPriceIn(filters)

  // Reports both ends together, so callers spread the chosen ones and replace one. From 500 to 100
  // becomes 100 to 500; with one end open there is nothing to swap.
  function change({ from, to }: { from?: number; to?: number }) {
    // Whoever writes the ends the other way round means what lies between them.
    const [low, high] = from && to && from > to ? [to, from] : [from, to]
    const textOf = (amount?: number) => (amount === undefined ? '' : String(amount))
    onFiltersChange([
      { key: FilterKey.MIN_PRICE, value: textOf(low) },
      { key: FilterKey.MAX_PRICE, value: textOf(high) },
    ])
  }

  return (
    <View style={styles.section}>
      <View style={styles.fields}>
        <PriceField
          key={`from-${chosen.from}`}
          label={t('from')}
          bound={priceRange?.minPrice}
          amount={chosen.from}
          onChange={(from) => change({ ...chosen, from })}
        />
        <PriceField
          key={`to-${chosen.to}`}
          label={t('to')}
          bound={priceRange?.maxPrice}
          amount={chosen.to}
          onChange={(to) => change({ ...chosen, to })}
        />
      </View>
      {credits.length > 0 && (
        <View style={styles.chips}>
          {credits.map(({ option, prices }) => (
            <ChipFilters
              key={option}
              variant={ChipFilterVariant.PRICE}
              label={t(`chips.${option}`)}
              isActive={credit === option}
              onPress={() => change(credit === option ? {} : prices)}
            />
          ))}
        </View>
      )}
    </View>
  )
}

interface PriceFieldProps {
  label: string
  /** The end of what was found. */
  bound?: number
  /**
   * Undefined while this end is open.
   */
  amount?: number
  onChange: (amount?: number) => void
}

/** Asks for new results once somebody has written the whole amount. */
function PriceField({ label, bound, amount, onChange }: PriceFieldProps) {
  // The amount is read only on mounting. The parent's key contains it, so a new amount, say from a
  // chip, mounts the field afresh.
  const [typed, setTyped] = useState(amount ?? 0)
  const field = useAmountField(typed, setTyped)
  const commit = () => {
    // Zero and no amount count as the same, so leaving an untouched field reports nothing.
    // Emptying one that held 500 reports undefined, which opens that end.
    if (typed !== (amount ?? 0)) onChange(typed || undefined)
  }
  return (
    <BottomSheetInput
      {...field}
      label={label}
      placeholder={bound ? formatCurrency(bound) : ''}
      keyboardType="number-pad"
      returnKeyType="done"
      onBlur={commit}
      onSubmitEditing={commit}
    />
  )
}

const useStyles = makeStyles((theme) => ({
  section: { gap: theme.Spacing24 },
  fields: { gap: theme.Spacing16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.Spacing8 },
}))
