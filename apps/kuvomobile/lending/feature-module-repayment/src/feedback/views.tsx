import { ampli } from '@kuvo/data-access-analytics'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { Sunrise } from '@kuvo/ui-icons'
import { makeStyles, useTheme } from '@kuvo/ui-theme'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { type ReactNode, useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { TransactionStatusValues } from '../constants'
import { PaymentDetailsCard } from '../payments/cards/PaymentDetailsCard'
import { RepaymentStepWizardButton, RepaymentStepWizardContent, RepaymentStepWizardFooter } from '../wizard/StepWizard'
import { ResultIcon } from './ResultMessage'

export interface TransactionSummary {
  amount: number
  paymentMethod: string
}

interface ExitProps {
  onExit: () => void
}

interface FeedbackProps extends ExitProps {
  /** Missing while nobody can be reached. */
  transaction?: TransactionSummary
}

interface ResultProps extends FeedbackProps {
  name: string
  color: 'warning' | 'danger'
  icon: string
  /** For whoever may have lost money: somebody to ask. */
  hasSupport?: boolean
  children?: ReactNode
}

function Result({ name, color, icon, transaction, onExit, hasSupport, children }: ResultProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: `repayment.feedback.${name}` })
  const [now] = useState(() => new Date().toISOString())
  const styles = useStyles()
  return (
    <>
      <RepaymentStepWizardContent style={styles.content}>
        {children}
        <ResultIcon color={color} icon={icon} />
        <Typography variant="HeadlineLgStrong" color="ColorTextBaseStrong">
          {t('title')}
        </Typography>
        <Typography variant="BodyMdDefault" color="ColorTextBaseDefault">
          {t('message')}
        </Typography>
        {transaction && (
          <View style={styles.card}>
            <PaymentDetailsCard {...transaction} paymentDate={now} />
          </View>
        )}
      </RepaymentStepWizardContent>
      <RepaymentStepWizardFooter>
        <RepaymentStepWizardButton onPress={onExit}>{t('cta-label')}</RepaymentStepWizardButton>
        {hasSupport && <SupportButton />}
      </RepaymentStepWizardFooter>
    </>
  )
}

function SupportButton() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.feedback' })
  const { handleWhatsappContact } = useContactSupport()
  return (
    <RepaymentStepWizardButton variant="ghost" onPress={() => handleWhatsappContact()}>
      {t('support')}
    </RepaymentStepWizardButton>
  )
}

export const RepaymentNotFoundFeedback = ({ onExit }: ExitProps) => (
  <Result name="not-found" color="warning" icon="warning" hasSupport onExit={onExit} />
)

export const RepaymentDuplicatePaymentFeedback = (props: FeedbackProps) => (
  <Result name="duplicate-payment" color="danger" icon="error" hasSupport {...props} />
)

export function RepaymentPendingFeedback(props: FeedbackProps) {
  useViewEvent(TransactionStatusValues.PENDING, props.transaction)
  const { ColorBackgroundBaseStrong } = useTheme()
  const styles = useStyles()
  return (
    <Result name={props.transaction ? 'pending' : 'unreachable'} color="warning" icon="warning" {...props}>
      <View style={styles.scene}>
        <Sunrise rise="half" ground={ColorBackgroundBaseStrong} />
      </View>
    </Result>
  )
}

export function RepaymentErrorFeedback(props: FeedbackProps) {
  useViewEvent(TransactionStatusValues.ERROR, props.transaction)
  return <Result name="error" color="danger" icon="error" {...props} />
}

/** Once for each time that the result is shown. */
function useViewEvent(paymentStatus: string, { paymentMethod = '' }: Partial<TransactionSummary> = {}) {
  const [shown] = useState({ paymentStatus, paymentMethod })
  useEffect(() => ampli.viewTransactionFeedback(shown), [shown])
}

const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing8, paddingTop: theme.Spacing24 },
  card: { marginVertical: theme.Spacing16 },
  scene: { marginTop: -theme.Spacing24, marginHorizontal: -theme.Spacing24 },
}))
