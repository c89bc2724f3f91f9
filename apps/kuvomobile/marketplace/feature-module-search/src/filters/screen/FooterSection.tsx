import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useAppliedSearch } from '../useAppliedSearch'
import { usePurpose } from './usePurpose'

interface FooterSectionProps {
  handleApplyAction?: () => void
  /** Unless it says no, the page still loads. */
  isLoading?: boolean
}

const labels = { ALL: 'cta-primary', PRODUCT: 'cta-primary-marketplace', STORE: 'cta-primary-stores' } as const

export function FooterSection({ handleApplyAction, isLoading = true }: FooterSectionProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.screen.footer' })
  const styles = useStyles()
  const navigation = useKuvoNavigation()
  const { filtersSource, searchFiltersToQuery, apply } = useAppliedSearch()
  // Those of an earlier search aren't this page's.
  const isExploring = usePurpose() === 'exploring'
  function clear() {
    navigation.goBack()
    apply([])
  }
  return (
    <View style={styles.footer}>
      <Button.Primary isFullWidth disabled={isLoading} onPress={() => handleApplyAction?.()}>
        {t(labels[filtersSource])}
      </Button.Primary>
      {searchFiltersToQuery.length > 0 && !isExploring && (
        <Button.Ghost isFullWidth disabled={isLoading} onPress={clear}>
          {t('cta-secondary-clear')}
        </Button.Ghost>
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  footer: {
    gap: theme.Spacing8,
    paddingVertical: theme.Spacing16,
    paddingHorizontal: theme.Spacing24,
    borderTopWidth: 1,
    borderTopColor: theme.ColorBorderBaseWeak,
  },
}))
