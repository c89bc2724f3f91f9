import { useAuth } from '@kuvo/shared-state'
import { useTranslation } from 'react-i18next'
import { splitNameInTwoColumns } from './splitNameInTwoColumns'

/** What is known of whoever is logged in, ready to be confirmed. */
export function useUserInfo() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', {
    keyPrefix: 'steps.personal-information-confirmation.data',
  })
  const { firstName = '', fullName, document, email, phoneNumber = '' } = useAuth()
  return {
    dataProps: {
      name: { value: firstName },
      fullName: { value: splitNameInTwoColumns(fullName) },
      id: { label: t('dni'), value: document?.number, isValid: Boolean(document) },
      email: { label: t('mail'), value: email, isValid: Boolean(email) },
      phone: { label: t('cellphone'), value: phoneNumber, isValid: phoneNumber !== '' },
    },
  }
}
