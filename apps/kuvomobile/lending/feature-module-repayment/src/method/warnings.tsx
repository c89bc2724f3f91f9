import { ampli } from '@kuvo/data-access-analytics'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { AvailabilityStatuses, PaymentMethods } from '../constants'
import { useRepayment } from '../flow/RepaymentContext'
import { usePaymentMethodsAvailability } from './usePaymentMethodsAvailability'

const { PSE, NEQUI, CORRESPONSAL } = PaymentMethods
const { UNAVAILABLE, PARTIAL_AVAILABILITY } = AvailabilityStatuses

const warningOf = (
  method: 'pse' | 'nequi' | 'corresponsal',
  kind: 'unavailable-error' | 'partial-availability-error',
) =>
  function MethodWarning() {
    const { t } = useTranslation('feature-module-lending', {
      keyPrefix: `repayment.method-selection.options.${method}.${kind}`,
    })
    const styles = useStyles()
    return (
      <View role="alert" style={[styles.box, kind === 'unavailable-error' ? styles.danger : styles.warning]}>
        <Typography variant="TitleMdDefault" color="ColorTextBaseStrong">
          {t('title')}
        </Typography>
        <Typography variant="BodySmDefault" color="ColorTextBaseDefault">
          {t('message')}
        </Typography>
      </View>
    )
  }

export const PSEDisabledWarning = warningOf('pse', 'unavailable-error')
export const NequiDisabledWarning = warningOf('nequi', 'unavailable-error')
export const CorresponsalDisabledWarning = warningOf('corresponsal', 'unavailable-error')
export const PSEPartialAvailabilityWarning = warningOf('pse', 'partial-availability-error')
export const NequiPartialAvailabilityWarning = warningOf('nequi', 'partial-availability-error')
export const CorresponsalPartialAvailabilityWarning = warningOf('corresponsal', 'partial-availability-error')

const warnings = {
  [UNAVAILABLE]: {
    [PSE]: PSEDisabledWarning,
    [NEQUI]: NequiDisabledWarning,
    [CORRESPONSAL]: CorresponsalDisabledWarning,
  },
  [PARTIAL_AVAILABILITY]: {
    [PSE]: PSEPartialAvailabilityWarning,
    [NEQUI]: NequiPartialAvailabilityWarning,
    [CORRESPONSAL]: CorresponsalPartialAvailabilityWarning,
  },
}

/** What is wrong with the chosen way to pay, if anything. */
export function PaymentMethodDisabledWarning() {
  const { paymentMethod } = useRepayment()
  const status = usePaymentMethodsAvailability().getPaymentMethodAvailability(paymentMethod)
  const Warning =
    paymentMethod && status !== AvailabilityStatuses.AVAILABLE ? warnings[status]?.[paymentMethod] : undefined
  useEffect(() => {
    if (Warning) ampli.viewPaymentMethodErrorWarning({ paymentMethod })
  }, [Warning, paymentMethod])
  return Warning ? <Warning /> : null
}

const useStyles = makeStyles((theme) => ({
  box: { gap: theme.Spacing4, padding: theme.Spacing16, borderWidth: 1, borderRadius: theme.BorderRadiusRound12 },
  danger: { backgroundColor: theme.ColorBackgroundDangerWeak, borderColor: theme.ColorBorderDangerDefault },
  warning: { backgroundColor: theme.ColorBackgroundWarningWeak, borderColor: theme.ColorBorderWarningDefault },
}))
