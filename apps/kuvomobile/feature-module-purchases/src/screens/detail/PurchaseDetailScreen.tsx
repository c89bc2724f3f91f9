import { ErrorState } from '@kuvo/ui-components'
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureProfileRoutes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { HeaderFragment } from './HeaderFragment'
import { NotThereYet } from './NotThereYet'
import { type PurchaseDetailParams, ScreenContextProvider, useScreenContext } from './ScreenContextProvider'
import { ShippingDetail } from './ShippingDetail'
import { LoadingState, OptimalState } from './states'

/** One purchase, found by its application. A link that names none leads to all of them. */
export function PurchaseDetailScreen() {
  const { applicationId } = useKuvoRoute<Partial<PurchaseDetailParams> | undefined>().params ?? {}
  if (!applicationId) return <ToList />
  return (
    <ScreenContextProvider>
      <PurchaseDetailContent />
    </ScreenContextProvider>
  )
}

function ToList() {
  const navigation = useKuvoNavigation()
  useFocusEffect(useCallback(() => navigation.replace(FeatureProfileRoutes.FEATURE_MODULE_PURCHASES), [navigation]))
  return null
}

function PurchaseDetailContent() {
  const styles = useStyles()
  const isSplit = (useScreenContext().data?.purchase?.orders?.length ?? 0) > 1
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <MorningWall />
        <HeaderFragment />
        <Body />
      </ScrollView>
      {isSplit && <ShippingDetail />}
    </View>
  )
}

function Body() {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchases-v2.error' })
  const { isPending, isError, data, refetch } = useScreenContext()
  if (isPending) return <LoadingState />
  // What was on the screen stays there when only a reload fails.
  if (data?.purchase) return <OptimalState />
  if (isError && !data) {
    return (
      <ErrorState
        title={t('title')}
        description={t('description')}
        retryButtonText={t('cta')}
        onRetry={() => void refetch()}
      />
    )
  }
  return <NotThereYet />
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flexGrow: 1, gap: theme.Spacing20, paddingHorizontal: theme.Spacing24, paddingBottom: 40 },
}))
