import { ampli } from '@kuvo/data-access-analytics'
import { LogManager } from '@kuvo/data-access-logger'
import { IncentivesList, useBuiltIncentives, useInterestFreeIncentives } from '@kuvo/shared-feature-benefits'
import { marketplaceCacheKeys } from '@kuvo/shared-query-cache-keys'
import { APP_ACTIONS, type LendingIncentive, MAIN_ACTIONS, type SharedState } from '@kuvo/shared-state'
import { LoadFailed, NavbarBottomPadding } from '@kuvo/ui-components'
import { NavigationButton, Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { IconName, MorningWall } from '@kuvo/ui-icons'
import { Avatar, Button, Icon, Text } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes, useWayBack } from '@kuvo/util-navigation'
import { useFocusEffect } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View, type ViewProps } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useDispatch, useSelector } from 'react-redux'
import { useShopPlaces } from '../home/useShopPlaces'

const screenName = FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_INCENTIVES_AWARENESS

/** In how many instalments somebody can buy without interest today, or that they can't yet. */
export function IncentivesAwareness() {
  const styles = useStyles()
  const dispatch = useDispatch()
  const incentives = useInterestFreeIncentives()
  const { isPending, hasFailed } = useSelector(({ incentives }: SharedState) => incentives)
  useFocusEffect(
    useCallback(() => {
      LogManager.logToCrashlytics('Incentives Awareness screen loaded')
      dispatch({ type: APP_ACTIONS.SCREEN_OPENED, payload: { screenName } })
    }, [dispatch]),
  )
  return (
    <View style={styles.page}>
      <MorningWall />
      <SafeAreaView style={styles.content}>
        {incentives.length > 0 ? (
          <OptimalState testID="test-optimal-state" incentives={incentives} />
        ) : isPending ? (
          <LoadingState />
        ) : hasFailed ? (
          <FailedState />
        ) : (
          <EmptyState testID="test-empty-state" />
        )}
      </SafeAreaView>
    </View>
  )
}

function LoadingState() {
  const styles = useStyles()
  return (
    <View style={styles.content}>
      <Close />
      <View style={styles.list}>
        <Skeleton style={styles.title} />
        <Skeleton rounded={16} style={styles.card} />
        <Skeleton rounded={16} style={styles.card} />
      </View>
    </View>
  )
}

function FailedState() {
  const styles = useStyles()
  const queryClient = useQueryClient()
  const { shopBenefits, marketplaceOffer } = marketplaceCacheKeys
  const readAgain = () => {
    for (const keys of [shopBenefits, marketplaceOffer]) void queryClient.refetchQueries({ queryKey: keys.all() })
  }
  return (
    <View style={styles.content}>
      <Close />
      <LoadFailed onRetry={readAgain} />
      <NavbarBottomPadding />
    </View>
  )
}

function EmptyState(props: ViewProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'incentives.incentives-awareness.empty' })
  const styles = useStyles()
  const { openFront } = useShopPlaces()
  return (
    <View {...props} style={styles.content}>
      <Close />
      <View style={styles.words}>
        <Avatar.Icon color="primary" size="md" icon={<Icon name={IconName.Bag} color="interactive" />} />
        <Text.Title variant="screen">{t('title')}</Text.Title>
        <Text.Body variant="large">{t('description')}.</Text.Body>
      </View>
      <View style={styles.footer}>
        <Button.Primary isFullWidth onPress={openFront}>
          {t('cta')}
        </Button.Primary>
      </View>
      <NavbarBottomPadding />
    </View>
  )
}

function OptimalState({ incentives, ...props }: ViewProps & { incentives: LendingIncentive[] }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'incentives.incentives-awareness.optimal' })
  const styles = useStyles()
  const dispatch = useDispatch()
  const { openFront } = useShopPlaces()
  const { description, items } = useBuiltIncentives(incentives)
  useFocusEffect(
    useCallback(() => {
      dispatch(MAIN_ACTIONS.tabBarVisibility(false))
      return () => void dispatch(MAIN_ACTIONS.tabBarVisibility(true))
    }, [dispatch]),
  )
  function explore() {
    ampli.selectExploreProducts({ screenName: 'CHALLENGE_DETAIL', origin: 'Benefits.Marketplace Detail' })
    openFront()
  }
  return (
    <View {...props} style={styles.content}>
      <Close />
      <ScrollView {...scrollByKeyboard} contentContainerStyle={styles.list}>
        <Text.Title variant="screen">{t('title')}</Text.Title>
        {description ? <Text.Body variant="large">{description}</Text.Body> : null}
        <IncentivesList items={items} information={t('information')} />
      </ScrollView>
      <View style={styles.footer}>
        <Button.Primary isFullWidth onPress={explore}>
          {t('cta')}
        </Button.Primary>
      </View>
    </View>
  )
}

function Close() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'incentives.incentives-awareness' })
  const goBack = useWayBack()
  const styles = useStyles()
  if (!goBack) return null
  return <NavigationButton icon="close" aria-label={t('close')} onPress={goBack} style={styles.close} />
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flex: 1 },
  close: { alignSelf: 'flex-end', marginTop: theme.Spacing8, marginRight: theme.Spacing16 },
  words: { flex: 1, justifyContent: 'center', gap: theme.Spacing12, paddingHorizontal: theme.Spacing24 },
  list: { gap: theme.Spacing20, paddingHorizontal: theme.Spacing24, paddingBottom: theme.Spacing24 },
  footer: { paddingHorizontal: theme.Spacing24, paddingVertical: theme.Spacing16 },
  title: { width: '70%', height: theme.Size40 },
  card: { height: 96 },
}))
