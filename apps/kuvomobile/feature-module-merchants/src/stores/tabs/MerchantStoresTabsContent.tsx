import { TabPanel } from '@kuvo/ui-components-mobile-legacy'
import { Tabs } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { PhysicalStoresTabs, type StoreLocation } from '../vocabulary'
import { TabAllStores } from './TabAllStores'
import { TabNearMe } from './TabNearMe'

interface MerchantStoresTabsContentProps {
  data: StoreLocation[] | undefined
  allySlug: string
}

const near = PhysicalStoresTabs[PhysicalStoresTabs.CLOSE_TO_ME]
const all = PhysicalStoresTabs[PhysicalStoresTabs.ALL_STORES]

export function MerchantStoresTabsContent({ data, allySlug }: MerchantStoresTabsContentProps) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'physical-store-screen.tabs' })
  const styles = useStyles()
  const [tab, setTab] = useState<string>(near)
  return (
    <>
      <View style={styles.tabs}>
        <Tabs value={tab} onValueChange={setTab}>
          <Tabs.List>
            <Tabs.Trigger value={near}>{t('near-me')}</Tabs.Trigger>
            <Tabs.Trigger value={all}>{t('all')}</Tabs.Trigger>
          </Tabs.List>
        </Tabs>
      </View>
      <TabPanel key={tab} style={styles.panel}>
        {tab === near ? (
          <TabNearMe data={data} allySlug={allySlug} onEmptyState={() => setTab(all)} />
        ) : (
          <TabAllStores data={data} allySlug={allySlug} />
        )}
      </TabPanel>
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  tabs: { marginTop: theme.Spacing24, marginHorizontal: theme.Spacing24, marginBottom: theme.Spacing12 },
  // Its lists run on beneath the tab bar and keep their own end clear of it.
  panel: { flex: 1, padding: 0 },
}))
