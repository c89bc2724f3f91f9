import { useDepositsAccount } from '@kuvo/shared-state'
import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useHomeContext } from '../HomeContext'

/** Hides all amounts of the app, and shows them again. */
export function VisibleAmountHandler() {
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'amounts' })
  const { amountVisible } = useDepositsAccount()
  const { handleAmountVisibility } = useHomeContext().actions
  return (
    <Touchable aria-label={t(amountVisible ? 'hide' : 'show')} hitSlop={12} onPress={handleAmountVisibility}>
      <Icon name={amountVisible ? IconName.Eye : IconName.EyeClosed} size={24} intensity="strong" />
    </Touchable>
  )
}
