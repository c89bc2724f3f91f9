import { Layout } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useNationalIdLogin } from '../../login/useNationalIdLogin'
import { PasswordEntry } from './PasswordEntry'
import { usePasswordEntry } from './usePasswordEntry'

export function PasswordInput() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'password-input' })
  const { handleOnClose } = useNationalIdLogin()
  const entry = usePasswordEntry()
  return (
    <Layout
      title={t('title')}
      description={t('description')}
      handleOnClose={handleOnClose}
      footer={
        <Button.Primary isFullWidth isLoading={entry.isLoading} onPress={entry.handleLogin}>
          {t('actions.submit')}
        </Button.Primary>
      }
    >
      <PasswordEntry {...entry} />
    </Layout>
  )
}
