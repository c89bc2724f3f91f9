import { FormField } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { TopUpPage } from '../../components/TopUpPage'
import { usePhoneNumberInput } from './usePhoneNumberInput'

export function PhoneNumberInput() {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.phone-number-input' })
  const { form, actions } = usePhoneNumberInput()
  return (
    <TopUpPage
      title={t('nav-title')}
      footer={
        <Button.Primary isFullWidth disabled={!form.formState.isValid} onPress={() => actions.handleContinue()}>
          {t('cta')}
        </Button.Primary>
      }
    >
      <Text.Title variant="screen">{t('title')}</Text.Title>
      <FormField
        control={form.control}
        name="phoneNumber"
        label={t('label')}
        hint={t('hint')}
        placeholder={t('placeholder')}
        keyboardType="phone-pad"
        autoComplete="tel"
        returnKeyType="done"
        autoFocus
      />
    </TopUpPage>
  )
}
