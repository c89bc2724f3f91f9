import { DepositAccountProcessStatus } from '@kuvo/shared-bff-util-documents'
import { MessageScreen } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { useTranslation } from 'react-i18next'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'

const { Abandoned, Rejected, Denied } = DepositAccountProcessStatus

/** The opening has ended without an account. Whoever comes back meets this again, so it leads to a new one. */
export function Failed() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'status.failed' })
  const { events, leave, processStatus, startAgain } = useDepositsAccountNavigationContext()
  const { handleWhatsappContactCF } = useContactSupport()
  const status = processStatus?.status
  const isRefused = status === Rejected || status === Denied
  const reason = isRefused ? 'refused' : status === Abandoned ? 'abandoned' : 'broken'

  function close() {
    events.SELECT_CLOSE_STATUS_SCREEN_ACCOUNT_CREATION()
    leave()
  }
  function askWhy() {
    events.SELECT_CF_SUPPORT_CONTACT({ contactDetail: 'Account opening ended' })
    handleWhatsappContactCF()
  }
  const ask = { onPress: askWhy, children: t('support') }
  const again = { onPress: startAgain, children: t('again') }
  // Whoever was refused will hardly fare better at once.
  const [first, second] = isRefused ? [ask, again] : [again, ask]
  return (
    <MessageScreen
      title={t(`${reason}.title`)}
      description={t(`${reason}.description`)}
      handleOnClose={close}
      actions={
        <>
          <Button.Primary isFullWidth {...first} />
          <Button.Secondary isFullWidth {...second} />
        </>
      }
    />
  )
}
