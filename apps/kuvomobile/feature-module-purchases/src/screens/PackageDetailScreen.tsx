import { LogManager } from '@kuvo/data-access-logger'
import { APP_ACTIONS } from '@kuvo/shared-state'
import { NavigationButton } from '@kuvo/ui-components-mobile-legacy'
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { PurchasesRoutesNavigator, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { PackageOrderStatusCard } from '../components/orderStatus'
import { PackageSellerCard } from '../components/PackageSellerCard'
import { PackageDeliveryCard, PackageItemsCard } from '../components/packageCards'
import { usePackageAmpliEvents } from '../events'
import type { Purchase, PurchasePackage } from '../types'
import { ChatWith } from './detail/ChatWith'

const screenName = PurchasesRoutesNavigator.FEATURE_MODULE_PURCHASES_PACKAGE_DETAILS

type Records = { packageInfo: PurchasePackage; purchaseInfo: Purchase }

/** One parcel. It shows what its opener knows, and asks for nothing. */
export function PackageDetailScreen() {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'package-detail' })
  const styles = useStyles()
  const navigation = useKuvoNavigation()
  const dispatch = useDispatch()
  const { packageInfo, purchaseInfo } = useKuvoRoute<Partial<Records> | undefined>().params ?? {}
  useFocusEffect(
    useCallback(() => {
      LogManager.logToCrashlytics('Package detail screen loaded')
      dispatch({ type: APP_ACTIONS.SCREEN_OPENED, payload: { screenName } })
    }, [dispatch]),
  )
  return (
    <View style={styles.page}>
      <MorningWall />
      <SafeAreaView edges={['top']} style={styles.fill}>
        <View style={styles.header}>
          <NavigationButton icon="left" size="sm" variant="subtle" aria-label={t('back')} onPress={navigation.goBack} />
        </View>
        <View style={styles.fill}>
          {packageInfo && purchaseInfo && <OptimalState packageInfo={packageInfo} purchaseInfo={purchaseInfo} />}
        </View>
      </SafeAreaView>
    </View>
  )
}

function OptimalState({ packageInfo, purchaseInfo }: Records) {
  const { AMPLI_VIEW_SCREEN } = usePackageAmpliEvents()
  useFocusEffect(
    useCallback(() => {
      AMPLI_VIEW_SCREEN({ packageInfo, purchaseInfo })
    }, [packageInfo, purchaseInfo]),
  )
  const seller = packageInfo.products?.ally ?? purchaseInfo.ally
  return (
    <ScrollView contentContainerStyle={useStyles().cards}>
      <PackageOrderStatusCard packageInfo={packageInfo} />
      <PackageItemsCard packageInfo={packageInfo} purchaseInfo={purchaseInfo} />
      <PackageDeliveryCard packageInfo={packageInfo} />
      <PackageSellerCard ally={seller} />
      <ChatWith purchase={purchaseInfo} merchant={seller} packageInfo={packageInfo} />
    </ScrollView>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  fill: { flex: 1 },
  header: { alignItems: 'flex-start', paddingHorizontal: theme.Spacing16, paddingVertical: theme.Spacing12 },
  cards: { gap: theme.Spacing16, padding: theme.Spacing16, paddingBottom: 40 },
}))
