import { NavigationButton } from '@kuvo/deposits-ui-components'
import { IconName } from '@kuvo/ui-kit'
import { FeatureModuleDepositsAccountRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useHomeContext } from './HomeContext'

export function AccountActions() {
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'home.actions' })
  const { blockedOperations } = useHomeContext().data
  const navigation = useKuvoNavigation()
  const open = (route: string) => () => navigation.navigate(route)
  return (
    <View style={styles.row}>
      <NavigationButton
        iconName={IconName.ArrowLineDownLeft}
        text={t('cash-in')}
        disabled={blockedOperations.includes('cash-in')}
        onPress={open(Routes.CASH_IN)}
      />
      <NavigationButton
        iconName={IconName.ArrowLineUpRight}
        text={t('cash-out')}
        disabled={blockedOperations.includes('cash-out')}
        onPress={open(Routes.CASH_OUT)}
      />
      <NavigationButton iconName={IconName.Key} text={t('keys')} onPress={open(Routes.BRE_B)} />
      <NavigationButton iconName={IconName.ChartLineUp} text={t('yields')} onPress={open(Routes.YIELDS)} />
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-between' } })
