/*
 * Draws the address form as four sections over one form handle, which holds the values, while the
 * lists to choose from come in as props. A choice in a dropdown is written to that handle, and
 * sections that watch a value redraw from it. What lies below a department or municipality is
 * emptied when a choice makes it outdated, so the order of the fields matters: state, city, then
 * neighborhood and postal code.
 */
import { FormField } from '@kuvo/ui-components'
import { Form } from '@kuvo/ui-components-mobile'
import { Select, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { AddressFormValues } from '../../../hooks/addresses/addressForm'
import type { useAddressForm } from '../../../hooks/addresses/useAddressForm'
import type { useAddressLists } from './useAddressLists'

type AddressFormHandle = ReturnType<typeof useAddressForm>
type Lists = ReturnType<typeof useAddressLists>
/**
 * Gives a section the form and just the lists it names. With the default of never, Pick leaves
 * nothing, so BasicInfoSection gets the form alone.
 */
type Section<Names extends keyof Lists = never> = { form: AddressFormHandle } & Pick<Lists, Names>

const useTexts = () =>
  useTranslation('feature-module-checkout', { keyPrefix: 'screens.address-management-form.form' }).t

type AddressFormProps = Section<
  'statesDropdownData' | 'citiesDropdownData' | 'streetTypesDropdownData' | 'neighborhoodsDropdownData'
>

/**
 * Sections are handed all the lists, and their types let each one take out just its own.
 */
export const AddressForm = ({ form, ...lists }: AddressFormProps) => (
  <Form.Root>
    <BasicInfoSection form={form} />
    <LocationSection form={form} {...lists} />
    <StreetDetailsSection form={form} {...lists} />
    <AdditionalInfoSection form={form} {...lists} />
  </Form.Root>
)

function BasicInfoSection({ form: { control } }: Section) {
  const t = useTexts()
  return <FormField control={control} name="name" label={t('name.label')} placeholder={t('name.placeholder')} />
}

interface DropdownFieldProps {
  form: AddressFormHandle
  /**
   * Tied to the form's values, so a misspelt field name doesn't compile.
   */
  name: keyof AddressFormValues
  label: string
  placeholder: string
  data: { label: string; value: string }[]
  /**
   * Runs after the form has taken the new value, and also when the same entry is picked again.
   */
  onValueChange?: (value: string) => void
  disabled?: boolean
}

/** A long list can be searched. */
const SEARCHABLE_FROM = 11

/** One of what the server knows. */
export function AddressFormDropdownField({
  form: { control, setValue },
  name,
  label,
  placeholder,
  data,
  onValueChange,
  disabled,
}: DropdownFieldProps) {
  function choose(value: unknown) {
    // A cleared or odd value is dropped before it reaches the form, so a choice can replace a
    // value but not empty it, and onValueChange can count on a non-empty string.
    if (typeof value !== 'string' || value === '') return
    // By itself setValue neither validates nor marks the field as changed, so both are asked for;
    // an error shown on the field goes once something valid is picked.
    setValue(name, value, { shouldValidate: true, shouldDirty: true })
    onValueChange?.(value)
  }
  // The field's own props are spread first, so that choose takes the place of any change handler
  // among them. A list of 10 entries has no search, one of 11 has.
  return (
    <FormField control={control} name={name} label={label} isRequired>
      {(field) => (
        <Select
          {...field}
          items={data}
          placeholder={placeholder}
          disabled={disabled}
          searchable={data.length >= SEARCHABLE_FROM}
          onValueChange={choose}
        />
      )}
    </FormField>
  )
}

function LocationSection({
  form,
  statesDropdownData,
  citiesDropdownData,
}: Section<'statesDropdownData' | 'citiesDropdownData'>) {
  const t = useTexts()
  const { control, setValue } = form
  // This is the value of the last render. In the handler below it is still the department from
  // before the choice, although the form already holds the new one, and that is what makes the
  // comparison there work.
  const state = useWatch({ control, name: 'state' })
  return (
    <>
      <AddressFormDropdownField
        form={form}
        name="state"
        label={t('state.label')}
        placeholder={t('state.placeholder')}
        data={statesDropdownData}
        onValueChange={(value) => {
          // Picking the same department again must not cost people the city and neighborhood they
          // have filled in.
          if (value === state) return
          // These belong to the department before. They are emptied without asking for validation,
          // so clearing them doesn't itself call for errors on fields nobody has touched.
          for (const below of ['city', 'neighborhood', 'postalCode'] as const) setValue(below, '')
        }}
      />
      <AddressFormDropdownField
        form={form}
        name="city"
        label={t('city.label')}
        placeholder={t('city.placeholder')}
        data={citiesDropdownData}
        disabled={!state}
        onValueChange={(value) => {
          // The neighborhood was one of the municipality before. The entry is found by its value,
          // and one without a postal code leaves the field empty instead of keeping the last code.
          setValue('neighborhood', '')
          // Another municipality's code would send the parcel there.
          setValue('postalCode', citiesDropdownData.find((city) => city.value === value)?.postalCode ?? '')
        }}
      />
    </>
  )
}

/** A farm's road has a name, and no numbers. */
const isRural = (streetType: string) => /vereda|kil[oó]metro/i.test(streetType)

function StreetDetailsSection({ form, streetTypesDropdownData }: Section<'streetTypesDropdownData'>) {
  const t = useTexts()
  const styles = useStyles()
  const { control } = form
  // Trimmed because it doubles as the label of the next field: a chosen "Calle" is shown there,
  // while an empty value, or one of mere spaces, falls back to the general label.
  const streetType = useWatch({ control, name: 'streetType' }).trim()
  return (
    <>
      <View style={styles.row}>
        <View style={styles.half}>
          <AddressFormDropdownField
            form={form}
            name="streetType"
            label={t('street-type.label')}
            placeholder={t('street-type.placeholder')}
            data={streetTypesDropdownData}
          />
        </View>
        <View style={styles.half}>
          <FormField control={control} name="streetIdentifier" label={streetType || t('number.label')} isRequired />
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.half}>
          <FormField
            control={control}
            name="streetComplement1"
            label={t('street-complement.label')}
            placeholder={t('street-complement.placeholder')}
            hint={isRural(streetType) ? t('street-complement.none') : undefined}
            isRequired
          />
        </View>
        <View style={styles.dash}>
          <Text.Body variant="large">-</Text.Body>
        </View>
        <View style={styles.half}>
          <FormField control={control} name="streetComplement2" label={t('street-complement-2.label')} />
        </View>
      </View>
    </>
  )
}

