import { ExitQuestion } from '@kuvo/deposits-ui-components'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useOpenAccount } from '../useOpenAccount'
import { useWords } from '../useWords'

/** Whether to leave without the new limits. */
export function LimitsCancelConfirmation() {
  const { title, subtitle, button } = useWords('limits')['cancel-confirmation']
  const navigation = useKuvoNavigation()
  return (
    <ExitQuestion
      title={title}
      description={subtitle}
      leaveLabel={button.confirm}
      stayLabel={button['go-back']}
      onLeave={useOpenAccount()}
      onStay={navigation.goBack}
    />
  )
}
