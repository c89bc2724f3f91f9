import { MARKETPLACE_FILTER_SOURCE } from '@kuvo/feature-module-marketplace'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Section } from './Section'

export function StoreBenefits() {
  const { t } = useTranslation('feature-journey-authenticated-sas', {
    keyPrefix: 'premium-cupo-details.store-benefits',
  })
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  const findStores = () =>
    navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN, {
      screen: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS,
      params: { filterSource: MARKETPLACE_FILTER_SOURCE.STORE, shouldCleanState: true },
    })
  return (
    <Section title={t('title')} description={t('description')} align="flex-start">
      <View style={styles.rule}>
        <Icon name={IconName.Storefront} intensity="strong" />
        <Text.Title variant="body">{t('zero-interest')}</Text.Title>
      </View>
      <Text.Body>{t('preferential-rate')}</Text.Body>
      <Button.Secondary isFullWidth onPress={findStores}>
        {t('cta')}
      </Button.Secondary>
    </Section>
  )
}

const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  rule: {
    width: '100%',
    gap: theme.Spacing8,
    paddingBottom: theme.Spacing16,
    borderBottomWidth: 1,
    borderColor: colors.neutral[200],
  },
}))
