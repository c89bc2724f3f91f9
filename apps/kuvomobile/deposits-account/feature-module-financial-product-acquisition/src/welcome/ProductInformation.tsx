import { FogafinLogo, SFCLogo } from '@kuvo/deposits-ui-components'
import { AuthLayoutStyles } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { ScenePlant } from '@kuvo/ui-icons'
import { Button, IconName, Text } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import {
  DepositAccountAcquisitionStepRoutes,
  FeatureModuleAcquisitionRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useWindowDimensions, View } from 'react-native'
import { useGetDepositsAccountFeatures } from '../hooks/queries'
import { Components } from '../layout/Components'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'
import { Obstacle } from '../requirements/Obstacle'
import { useObstacle } from '../requirements/useObstacle'

const BENEFITS = [
  {
    icon: IconName.CurrencyCircleDollar,
    titleKey: 'benefits.no-fee.title',
    descriptionKey: 'benefits.no-fee.description',
  },
  {
    icon: IconName.Coins,
    titleKey: 'benefits.daily-yields.title',
    descriptionKey: 'benefits.daily-yields.description',
  },
  {
    icon: IconName.MoneyWavy,
    titleKey: 'benefits.free-transfers.title',
    descriptionKey: 'benefits.free-transfers.description',
  },
] as const

function useProductInformation() {
  const features = useGetDepositsAccountFeatures()
  const { navigate } = useKuvoNavigation()
  const { events } = useDepositsAccountNavigationContext()
  return {
    effectiveAnnualRate: features.data?.effectiveAnnualRate ?? '',
    isLoading: features.isLoading,
    onCreateAccount() {
      events.SELECT_START_ACCOUNT()
      navigate(FeatureModuleAcquisitionRoutes.DEPOSIT_ACCOUNT_ACQUISITION_STEPS, {
        screen: DepositAccountAcquisitionStepRoutes.REQUIREMENTS_LIST,
      })
    },
  }
}

/** What the account is good for, before anybody opens one. */
export function ProductInformation() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'product-information' })
  const { effectiveAnnualRate, isLoading, onCreateAccount } = useProductInformation()
  const { leave } = useDepositsAccountNavigationContext()
  const obstacle = useObstacle()
  const { height } = useWindowDimensions()
  const styles = useStyles()
  // A link offers it also to those who have one.
  if (obstacle) return <Obstacle kind={obstacle} />
  const { Header, Footer } = Components.AcquisitionProductLayout
  return (
    <AuthLayoutStyles.Container>
      <Header onBack={leave} onClose={leave} />
      <AuthLayoutStyles.ScrollViewContainer {...scrollByKeyboard} contentContainerStyle={styles.page}>
        <View style={styles.picture}>
          <ScenePlant width={Math.min(190, Math.round(height * 0.2))} />
        </View>
        {isLoading && <Skeleton style={styles.loading} />}
        {effectiveAnnualRate !== '' && (
          <View accessible role="heading">
            <Text.Body variant="large" intensity="weak">
              {t('rate')}
            </Text.Body>
            <Text.Display variant="large" intensity="strong" numberOfLines={1} adjustsFontSizeToFit style={styles.rate}>
              {effectiveAnnualRate}
            </Text.Display>
          </View>
        )}
        <View>
          {BENEFITS.map(({ icon, titleKey, descriptionKey }, index) => (
            <Components.FeatureItem
              key={icon}
              iconName={icon}
              title={t(titleKey)}
              description={t(descriptionKey)}
              showDivider={index < BENEFITS.length - 1}
            />
          ))}
        </View>
        <View style={styles.marks}>
          <SFCLogo style={styles.supervisor} />
          <FogafinLogo style={styles.insurer} />
        </View>
      </AuthLayoutStyles.ScrollViewContainer>
      <Footer>
        <Button.Primary isFullWidth onPress={onCreateAccount}>
          {t('create-account')}
        </Button.Primary>
      </Footer>
    </AuthLayoutStyles.Container>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { gap: theme.Spacing16, paddingBottom: theme.Spacing16 },
  picture: { alignItems: 'center' },
  loading: { width: '70%', height: 72 },
  rate: { fontSize: 56, lineHeight: 64, letterSpacing: -2 },
  marks: { flexDirection: 'row', gap: theme.Spacing16, marginTop: 'auto' },
  supervisor: { flex: 1.5, height: 32 },
  insurer: { flex: 1, height: 32 },
}))
