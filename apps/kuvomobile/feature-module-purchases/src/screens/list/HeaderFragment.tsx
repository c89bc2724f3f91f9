import { CustomTabs, Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { usePurchasesAmpliEvents } from '../../events'
import { type TabKey, tabs, useScreenContext } from './ScreenContextProvider'

const PADDING_TOP = 24

export function HeaderFragment() {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchases.optimal' })
  const styles = useStyles()
  const { top } = useSafeAreaInsets()
  const navigation = useKuvoNavigation()
  const { tab, setTab, data } = useScreenContext()
  const { AMPLI_SELECT_PURCHASE_FILTERS } = usePurchasesAmpliEvents()
  function choose(key: string) {
    setTab(key as TabKey)
    AMPLI_SELECT_PURCHASE_FILTERS({ channel: key })
  }
  return (
    <>
      <View style={[styles.row, { marginTop: top + PADDING_TOP }]}>
        <Touchable aria-label={t('back')} onPress={navigation.goBack} style={styles.box}>
          <Icon name={IconName.Left} color="interactive" />
        </Touchable>
        <Text.Title variant="subsection" role="heading">
          {t('title')}
        </Text.Title>
        <View style={styles.box} />
      </View>
      {data && data.purchases.length > 0 && <CustomTabs tabs={[...tabs]} value={tab} onChange={choose} overlapPx={8} />}
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: theme.Spacing16,
    paddingHorizontal: theme.Spacing16,
  },
  box: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
}))
