import { Button, IconName, Text } from '@kuvo/ui-kit'
import { useFormContext, useFormState, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { StepScreen } from '../layout/StepScreen'
import { useAddressContext } from './AddressContext'
import type { AddressValues } from './addressForm'

/** The address as it will be sent. */
export function Confirmation() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'steps.address' })
  const { actions, status } = useAddressContext()
  const { control, handleSubmit } = useFormContext<AddressValues>()
  const { isValid } = useFormState({ control })
  const [formattedAddress, additionalInformation = '', department, municipality] = useWatch({
    control,
    name: ['formattedAddress', 'additionalInformation', 'department', 'municipality'],
  })
  const submit = handleSubmit(actions.handleSubmit)
  return (
    <StepScreen
      isSystemBackOff
      title={t('confirmation.title')}
      icon={IconName.NearMe}
      onBack={actions.handleCompletionAddress}
      action={
        <Button.Ghost isFullWidth disabled={status.isLoading} onPress={actions.handleCompletionAddress}>
          {t('actions.edit')}
        </Button.Ghost>
      }
      submitLabel={t('actions.submit-button')}
      disabled={!isValid}
      onSubmit={() => submit()}
    >
      <Text.Title variant="body">{`${formattedAddress}\n${additionalInformation}`}</Text.Title>
      <Text.Body variant="large">{`${department.label} - ${municipality.label}`}</Text.Body>
    </StepScreen>
  )
}
