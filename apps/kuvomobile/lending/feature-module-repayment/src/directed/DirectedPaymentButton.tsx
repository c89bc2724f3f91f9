import { DirectedPaymentEligibility } from '@kuvo/shared-bff-util-documents'
import { Button, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentType } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { BnplTransaction } from '../data/purchase'
import { useHasDirectedPayments } from './eligibility'
import { useDirectedPaymentNavigation } from './useDirectedPaymentNavigation'

interface DirectedPaymentButtonProps {
  bnplTransaction: BnplTransaction
  eligibility?: DirectedPaymentEligibility
}

/** Pays this purchase alone, or says why that has to wait. */
export function DirectedPaymentButton(props: DirectedPaymentButtonProps) {
  const Variant = useHasDirectedPayments() && props.eligibility && variants[props.eligibility]
  return Variant ? <Variant {...props} /> : null
}

const useTexts = () => useTranslation('feature-module-lending', { keyPrefix: 'directed-payment' })

function Available({ bnplTransaction }: DirectedPaymentButtonProps) {
  const { t } = useTexts()
  const { handleNavigate, isLoading } = useDirectedPaymentNavigation()
  const styles = useStyles()
  return (
    <View style={styles.container}>
      <Button.Primary
        isFullWidth
        isLoading={isLoading}
        disabled={isLoading}
        onPress={() => handleNavigate(bnplTransaction)}
      >
        {t('button.available')}
      </Button.Primary>
      <View style={[styles.card, styles.withIcon]}>
        <Icon name="info" color="interactive" size={24} />
        <View style={styles.column}>
          <Text.Title>{t('info-card.title')}</Text.Title>
          <Text.Body>{t('info-card.description')}</Text.Body>
        </View>
      </View>
    </View>
  )
}

interface WaitingProps {
  reason: 'disabled' | 'disabled-overdue'
  button: 'regular-payment' | 'regular-payment-overdue'
}

function Waiting({ reason, button }: WaitingProps) {
  const { t } = useTexts()
  const { handleRegularPayment, isLoading } = useDirectedPaymentNavigation()
  const styles = useStyles()
  return (
    <View style={styles.container}>
      <View style={[styles.card, styles.explanation, reason === 'disabled-overdue' && styles.warning]}>
        <Text.Title>{t(`${reason}.title`)}</Text.Title>
        <Text.Body>{t(`${reason}.description`)}</Text.Body>
        <Button.Primary
          isFullWidth
          isLoading={isLoading}
          disabled={isLoading}
          onPress={handleRegularPayment}
          style={styles.regular}
        >
          {t(`button.${button}`)}
        </Button.Primary>
      </View>
      <Button.Primary isFullWidth disabled>
        {t('button.available')}
      </Button.Primary>
    </View>
  )
}

const Disabled = () => <Waiting reason="disabled" button="regular-payment" />
const DisabledOverdue = () => <Waiting reason="disabled-overdue" button="regular-payment-overdue" />

export const Variants = { Available, Disabled, DisabledOverdue }

const variants: Partial<Record<string, ComponentType<DirectedPaymentButtonProps>>> = {
  [DirectedPaymentEligibility.Available]: Variants.Available,
  [DirectedPaymentEligibility.AvailableLastInstallment]: Variants.Available,
  [DirectedPaymentEligibility.DisabledFocusImmediate]: Variants.Disabled,
  [DirectedPaymentEligibility.DisabledDueSoon]: Variants.Disabled,
  [DirectedPaymentEligibility.DisabledOverdue]: Variants.DisabledOverdue,
}

const useStyles = makeStyles((theme) => ({
  container: { gap: theme.Spacing12 },
  card: {
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    borderRadius: theme.BorderRadiusRound16,
    backgroundColor: theme.color.background.neutral.weaker,
  },
  withIcon: { flexDirection: 'row', gap: theme.Spacing12 },
  column: { flex: 1, gap: theme.Spacing4 },
  explanation: { gap: theme.Spacing4 },
  warning: {
    borderColor: theme.uiKit.colors.yellow[200],
    backgroundColor: theme.uiKit.colors.yellow[50],
  },
  regular: { marginTop: theme.Spacing12 },
}))
