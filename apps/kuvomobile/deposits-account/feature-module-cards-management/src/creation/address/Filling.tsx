import { FeatureLocationsComponents, FeatureLocationsHooks } from '@kuvo/shared-feature-location'
import { FormField } from '@kuvo/ui-components'
import { Form } from '@kuvo/ui-components-mobile'
import { Button, Select } from '@kuvo/ui-kit'
import { useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useListDepartments } from '../../data/address'
import { Layout } from '../../layout/Layout'
import { Heading } from '../../layout/parts'
import { emptyAddress } from '../CreateCardSchema'
import { usePhysicalCardDeliveryAddressFormContext } from './PhysicalCardDeliveryAddressFormContext'

interface Place {
  value: string
  label: string
}

export function Filling() {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.physical-card-delivery-address-form.filling',
  })
  const { form, handleFilled } = usePhysicalCardDeliveryAddressFormContext()
  const { control, setValue } = form
  const department = useWatch({ control, name: 'address.department.value' })
  const departments = useListDepartments()
  const municipalities = FeatureLocationsHooks.useListMunicipality(department)

  const choice = (places: Place[], choose: (place: Place) => void) => (id: string | null) => {
    const place = places.find(({ value }) => value === id)
    if (place) choose(place)
  }
  return (
    <>
      <Layout.Body>
        <Heading title={t('title')} />
        <Form.Root>
          <FormField control={control} name="address.department" label={t('department')}>
            {({ value, onValueChange, ...field }) => (
              <Select
                {...field}
                searchable
                items={departments.data}
                value={value.value}
                placeholder={t('choose')}
                onValueChange={choice(departments.data, (place) => {
                  if (place.value !== value.value) setValue('address.municipality', emptyAddress.municipality)
                  onValueChange(place)
                })}
              />
            )}
          </FormField>
          <FormField control={control} name="address.municipality" label={t('municipality')}>
            {({ value, onValueChange, ...field }) => (
              <Select
                {...field}
                searchable
                disabled={!department}
                items={municipalities.data ?? []}
                value={value.value}
                placeholder={t('choose')}
                onValueChange={choice(municipalities.data ?? [], onValueChange)}
              />
            )}
          </FormField>
          <FeatureLocationsComponents.FailedLists lists={[departments, municipalities]} />
          <FormField
            control={control}
            name="address.formattedAddress"
            label={t('address')}
            placeholder={t('address-example')}
            autoComplete="street-address"
          />
          <FormField
            control={control}
            name="address.additionalInformation"
            label={t('additional-information')}
            placeholder={t('additional-information-example')}
            returnKeyType="done"
          />
        </Form.Root>
      </Layout.Body>
      <Layout.Footer>
        <Button.Primary isFullWidth onPress={() => void handleFilled()}>
          {t('submit')}
        </Button.Primary>
      </Layout.Footer>
    </>
  )
}
