/*
 * Tells how a cash advance application stands, choosing by the `status` of the route between a
 * message of progress and one of failure. Both take their texts from one translation prefix and
 * lead back by the same handler; the failure also offers a way to support.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { CashAdvanceRejectionReason } from '@kuvo/shared-bff-util-documents'
import { MessageScreen } from '@kuvo/ui-components'
import { SceneSunrise } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useBackNavigation } from '../useBackNavigation'

interface StatusParams {
  status: typeof CashAdvanceRejectionReason.Processing | typeof CashAdvanceRejectionReason.Error
  /**
   * Optional, as the progress text has a version that names no sum.
   */
  amount?: number
}

/** What became of an application: it's in progress, or it failed. */
export function CashAdvanceStatusScreen() {
  const { status, amount } = useKuvoRoute<StatusParams>().params
  // Whatever isn't `Processing` ends as a failure, so a status added to the type lands there until
  // it gets a branch of its own.
  return status === CashAdvanceRejectionReason.Processing ? <InProgress amount={amount} /> : <Failed />
}

const useTexts = () => useTranslation('feature-module-lending', { keyPrefix: 'cash-advance.status' })

function InProgress({ amount }: { amount?: number }) {
  const { t } = useTexts()
  const { handleBack } = useBackNavigation()
  // An amount of 0 counts as absent: 0 takes the plain description, while 50000 is formatted and
  // put into the text.
  return (
    <MessageScreen
      Scene={SceneSunrise}
      title={t('in-progress.title')}
      description={
        amount
          ? t('in-progress.description-with-amount', { amount: formatCurrency(amount) })
          : t('in-progress.description')
      }
      handleGoBack={handleBack}
      actions={
        <Button.Primary isFullWidth onPress={handleBack}>
          {t('understood')}
        </Button.Primary>
      }
    />
  )
}

function Failed() {
  const { t } = useTexts()
  const { handleBack } = useBackNavigation()
  const { handleWhatsappContact } = useContactSupport()
  // The support handler is wrapped in an arrow, so the press event doesn't reach it as an
  // argument.
  return (
    <MessageScreen
      title={t('error.title')}
      description={t('error.description')}
      handleGoBack={handleBack}
      actions={
        <>
          <Button.Primary isFullWidth onPress={handleBack}>
            {t('understood')}
          </Button.Primary>
          <Button.Ghost isFullWidth onPress={() => handleWhatsappContact()}>
            {t('support')}
          </Button.Ghost>
        </>
      }
    />
  )
}
