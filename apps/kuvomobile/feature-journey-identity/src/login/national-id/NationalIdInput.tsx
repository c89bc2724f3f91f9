import { valibotResolver } from '@hookform/resolvers/valibot'
import { Layout } from '@kuvo/ui-components'
import { Form } from '@kuvo/ui-components-mobile'
import { Button } from '@kuvo/ui-kit'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { NumberField } from '../../fields/NumberField'
import { useNationalIdLogin } from '../useNationalIdLogin'
import { useSupport } from '../useSupport'
import { defaultValues, nationalIdSchema } from './nationalIdSchema'
import { useSubmitNationalId } from './useSubmitNationalId'

export function NationalIdInput() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'national-id-input' })
  const { handleOnClose } = useNationalIdLogin()
  const { handleContactSupport } = useSupport()
  const { control, handleSubmit } = useForm({ defaultValues, resolver: valibotResolver(nationalIdSchema) })
  const { submit, isLoading } = useSubmitNationalId()
  const onSubmit = handleSubmit(submit)

  return (
    <Layout
      title={t('title')}
      description={t('description')}
      handleOnClose={handleOnClose}
      handleHelp={handleContactSupport}
      footer={
        <Button.Primary isFullWidth isLoading={isLoading} onPress={() => onSubmit()}>
          {t('actions.continue')}
        </Button.Primary>
      }
    >
      <Form.Root>
        <NumberField
          control={control}
          name="idNumber"
          prefix={defaultValues.idType}
          prefixLabel={t('form.id-type.label')}
          label={t('form.id-number.label')}
          placeholder={t('form.id-number.placeholder')}
          hint={t('form.id-number.hint')}
          error={t('form.id-number.error')}
          testID="national-id-input"
          autoFocus
          autoComplete="off"
          onSubmitEditing={() => onSubmit()}
        />
      </Form.Root>
    </Layout>
  )
}
