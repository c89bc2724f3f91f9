import { useLeaveInShop } from '@kuvo/shared-hooks'
import { EmptyState, LoadFailed } from '@kuvo/ui-components'
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { UnknownMerchant } from '../components/UnknownMerchant'
import { useMerchantLogo } from '../hooks/useMerchantLogo'
import { useGetStoreLocations } from '../hooks/useStoreLocations'
import { ToShop } from '../ToShop'
import { HeaderMerchant } from './components/HeaderMerchant'
import { MerchantStoresTabsContent } from './tabs/MerchantStoresTabsContent'
import { StoresProvider } from './tabs/StoresProvider'

interface StoresParams {
  merchantSlug?: string
  /** Known to whoever opens the screen; links don't bring it. */
  logoUrl?: string
}

/** Where a merchant sells in person. */
export function MerchantStores() {
  const { merchantSlug, logoUrl } = useKuvoRoute<StoresParams | undefined>().params ?? {}
  if (!merchantSlug) return <ToShop />
  return <Stores key={merchantSlug} merchantSlug={merchantSlug} logoUrl={logoUrl} />
}

function Stores({ merchantSlug, logoUrl }: { merchantSlug: string; logoUrl?: string }) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'physical-store-screen' })
  const styles = useStyles()
  const logo = useMerchantLogo(merchantSlug, logoUrl)
  const leave = useLeaveInShop()
  const { locations, isLoadingError, isUnknown, refetch } = useGetStoreLocations({ merchantSlug })
  if (isUnknown) return <UnknownMerchant onBack={leave} />
  return (
    <View style={styles.page}>
      <MorningWall />
      <SafeAreaView edges={['top', 'left', 'right']} style={styles.content}>
        <HeaderMerchant logoImage={logo} onPress={leave} />
        {isLoadingError ? (
          <LoadFailed title={t('failed')} onRetry={refetch} />
        ) : locations?.length === 0 ? (
          <EmptyState title={t('empty.title')} description={t('empty.description')} />
        ) : (
          <StoresProvider>
            <MerchantStoresTabsContent data={locations} allySlug={merchantSlug} />
          </StoresProvider>
        )}
      </SafeAreaView>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flex: 1 },
}))
