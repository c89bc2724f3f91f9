import { ExitQuestion } from '@kuvo/deposits-ui-components'
import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useCashInContext } from '../../flow/CashInContext'

/** Asked before the bank alone: what has begun there isn't called off by leaving. */
export function CashInCancellation() {
  const { t } = useTranslation('feature-module-cash-in', { keyPrefix: 'cash-in.screens.modal' })
  const { form } = useCashInContext()
  const navigation = useKuvoNavigation()
  const leave = useOpenSavings()
  return (
    <ExitQuestion
      title={t('title')}
      description={t('description')}
      leaveLabel={t('actions.cancel')}
      stayLabel={t('actions.continue')}
      onLeave={() => {
        form.reset()
        leave()
      }}
      onStay={() => navigation.goBack()}
    />
  )
}
