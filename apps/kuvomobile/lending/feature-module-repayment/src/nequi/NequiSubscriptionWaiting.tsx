import { lendingSlice, useAppDispatch } from '@kuvo/shared-feature-lending'
import { useAuth } from '@kuvo/shared-state'
import { Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleLendingRoutes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { Fragment, useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { RepaymentStepWizard } from '../wizard/StepPage'
import { RepaymentStepWizardContent } from '../wizard/StepWizard'
import { NequiSubscriptionStatus, useWompiNequiTokenStatusPolling } from './data/wallet'

const Routes = FeatureModuleLendingRoutes
const PATIENCE_MS = 3 * 60_000

const instructions = [
  { name: 'open', icon: 'device-mobile' },
  { name: 'notice', icon: 'bell' },
  { name: 'accept', icon: 'check' },
] as const

/** Waits for the person's consent in their wallet. */
export function NequiSubscriptionWaiting() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'nequi.subscription.waiting' })
  const reference = useKuvoRoute<{ reference: string }>().params?.reference ?? ''
  const navigation = useKuvoNavigation()
  const { data, error, stopPolling } = useWompiNequiTokenStatusPolling(
    { reference },
    {
      forMs: PATIENCE_MS,
      // Without a connection nobody knows whether the wallet is linked: from there the next try looks first.
      onTooLong: (isUnreachable) =>
        isUnreachable || error ? navigation.replace(Routes.NEQUI_UNEXPECTED_ERROR) : end(false),
    },
  )
  const { phoneNumber = '' } = useAuth()
  const dispatch = useAppDispatch()
  const styles = useStyles()

  const end = useEffectEvent((isLinked: boolean) => {
    stopPolling()
    if (isLinked) dispatch(lendingSlice.actions.updateNequiSubscriptionReference(reference))
    navigation.replace(isLinked ? Routes.NEQUI_SUBSCRIPTION_SUCCESS : Routes.NEQUI_SUBSCRIPTION_ERROR)
  })
  const status = data?.status
  useEffect(() => {
    if (status === NequiSubscriptionStatus.AVAILABLE || status === NequiSubscriptionStatus.APPROVED) end(true)
    if (status === NequiSubscriptionStatus.DECLINED || status === NequiSubscriptionStatus.ERROR) end(false)
  }, [status])

  return (
    <RepaymentStepWizard>
      <RepaymentStepWizardContent>
        <Typography variant="HeadlineLgStrong" color="ColorTextBaseStrong">
          {t('title')}
        </Typography>
        <Typography variant="BodyMdDefault" color="ColorTextBaseDefault" style={styles.message}>
          {t('message')}
        </Typography>
        <View>
          {instructions.map(({ name, icon }, index) => (
            <Fragment key={name}>
              {index > 0 && <View style={styles.divider} />}
              <View style={styles.instruction}>
                <View style={styles.niche}>
                  <Icon name={icon} size="sm" color="ColorIconBaseStrong" />
                </View>
                <View style={styles.texts}>
                  <Typography variant="TitleLgDefault" color="ColorTextBaseStrong">
                    {t(`${name}.title`)}
                  </Typography>
                  <Typography variant="BodyMdDefault" color="ColorTextBaseDefault">
                    {t(`${name}.message`, { digits: phoneNumber.slice(-4) })}
                  </Typography>
                </View>
              </View>
            </Fragment>
          ))}
        </View>
      </RepaymentStepWizardContent>
    </RepaymentStepWizard>
  )
}

const useStyles = makeStyles((theme) => ({
  message: { marginTop: theme.Spacing8, marginBottom: theme.Spacing32 },
  instruction: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing16 },
  niche: {
    width: 56,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
  texts: { flex: 1 },
  divider: { height: 1, marginVertical: theme.Spacing16, backgroundColor: theme.ColorBackgroundBaseStrongest },
}))
