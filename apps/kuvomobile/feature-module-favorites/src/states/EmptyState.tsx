import { NavbarBottomPadding } from '@kuvo/ui-components'
import { Avatar, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Button } from '@kuvo/ui-kit'
import { FeatureMarketplaceRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { View, type ViewProps } from 'react-native'
import { useFavoritesAmpliEvents } from '../hooks/useFavoritesAmpliEvents'
import { useStateStyles } from './useStateStyles'

export function EmptyState({ style, ...rest }: ViewProps) {
  const { t } = useTranslation('feature-module-favorites', { keyPrefix: 'favorites.empty' })
  const styles = useStateStyles()
  const navigation = useKuvoNavigation()
  const { AMPLI_VIEW_SCREEN, AMPLI_SELECT_EXPLORE_PRODUCTS } = useFavoritesAmpliEvents()
  useFocusEffect(useCallback(() => void AMPLI_VIEW_SCREEN(), [AMPLI_VIEW_SCREEN]))
  function explore() {
    navigation.navigate(Routes.FEATURE_MODULE_MARKETPLACE_MAIN, {
      screen: Routes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS,
      params: { isSearch: false, focusStores: false, shouldCleanState: true },
    })
    AMPLI_SELECT_EXPLORE_PRODUCTS()
  }
  return (
    <>
      <View {...rest} style={[styles.page, style]}>
        <View style={styles.words}>
          <Avatar colorScheme="primary" icon="heart-broken" rounded={12} size="md" variant="filled" />
          <Typography role="heading" variant="HeadlineLgStrong" color="ColorTextBaseStrong">
            {t('title')}
          </Typography>
          <Typography variant="BodySmDefault">{t('description')}.</Typography>
        </View>
        <Button.Primary isFullWidth onPress={explore}>
          {t('cta')}
        </Button.Primary>
      </View>
      <NavbarBottomPadding />
    </>
  )
}
