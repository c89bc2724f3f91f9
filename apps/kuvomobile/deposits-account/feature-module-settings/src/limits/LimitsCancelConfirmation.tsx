import { ExitQuestion } from '@kuvo/deposits-ui-components'
import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { isUnknown } from '../data-access/RefusedError'
import { useWords } from '../useWords'
import { useTransactionalLimitsContext } from './TransactionalLimitsContext'

/** Whether to leave without the new limits. */
export function LimitsCancelConfirmation() {
  const { button, unsure, ...unsent } = useWords('limits')['cancel-confirmation']
  const { error } = useTransactionalLimitsContext().status
  const { title, subtitle } = error && isUnknown(error) ? unsure : unsent
  const navigation = useKuvoNavigation()
  return (
    <ExitQuestion
      title={title}
      description={subtitle}
      leaveLabel={button.confirm}
      stayLabel={button['go-back']}
      onLeave={useOpenSavings()}
      onStay={navigation.goBack}
    />
  )
}
