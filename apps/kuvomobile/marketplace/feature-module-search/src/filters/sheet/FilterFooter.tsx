/*
 * Draws the buttons below the filters: one clears them, the other applies them and says how many
 * results there are. When onRetry is given, a retry button takes the place of the apply button,
 * whatever the count. Nothing is stored here; the count and the flags come from the parent.
 */
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface FilterFooterProps {
  resultsCount?: number
  isLoading: boolean
  onClearFilters: () => void
  onApplyFilters: () => void
  isClearDisabled: boolean
  isApplyDisabled?: boolean
  /** In place of applying, when nobody knows what would be found. */
  onRetry?: () => void
}

/**
 * From this count on the label gives no exact number: 9,999 still appears as a count, 10,000 gets
 * the text for the maximum.
 */
const MOST_COUNTED = 10_000

export function FilterFooter({
  resultsCount = 0,
  isLoading,
  onClearFilters,
  onApplyFilters,
  isClearDisabled,
  isApplyDisabled = false,
  onRetry,
}: FilterFooterProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.bottom-sheet.footer' })
  const styles = useStyles()
  // A count that is left out defaults to 0, so it reads as no results and disables the apply
  // button as well.
  const label =
    resultsCount === 0
      ? t('apply-button.no-results')
      : resultsCount >= MOST_COUNTED
        ? t('apply-button.with-count-max')
        : t('apply-button.with-count', { count: resultsCount })
  return (
    <View style={styles.footer}>
      <View>
        <Button.Ghost size="sm" isFullWidth disabled={isClearDisabled || isLoading} onPress={onClearFilters}>
          {t('clear-button')}
        </Button.Ghost>
      </View>
      <View style={styles.apply}>
        {onRetry ? (
          <Button.Primary isFullWidth isLoading={isLoading} onPress={onRetry}>
            {t('retry')}
          </Button.Primary>
        ) : (
          <Button.Primary
            isFullWidth
            isLoading={isLoading}
            disabled={resultsCount === 0 || isApplyDisabled}
            onPress={onApplyFilters}
          >
            {label}
          </Button.Primary>
        )}
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing12,
    paddingTop: theme.Spacing16,
    paddingHorizontal: theme.Spacing24,
  },
  apply: { flex: 1 },
}))
