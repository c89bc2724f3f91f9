import { useTranslation } from 'react-i18next'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'
import { useUpdateDepositProcessStatus } from '../process/useUpdateDepositProcessStatus'
import { Detail } from './Detail'

/** What was checked is right. The opening goes on once they have read so. */
export function Validated() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'status.validated' })
  const { setValidatedFinished } = useDepositsAccountNavigationContext()
  const { updateToInProgress } = useUpdateDepositProcessStatus()
  function goOn() {
    updateToInProgress()
    setValidatedFinished(true)
  }
  return <Detail text={{ title: t('title'), description: t('description'), button: t('button') }} onPress={goOn} />
}
