import { useCreditLoad } from '@kuvo/shared-feature-lending'
import { LoadFailed, NavbarBottomPadding } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'

/** Nothing is known of the person's credit. The rest of the app goes on without it. */
export function CreditFailed() {
  const { t } = useTranslation('feature-module-lending')
  const { reload } = useCreditLoad()
  return (
    <>
      <LoadFailed title={t('load-failed')} onRetry={reload} />
      <NavbarBottomPadding />
    </>
  )
}
