import { ampli } from '@kuvo/data-access-analytics'
import { LendingModuleScreens } from '@kuvo/feature-module-lending'
import { NavigationHeader } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { PurchasesRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { SafeAreaView } from 'react-native-safe-area-context'

/** All that a client has with the credit company, each product with its card. */
export function BalanceScreen() {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'balance' })
  const navigation = useKuvoNavigation()
  function openPurchases() {
    ampli.selectMyPurchases()
    navigation.navigate(PurchasesRoutesNavigator.FEATURE_MODULE_PURCHASES_MAIN)
  }
  return (
    <SafeAreaView edges={['top']} style={useStyles().page}>
      <NavigationHeader title={t('title')} handleBack={navigation.goBack} />
      <LendingModuleScreens.BalanceScreen redirectToPurchases={openPurchases} />
    </SafeAreaView>
  )
}

const useStyles = makeStyles((theme) => ({ page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest } }))
