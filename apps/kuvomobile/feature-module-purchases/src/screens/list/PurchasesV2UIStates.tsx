import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useFocusEffect } from '@react-navigation/native'
import { type ComponentProps, useCallback, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { FlatList, View } from 'react-native'
import { OrderCard } from '../../components/OrderCard'
import { usePurchasesAmpliEvents } from '../../events'
import type { Purchase } from '../../types'
import { getIconType } from '../../utilities'
import { type TabKey, useScreenContext } from './ScreenContextProvider'

function LoadingState() {
  const styles = useStyles()
  const bar = (width: `${number}%`) => <Skeleton colorScheme="neutral_strong" style={[styles.bar, { width }]} />
  return (
    <View aria-busy style={styles.list}>
      {[1, 2, 3].map((card) => (
        <View key={card} testID="purchase-skeleton" style={styles.waiting}>
          <View style={styles.ends}>
            {bar('30%')}
            {bar('20%')}
          </View>
          <View style={styles.item}>
            <Skeleton colorScheme="neutral_strong" style={styles.picture} />
            <View style={styles.bars}>
              {bar('80%')}
              {bar('50%')}
            </View>
          </View>
          <View style={styles.divider} />
          <View style={styles.ends}>
            {bar('25%')}
            {bar('30%')}
          </View>
        </View>
      ))}
    </View>
  )
}

/** Tells of each visit, and of each other list that is shown meanwhile. */
function useViewEvent(shown?: Purchase[]) {
  const { AMPLI_VIEW_SCREEN } = usePurchasesAmpliEvents()
  const tell = useEffectEvent(() => {
    AMPLI_VIEW_SCREEN(shown && { totalPurchases: shown.length })
  })
  const list = shown?.map(({ applicationId }) => applicationId).join()
  // Another list is another view.
  useFocusEffect(useCallback(() => tell(), [list]))
}

function OptimalState() {
  const styles = useStyles()
  const { filteredPurchases } = useScreenContext()
  useViewEvent(filteredPurchases)
  return (
    <FlatList
      data={filteredPurchases}
      keyExtractor={({ applicationId }, index) => applicationId ?? String(index)}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => <OrderCard purchase={item} />}
    />
  )
}

interface EmptyStateProps extends ComponentProps<typeof View> {
  tabKey?: TabKey
}

function EmptyState({ tabKey = 'all', style, ...rest }: EmptyStateProps) {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchases-v2.empty' })
  const styles = useStyles()
  const navigation = useKuvoNavigation()
  const { AMPLI_SELECT_EXPLORE_PRODUCTS } = usePurchasesAmpliEvents()
  useViewEvent()
  function explore() {
    AMPLI_SELECT_EXPLORE_PRODUCTS()
    navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN)
  }
  return (
    <View {...rest} style={[styles.empty, style]}>
      <View style={styles.words}>
        <View style={styles.tile}>
          <Icon name={getIconType(tabKey)} color="contrast" />
        </View>
        <Text.Title variant="screen" align="center">
          {t(`${tabKey}.title`)}
        </Text.Title>
        <Text.Body align="center">{t(`${tabKey}.description`)}</Text.Body>
      </View>
      {(tabKey === 'all' || tabKey === 'marketplace') && (
        <Button.Primary isFullWidth onPress={explore}>
          {t(`${tabKey}.cta`)}
        </Button.Primary>
      )}
    </View>
  )
}

export const PurchasesV2UIStates = { LoadingState, OptimalState, EmptyState }

const useStyles = makeStyles((theme) => ({
  list: { gap: theme.Spacing16, padding: theme.Spacing16, paddingBottom: 40 },
  waiting: {
    gap: theme.Spacing16,
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: theme.uiKit.colors.neutral[200],
    borderRadius: theme.uiKit.borderRadius.xl,
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  item: { flexDirection: 'row', gap: theme.Spacing12 },
  picture: { width: 48, height: 48 },
  bars: { flex: 1, gap: theme.Spacing8 },
  bar: { height: 17 },
  divider: { height: 1, backgroundColor: theme.uiKit.colors.neutral[200] },
  empty: { flex: 1, justifyContent: 'space-between', padding: theme.Spacing24, paddingBottom: 40 },
  words: { alignItems: 'center', gap: theme.Spacing12, marginTop: theme.Spacing32 },
  tile: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: theme.Spacing8,
    borderRadius: 12,
    backgroundColor: theme.uiKit.colors.kuvo[700],
  },
}))
