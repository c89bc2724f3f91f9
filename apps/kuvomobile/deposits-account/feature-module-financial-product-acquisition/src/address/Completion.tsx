import { FeatureLocationsComponents, FeatureLocationsHooks } from '@kuvo/shared-feature-location'
import { BaseCard, FormField } from '@kuvo/ui-components'
import { Checkbox, Input, Select, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useFormContext, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { StepScreen } from '../layout/StepScreen'
import { useAddressContext } from './AddressContext'
import { type AddressValues, defaultValues, nowhere } from './addressForm'

const fields = ['department', 'municipality', 'formattedAddress'] as const

/** Where the address is written. */
export function Completion() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'steps.address' })
  const { data, actions } = useAddressContext()
  const { control, reset, setValue, trigger } = useFormContext<AddressValues>()
  const [department, municipality, formattedAddress, googlePlaceApiId] = useWatch({
    control,
    name: ['department', 'municipality', 'formattedAddress', 'googlePlaceApiId'],
  })
  const departments = FeatureLocationsHooks.useListDepartments()
  const municipalities = FeatureLocationsHooks.useListMunicipality(department.value)
  const { residence } = data
  // Many cities have the same street.
  const isAtHome =
    municipality.value === residence?.municipality.value && formattedAddress === residence.formattedAddress
  const styles = useStyles()

  /** What was found no longer is what is written here. */
  const forgetPlace = () => setValue('googlePlaceApiId', undefined)
  const optionOf = (options: { label: string; value: string }[] | undefined, value: unknown) =>
    options?.find((option) => option.value === value) ?? nowhere

  async function goOn() {
    if (!(await trigger(fields, { shouldFocus: true }))) return
    actions.handleVerifyAddress(isAtHome || Boolean(googlePlaceApiId))
  }

  return (
    <StepScreen
      isSystemBackOff
      title={t(data.isForCard ? 'completion.card-title' : 'completion.title')}
      description={t(data.isForCard ? 'completion.card-description' : 'completion.description')}
      submitLabel={t('actions.continue')}
      onSubmit={() => void goOn()}
    >
      {residence && (
        <BaseCard style={styles.toggle}>
          <Checkbox value={isAtHome} onValueChange={(isIt) => reset(isIt ? residence : defaultValues)}>
            <Text.Body variant="large">{t('completion.same-address')}</Text.Body>
          </Checkbox>
        </BaseCard>
      )}
      <FeatureLocationsComponents.FailedLists lists={[departments, municipalities]} />
      <FormField control={control} name="department" label={t('completion.department')}>
        {({ value, onValueChange, ...field }) => (
          <Select
            {...field}
            searchable
            items={departments.data ?? []}
            placeholder={t('completion.choose')}
            value={value.value}
            onValueChange={(chosen) => {
              if (chosen === value.value) return
              onValueChange(optionOf(departments.data, chosen))
              setValue('municipality', nowhere)
              forgetPlace()
            }}
          />
        )}
      </FormField>
      <FormField control={control} name="municipality" label={t('completion.municipality')}>
        {({ value, onValueChange, ...field }) => (
          <Select
            {...field}
            searchable
            disabled={!department.value}
            items={municipalities.data ?? []}
            placeholder={t('completion.choose')}
            value={value.value}
            onValueChange={(chosen) => {
              if (chosen === value.value) return
              onValueChange(optionOf(municipalities.data, chosen))
              forgetPlace()
            }}
          />
        )}
      </FormField>
      <FormField
        control={control}
        name="formattedAddress"
        label={t('completion.address')}
        hint={t('completion.address-hint')}
      >
        {({ onValueChange, ...field }) => (
          <Input
            {...field}
            autoComplete="street-address"
            onChangeText={(text) => {
              onValueChange(text)
              forgetPlace()
            }}
          />
        )}
      </FormField>
      <FormField
        control={control}
        name="additionalInformation"
        label={t('completion.more')}
        hint={t('completion.more-hint')}
        returnKeyType="done"
      />
    </StepScreen>
  )
}

const useStyles = makeStyles((theme) => ({ toggle: { padding: theme.Spacing16 } }))
