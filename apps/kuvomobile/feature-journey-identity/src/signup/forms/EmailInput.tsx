import { valibotResolver } from '@hookform/resolvers/valibot'
import { AccountCreationRecipient } from '@kuvo/shared-bff-util-documents'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { FormField, Layout } from '@kuvo/ui-components'
import { Form } from '@kuvo/ui-components-mobile'
import { Button } from '@kuvo/ui-kit'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useAccountCreationContext } from '../journey/AccountCreationContext'
import { useAccountCreation } from '../journey/useAccountCreation'
import { emailSchema } from './emailSchema'

export function EmailInput() {
  const { t } = useTranslation('feature-journey-identity')
  const { email, isLoading, setEmail } = useAccountCreationContext()
  const { sendOtpForAccountCreation, handleOnClose } = useAccountCreation()
  const { control, handleSubmit } = useForm({ defaultValues: { email }, resolver: valibotResolver(emailSchema(t)) })
  // Behind this screen lies a code that was used.
  useBackHandlerRemover()

  const onSubmit = handleSubmit(async ({ email: address }) => {
    if (isLoading) return
    setEmail(address)
    await sendOtpForAccountCreation(AccountCreationRecipient.Email, address)
  })

  return (
    <Layout
      title={t('email-input.title')}
      description={t('email-input.description')}
      handleOnClose={handleOnClose}
      footer={
        <Button.Primary isFullWidth isLoading={isLoading} onPress={() => onSubmit()}>
          {t('email-input.actions.continue')}
        </Button.Primary>
      }
    >
      <Form.Root>
        <FormField
          control={control}
          name="email"
          label={t('email-input.form.email.label')}
          isLabelHidden
          placeholder={t('email-input.form.email.placeholder')}
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          inputMode="email"
          returnKeyType="done"
          onSubmitEditing={() => onSubmit()}
        />
      </Form.Root>
    </Layout>
  )
}
