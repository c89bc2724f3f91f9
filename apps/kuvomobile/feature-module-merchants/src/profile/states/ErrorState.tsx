import { LoadFailed, Page } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'
import { useScreenContext } from '../ScreenContext'

export function ErrorState() {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-profile-v3.error-state' })
  const { handleGoBack, retry } = useScreenContext()
  return (
    <Page title={t('header-title')} onBack={handleGoBack}>
      <LoadFailed title={t('error-title')} description={t('error-subtitle')} onRetry={retry} />
    </Page>
  )
}
