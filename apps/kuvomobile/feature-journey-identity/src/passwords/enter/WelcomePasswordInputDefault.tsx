import { Layout } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'
import { PasswordEntry } from './PasswordEntry'
import { WaysIn } from './WaysIn'
import { useWelcomePasswordInputContext } from './WelcomePasswordInputContext'

export function WelcomePasswordInputDefault() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'welcome-password-input' })
  const { userName, entry, handleGoBack } = useWelcomePasswordInputContext()
  return (
    <Layout
      title={t('title', { userName })}
      description={t('description')}
      handleGoBack={handleGoBack}
      footer={<WaysIn />}
    >
      <PasswordEntry {...entry} />
    </Layout>
  )
}
