import { LoadFailed } from '@kuvo/ui-components'
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { PurchaseToConfirm, usePurchaseToConfirm } from '../../components/PurchaseToConfirm'
import { HeaderFragment } from './HeaderFragment'
import { PurchasesV2UIStates } from './PurchasesV2UIStates'
import { ScreenContextProvider, useScreenContext } from './ScreenContextProvider'

/** All purchases, by where they were made. */
export function PurchasesV2Screen() {
  const styles = useStyles()
  return (
    <ScreenContextProvider>
      <View style={styles.page}>
        <MorningWall />
        <HeaderFragment />
        <View style={styles.panel}>
          <PurchaseToConfirm />
          <Content />
        </View>
      </View>
    </ScreenContextProvider>
  )
}

function Content() {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchases.error' })
  const { isPending, isLoadingError, refetch, filteredPurchases, tab } = useScreenContext()
  const toConfirm = usePurchaseToConfirm()
  if (isPending) return <PurchasesV2UIStates.LoadingState />
  if (isLoadingError) return <LoadFailed title={t('title')} description={t('description')} onRetry={refetch} />
  if (filteredPurchases.length > 0) return <PurchasesV2UIStates.OptimalState />
  return toConfirm ? null : <PurchasesV2UIStates.EmptyState tabKey={tab} />
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: theme.uiKit.borderRadius['2xl'],
    borderTopRightRadius: theme.uiKit.borderRadius['2xl'],
    backgroundColor: theme.ColorBackgroundBaseWeakest,
  },
}))
