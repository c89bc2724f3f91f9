import { EmptyState, Page } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import {
  FeatureModuleLendingRoutes,
  FeatureProfileRoutes,
  PurchasesRoutesNavigator,
  useKuvoNavigation,
  useKuvoRoute,
  useWayBack,
} from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** In the place of a feature that isn't there yet, under its own route: says what it will be. */
export function ComingSoonScreen() {
  const { name, params } = useKuvoRoute<{ onBack?: () => void } | undefined>()
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'comingSoon' })
  const wayBack = useWayBack()
  return (
    <Page title={t(`${name}.title`)} onBack={params?.onBack ?? wayBack}>
      <View style={useStyles().body}>
        <EmptyState
          title={t('title')}
          description={t(`${name}.description`)}
          action={purchases.includes(name) && <ToTransactions />}
        />
      </View>
    </Page>
  )
}

const purchases: string[] = [
  FeatureProfileRoutes.FEATURE_MODULE_PURCHASES,
  PurchasesRoutesNavigator.FEATURE_MODULE_PURCHASES_MAIN,
]

/** What was bought is listed beside the credits already. */
function ToTransactions() {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'comingSoon' })
  const navigation = useKuvoNavigation()
  return (
    <Button.Primary onPress={() => navigation.navigate(FeatureModuleLendingRoutes.CREDITS, { tab: 2 })}>
      {t('transactions')}
    </Button.Primary>
  )
}

const useStyles = makeStyles((theme) => ({
  body: { flex: 1, paddingHorizontal: theme.Spacing24, paddingBottom: 86 },
}))
