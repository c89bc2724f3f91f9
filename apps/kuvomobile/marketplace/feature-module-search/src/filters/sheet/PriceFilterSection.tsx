/*
 * Lets a price be set through two amount fields or a credit chip. Both ways end in change, which
 * sends the minimum and the maximum together, and what is shown is read back from the filters.
 * Edits in a field are marked as typing; when the field loses focus, order puts the ends the right
 * way round.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { FilterKey, type SearchFilter } from '@kuvo/shared-state'
import { ChipFilters, ChipFilterVariant, useAmountField } from '@kuvo/ui-components'
import { BottomSheetInput } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { chosenPriceIn, lendingProductOf } from '../creditPrices'
import { useLendingData } from '../LendingDataContext'
import { useCreditOptions } from '../useCreditOptions'
import type { PriceRange } from '../values'
import type { ChangeList } from './changeList'

interface PriceFilterSectionProps {
  priceRange?: PriceRange | null
  filters: SearchFilter[]
  /** While somebody writes an amount, nobody asks for each digit of it. */
  onFiltersChange: (changes: ChangeList, isTyping?: boolean) => void
}

/** From one amount to another, or what a credit reaches. */
export function PriceFilterSection({ priceRange, filters, onFiltersChange }: PriceFilterSectionProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.price' })
  const styles = useStyles()
  const credits = useCreditOptions()
  // Worked out from the filters and the lending data at each render, not remembered from a press,
  // so editing an amount can change which chip is active.
  const credit = lendingProductOf(filters, useLendingData())
  const chosen = chosenPriceIn(filters)

  // Both ends go out each time, so an end that is left out is cleared, not kept: { from: 500 }
  // sends '500' and ''. That is why the fields spread chosen before their own end, and why
  // pressing the active chip passes {} to clear the price. An amount of 0 becomes '' too.
  function change({ from, to }: { from?: number; to?: number }, isTyping = false) {
    const textOf = (amount?: number) => (amount ? String(amount) : '')
    const changes = [
      { key: FilterKey.MIN_PRICE, value: textOf(from) },
      { key: FilterKey.MAX_PRICE, value: textOf(to) },
    ]
    onFiltersChange(changes, isTyping)
  }
  /** Whoever writes the ends the other way round means what lies between them. */
  function order() {
    // This waits for blur because a half-written amount may look reversed: on the way to 1500, the
    // upper field holds 1 while the lower one says 200. Ends of 900 and 300 go out as 300 and 900.
    // If either end is missing or 0, nothing is sent.
    const { from, to } = chosen
    if (from && to && from > to) change({ from: to, to: from })
  }

  return (
    <View style={styles.section}>
      <View style={styles.fields}>
        <PriceField
          label={t('from')}
          bound={priceRange?.minPrice}
          amount={chosen.from}
          onChange={(from) => change({ ...chosen, from }, true)}
          onEnd={order}
        />
        <PriceField
          label={t('to')}
          bound={priceRange?.maxPrice}
          amount={chosen.to}
          onChange={(to) => change({ ...chosen, to }, true)}
          onEnd={order}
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
  amount?: number
  onChange: (amount: number) => void
  onEnd: () => void
}

/**
 * The props after the spread win over those of the same name from useAmountField. A bound that is
 * missing or 0 leaves the placeholder blank.
 */
const PriceField = ({ label, bound, amount, onChange, onEnd }: PriceFieldProps) => (
  <BottomSheetInput
    {...useAmountField(amount, onChange)}
    label={label}
    placeholder={bound ? formatCurrency(bound) : ''}
    keyboardType="number-pad"
    returnKeyType="done"
    onBlur={onEnd}
  />
)

const useStyles = makeStyles((theme) => ({
  section: { gap: theme.Spacing24 },
  fields: { gap: theme.Spacing16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.Spacing8 },
}))
