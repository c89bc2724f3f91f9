/*
 * Shows the price filter: radio buttons for the credits somebody can use, if there are any, and a
 * slider below them. Both ways lead to the same selected price, which the parent owns. A press on
 * a button sets the option and its prices, which the slider then shows; moving the slider switches
 * the option back to the free range.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ContainedRadioButton } from '../controls/ContainedRadioButton'
import { FilterPriceSlider } from '../controls/FilterPriceSlider'
import type { PriceOption } from '../creditPrices'
import { useLendingData } from '../LendingDataContext'
import { useCreditOptions } from '../useCreditOptions'
import { useFiltersPriceSection } from '../useFiltersPriceSection'
import type { PriceRange } from '../values'
import { boundsOf } from './usePriceSection'

interface FiltersPriceSectionProps {
  /** The slider's ends as its person left them. */
  lowValue: number
  /**
   * Also the upper price for a credit line whose balance is 0: with the slider's end at 80,000,
   * that option selects up to 80,000.
   */
  highValue: number
  /**
   * What the slider's bounds are derived from, as against the selection in the next prop.
   */
  priceRange: PriceRange
  /**
   * Just its selection is read here; while there is none, the slider falls back to the two ends
   * above.
   */
  priceSelected: PriceRange
  priceSelectedOption: PriceOption
  setPriceSelected: (price: PriceRange) => void
  setPriceSelectedOption: (option: PriceOption) => void
  /**
   * Gets both ends on each change of the slider. The section sets no price of its own then, so the
   * parent has to do it.
   */
  handleSliderChange: (from: number, to: number) => void
}

/** By what one's credit reaches, or between two amounts. */
export function FiltersPriceSection({
  lowValue,
  highValue,
  priceRange,
  priceSelected,
  priceSelectedOption,
  setPriceSelected,
  setPriceSelectedOption,
  handleSliderChange,
}: FiltersPriceSectionProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.price' })
  const styles = useStyles()
  const lendingData = useLendingData()
  const credits = useCreditOptions()
  // Their distance sets the slider's step as well. From 1,000 to 100,000 it is 99,000, whose
  // logarithm is rounded down to 4; less 2 gives 10 ** 2, a step of 100. A distance of 0 is taken
  // as 1 and gives a step of 1, as the logarithm of 0 would be no use.
  const bounds = boundsOf(priceRange)
  // Gets the slider's ends along with the bounds, because the free range selects exactly those
  // ends: 20,000 and 80,000 give a selection from 20,000 to 80,000.
  const { handleRadioButtonPress } = useFiltersPriceSection({
    lowValue,
    highValue,
    priceRange: bounds,
    lendingData,
    setPriceSelected,
    setPriceSelectedOption,
  })
  // What the slider shows is what is applied.
  const { from, to } = priceSelected.selected ?? { from: lowValue, to: highValue }
  // Keeps the order of the credits, which becomes the order of the buttons. The free range is no
  // key in it, so its button shows no amount.
  const amounts = new Map<PriceOption, number>(credits.map(({ option, amount }) => [option, amount]))
  // The free range is a choice just beside a credit. Without one the list stays empty, which hides
  // the buttons and picks the shorter description.
  const options: PriceOption[] = credits.length > 0 ? [...amounts.keys(), 'range'] : []
  return (
    <View style={styles.section}>
      <View>
        <Text.Title variant="subsection" role="heading">
          {t('title')}
        </Text.Title>
        <Text.Body>{t(options.length > 0 ? 'description-with-credit' : 'description')}</Text.Body>
      </View>
      {options.length > 0 && (
        <View role="radiogroup" style={styles.options}>
          {options.map((option) => (
            <ContainedRadioButton
              key={option}
              label={t(`options.${option}`)}
              value={option === priceSelectedOption}
              onPress={() => handleRadioButtonPress(option)}
            >
              {amounts.has(option) && (
                <Text.Legal style={styles.amount}>
                  {t('available', { amount: formatCurrency(amounts.get(option) ?? 0) })}
                </Text.Legal>
              )}
            </ContainedRadioButton>
          ))}
        </View>
      )}
      <View style={styles.slider}>
        <FilterPriceSlider
          min={bounds.minPrice}
          max={bounds.maxPrice}
          low={from}
          high={to}
          step={stepOf(bounds.maxPrice - bounds.minPrice)}
          onChange={(low, high) => {
            // Amounts set by hand no longer belong to a credit, so its button must not stay
            // marked.
            setPriceSelectedOption('range')
            handleSliderChange(low, high)
          }}
        />
      </View>
    </View>
  )
}

/** Round amounts, in some hundred steps. */
const stepOf = (range: number) => 10 ** Math.max(0, Math.floor(Math.log10(range || 1)) - 2)

const useStyles = makeStyles((theme) => ({
  section: { gap: theme.Spacing16 },
  options: { gap: theme.Spacing8 },
  // Below the option's words, not below its mark.
  amount: { width: '100%', paddingLeft: 32 },
  slider: {
    padding: theme.Spacing16,
    borderRadius: 12,
    // The slider's own track is a shade darker.
    backgroundColor: theme.ColorBackgroundBaseStrong,
  },
}))
