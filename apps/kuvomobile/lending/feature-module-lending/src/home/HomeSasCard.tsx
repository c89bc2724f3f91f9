/*
 * Picks one face for a home card from the load status, the remaining balance and an earlier
 * refusal, and draws it in a container with set proportions. Loading and failure come before the
 * amount, and the amount before the invitation, so somebody refused who still has a balance sees
 * the balance. Each of the three faces is a pressable card with its own destination: the credits,
 * an application or the shop.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { useWasRefused } from '@kuvo/shared-feature-benefits'
import { useAppSelector, useCreditLoad } from '@kuvo/shared-feature-lending'
import { CupoState, useDepositsAccount } from '@kuvo/shared-state'
import { Touchable, type TouchableProps } from '@kuvo/ui-components'
import { Image, Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleLendingRoutes, OriginationsRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useGoShopping } from '../credits/useGoShopping'
import { ErrorStatusCards } from '../widgets/ErrorStatusCards'

/**
 * Marks that there is nothing to spend. It is compared with the balance to choose a face and is
 * not itself shown.
 */
const none = '0'
/**
 * Has a fixed length, so it does not give away how many digits the hidden amount has.
 */
const hidden = '$ ****,**'

/** The credit company's card on a home: what is available, or the invitation to apply, or to buy without a credit. */
export function HomeSasCard() {
  const remainingBalance = useAppSelector(({ lending }) => lending.kuvoCupo.remainingBalance) ?? 0
  // Missing, zero and negative balances all end as '0' and lead to Refused or Empty. A balance of
  // 50000 is formatted, differs from '0' and leads to Optimal.
  const balance = remainingBalance > 0 ? formatCurrency(remainingBalance) : none
  const { loadStatus, reload } = useCreditLoad()
  const wasRefused = useWasRefused()
  // Called as a plain function and not drawn as a component, which would be a new type on each
  // render and remount the face. It returns early, so it must not call hooks itself.
  const face = () => {
    if (loadStatus === 'pending') return <Skeleton rounded={24} style={StyleSheet.absoluteFill} />
    if (loadStatus === 'failed') return <ErrorStatusCards handlePress={() => void reload()} />
    if (balance !== none) return <UiStates.Optimal remainingBalance={balance} />
    // Whoever has just been refused would only hear it again.
    return wasRefused ? <UiStates.Refused /> : <UiStates.Empty />
  }
  return <HomeSasContainer>{face()}</HomeSasContainer>
}

/**
 * The caller's style stands last and wins where both set the same property. Taking it out of the
 * rest keeps it from replacing the container's style altogether.
 */
export const HomeSasContainer = ({ style, ...rest }: ComponentProps<typeof View>) => (
  <View {...rest} style={[useStyles().container, style]} />
)

function Card({ style, ...rest }: TouchableProps) {
  return <Touchable {...rest} style={[useStyles().card, style]} />
}

/**
 * The amount arrives as formatted text, so here it is either shown as it is or replaced as a
 * whole.
 */
function Optimal({ remainingBalance }: { remainingBalance: string }) {
  const { t } = useTranslation('feature-module-lending')
  // The flag belongs to the deposits account, so the credit amount is shown or hidden along with
  // it and has no switch of its own.
  const { amountVisible } = useDepositsAccount()
  // A balance above 0 does not mean that it can be spent now: in any state but AVAILABLE the
  // amount still stands, with the paused subtitle below it.
  const isAvailable = useAppSelector(({ lending }) => lending.kuvoCupo.state.value === CupoState.AVAILABLE)
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  return (
    <Card onPress={() => navigation.navigate(FeatureModuleLendingRoutes.CREDITS)}>
      <Image alt="" source={require('./assets/home-sas-card/optimal-background.png')} style={styles.picture} />
      <View style={styles.texts}>
        <Text.Title variant="subsection" intensity="default">
          {t('home-sas-card.optimal.title')}
        </Text.Title>
        <Text.Title variant="screen" intensity="strong" numberOfLines={1} adjustsFontSizeToFit>
          {amountVisible ? remainingBalance : hidden}
        </Text.Title>
        <Text.Body variant="large">
          {t(isAvailable ? 'home-sas-card.optimal.subtitle' : 'home-sas-card.optimal.paused')}
        </Text.Body>
      </View>
    </Card>
  )
}

/**
 * The card holds a picture with an empty alt and no text of its own, so the accessibilityLabel is
 * what a screen reader has to announce.
 */
function Empty() {
  const { t } = useTranslation('feature-module-lending')
  const navigation = useKuvoNavigation()
  return (
    <Card
      accessibilityLabel={t('home-sas-card.empty')}
      onPress={() =>
        navigation.navigate(OriginationsRoutes.FEATURE_JOURNEY_ORIGINATIONS, {
          screen: OriginationsRoutes.FEATURE_MODULE_ORIGINATIONS_PRIVACY_POLICY_CO,
        })
      }
    >
      <Image alt="" source={require('./assets/home-sas-card/empty-background.png')} style={useStyles().picture} />
    </Card>
  )
}

/**
 * Shares its picture with Optimal. The call in onPress is the hook, which runs while drawing and
 * returns the handler; the press itself runs that handler.
 */
function Refused() {
  const { t } = useTranslation('feature-module-lending')
  const styles = useStyles()
  return (
    <Card onPress={useGoShopping()}>
      <Image alt="" source={require('./assets/home-sas-card/optimal-background.png')} style={styles.picture} />
      <View style={styles.texts}>
        <Text.Title variant="subsection" intensity="strong">
          {t('home-sas-card.refused.title')}
        </Text.Title>
        <Text.Body variant="large">{t('home-sas-card.refused.subtitle')}</Text.Body>
      </View>
    </Card>
  )
}

/**
 * A face can be drawn from here without the choice made above, but it still reads its hooks:
 * Optimal needs the lending state and the deposits account around it.
 */
export const UiStates = { Optimal, Empty, Refused }

/**
 * The height follows from the width: 162 wide gives 162 / 0.81 = 200 high. Below a width of about
 * 143 the minimum of 176 takes over, and above about 186 the maximum of 230. The picture lies
 * absolutely behind the texts, so it does not push them, and the card cuts it to its rounded
 * corners.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius }, ...theme }) => ({
  container: { width: '100%', aspectRatio: 0.81, minHeight: 176, maxHeight: 230 },
  card: {
    flex: 1,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: borderRadius.xl,
    shadowColor: theme.color.background.interactive.stronger,
    shadowOpacity: 0.12,
    shadowRadius: 2,
    shadowOffset: { width: 0, height: 1 },
    elevation: 6,
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  texts: { paddingLeft: theme.Spacing16, paddingRight: theme.Spacing8 },
}))