/**
 * With no list to choose from, the neighborhood is typed in. That is so while the list is loading,
 * when it couldn't be read, and when the municipality has none; both kinds of field write to the
 * same form value.
 */
function AdditionalInfoSection({ form, neighborhoodsDropdownData }: Section<'neighborhoodsDropdownData'>) {
  const t = useTexts()
  const { control } = form
  // Just the typed field gets this hint, since whoever has a list picks from it.
  const hint = isRural(useWatch({ control, name: 'streetType' })) ? t('neighborhood.rural') : undefined
  const texts = { label: t('neighborhood.label'), placeholder: t('neighborhood.placeholder') }
  return (
    <>
      {neighborhoodsDropdownData.length > 0 ? (
        <AddressFormDropdownField form={form} name="neighborhood" data={neighborhoodsDropdownData} {...texts} />
      ) : (
        <FormField control={control} name="neighborhood" isRequired hint={hint} {...texts} />
      )}
      <FormField
        control={control}
        name="additionalInformation"
        label={t('additional-information.label')}
        placeholder={t('additional-information.placeholder')}
        multiline
        numberOfLines={3}
      />
      <FormField
        control={control}
        name="receiverName"
        label={t('receiver-name.label')}
        placeholder={t('receiver-name.placeholder')}
        returnKeyType="done"
      />
    </>
  )
}

/**
 * Both halves take an equal share of what the dash and the gaps leave over.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: theme.Spacing12 },
  half: { flex: 1 },
  // As high as the fields beside it, below their labels.
  dash: { height: 50, marginTop: 26, justifyContent: 'center' },
}))
