import { NavbarBottomPadding } from '@kuvo/ui-components'
import { Avatar, Button, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useFocusEffect } from '@react-navigation/native'
import { type ComponentProps, memo, useCallback, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { FlatList, View } from 'react-native'
import { PurchaseCard } from '../../components/PurchaseCard'
import { PurchasePackageItem } from '../../components/PurchasePackageItem'
import { PurchaseSkeletonCard } from '../../components/PurchaseSkeletonCard'
import { PackageStatusComponents } from '../../components/packageStatus'
import { PurchasePaymentDetails } from '../../components/payment'
import { usePurchasesAmpliEvents } from '../../events'
import { picturesOf } from '../../parcel'
import type { Purchase } from '../../types'
import { useOpenPurchase } from '../../useOpenPurchase'
import { packagesOf, shortIdOf } from '../../utilities'

type Box = ComponentProps<typeof View>

function LoadingState() {
  return (
    <View aria-busy style={useStyles().list}>
      {[1, 2, 3].map((card) => (
        <View key={card}>
          <PurchaseSkeletonCard />
        </View>
      ))}
    </View>
  )
}

/** Once for each visit. */
function useOnFocus(tell: () => void) {
  const act = useEffectEvent(tell)
  useFocusEffect(useCallback(() => act(), []))
}

function EmptyState(props: Box) {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchases.empty' })
  const navigation = useKuvoNavigation()
  const { AMPLI_VIEW_SCREEN, AMPLI_SELECT_EXPLORE_PRODUCTS } = usePurchasesAmpliEvents()
  useOnFocus(() => AMPLI_VIEW_SCREEN())
  function explore() {
    AMPLI_SELECT_EXPLORE_PRODUCTS()
    navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN, {
      screen: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS,
      params: { isSearch: false, focusStores: false, shouldCleanState: true },
    })
  }
  return (
    <Message
      {...props}
      icon="basket"
      colorScheme="primary"
      title={t('title')}
      description={t('description')}
      cta={t('cta')}
      onPress={explore}
    />
  )
}

interface ErrorStateProps extends Box {
  error: unknown
  refetch: () => unknown
}

function ErrorState({ error, refetch, children, ...rest }: ErrorStateProps) {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchases.error' })
  const { AMPLI_VIEW_ERROR_SCREEN } = usePurchasesAmpliEvents()
  useOnFocus(() => AMPLI_VIEW_ERROR_SCREEN({ error: String(error) }))
  return (
    <Message
      role="alert"
      {...rest}
      icon="warning"
      colorScheme="danger"
      title={t('title')}
      description={t('description')}
      cta={t('cta')}
      onPress={() => void refetch()}
    />
  )
}

interface MessageProps extends Box, Pick<ComponentProps<typeof Avatar>, 'icon' | 'colorScheme'> {
  title: string
  description: string
  cta: string
  onPress: () => void
}

function Message({ icon, colorScheme, title, description, cta, onPress, style, ...rest }: MessageProps) {
  const styles = useStyles()
  return (
    <View style={styles.message}>
      <View {...rest} style={[styles.words, style]}>
        <Avatar colorScheme={colorScheme} icon={icon} size="md" variant="filled" />
        <Typography variant="HeadlineLgStrong">{title}</Typography>
        <Typography variant="BodySmDefault">{description}</Typography>
      </View>
      <Button size="lg" isFullWidth onPress={onPress}>
        {cta}
      </Button>
      <NavbarBottomPadding />
    </View>
  )
}

function OptimalState({ purchases }: { purchases: Purchase[] }) {
  const styles = useStyles()
  return (
    <FlatList
      data={purchases}
      keyExtractor={({ applicationId }, index) => applicationId ?? String(index)}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => <PurchaseSummary purchase={item} />}
    />
  )
}

/** What was bought, each parcel for itself, and how it is paid. */
const PurchaseSummary = memo(function PurchaseSummary({ purchase }: { purchase: Purchase }) {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchases.optimal' })
  const open = useOpenPurchase()
  const styles = useStyles()
  const packages = packagesOf(purchase)
  const caption = { variant: 'CaptionSmDefault', color: 'ColorTextBaseWeak', numberOfLines: 1 } as const
  return (
    <PurchaseCard style={styles.card}>
      <View style={styles.captions}>
        <Typography {...caption}>{purchase.date}</Typography>
        <Typography {...caption}>{shortIdOf(purchase)}</Typography>
      </View>
      {packages.length === 0 && (
        <PurchasePackageItem.Default
          images={purchase.ally?.logo ? [purchase.ally.logo] : undefined}
          purchaseInfo={purchase}
        />
      )}
      {packages.map((packageInfo, index) => (
        <PurchasePackageItem.Marketplace
          key={index}
          images={picturesOf(packageInfo)}
          packageInfo={packageInfo}
          purchaseInfo={purchase}
        />
      ))}
      <PurchasePaymentDetails purchaseInfo={purchase} />
      {packages.length === 0 && (
        <PackageStatusComponents.Link role="button" onPress={() => open(purchase)}>
          {t('see')}
        </PackageStatusComponents.Link>
      )}
    </PurchaseCard>
  )
})

export const PurchasesUIStates = { LoadingState, ErrorState, EmptyState, OptimalState }

const useStyles = makeStyles((theme) => ({
  list: { gap: theme.Spacing16, padding: theme.Spacing16, paddingBottom: 40 },
  card: { gap: theme.Spacing16 },
  captions: { flexDirection: 'row', justifyContent: 'space-between', gap: theme.Spacing16 },
  message: { flex: 1, paddingHorizontal: theme.Spacing24 },
  words: { flex: 1, justifyContent: 'center', gap: theme.Spacing12 },
}))
