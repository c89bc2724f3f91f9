import { CurrencyV2, type FormattedAmount } from '@kuvo/deposits-ui-components'
import { DepositsModuleComponents, DepositsModuleHooks } from '@kuvo/feature-module-account-information'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleDepositsAccountRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useHomeContext } from './HomeContext'

/** What is there to spend, what is still on its way out, and both together. */
export function AccountBalance() {
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'home.account' })
  const { data, actions } = useHomeContext()
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  const balance = data.details?.balance
  return (
    <View style={styles.section}>
      <DepositsModuleComponents.HomeDepositsAccountDetail account={data.account} onPress={actions.shareAccount} />
      <View style={styles.row}>
        <Part label={t('on-hold')} amount={balance?.onHold?.formatted} />
        <Part label={t('total')} amount={balance?.total?.formatted} />
        <View style={styles.details}>
          <Button.Secondary size="sm" onPress={() => navigation.navigate(FeatureModuleDepositsAccountRoutes.DETAILS)}>
            {t('details')}
          </Button.Secondary>
        </View>
      </View>
    </View>
  )
}

function Part({ label, amount }: { label: string; amount?: FormattedAmount }) {
  const { formattedCurrency } = DepositsModuleHooks.useAmountVisibility(amount)
  if (!formattedCurrency) return null
  return (
    <View>
      <Text.Body>{label}</Text.Body>
      <CurrencyV2.Title formatted={formattedCurrency} variant="body" />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  section: { gap: theme.Spacing12 },
  // Three in a row on the narrowest phones too: a second one would push the actions under the tabs.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: theme.Spacing12 },
  details: { flexGrow: 1, alignItems: 'flex-end' },
}))
