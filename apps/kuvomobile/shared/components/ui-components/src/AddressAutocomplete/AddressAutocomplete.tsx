import { Form } from '@kuvo/ui-components-mobile'
import { removeCharactersFromText } from '@kuvo/utils'
import { type FieldPath, type FieldValues, type UseFormReturn, useController } from 'react-hook-form'
import type { SimpleItemProps } from '../ItemList/SimpleItem'
import { AutocompleteSuggestions } from './AutocompleteSuggestions'

interface Search<Place> {
  data?: readonly Place[] | null
  isLoading: boolean
  setQuery: (query: string) => void
}

export interface AddressAutocompleteProps<Values extends FieldValues, Place extends SimpleItemProps> {
  /** The field holds a place, whose `formattedAddress` is shown. */
  name: FieldPath<Values>
  form: Pick<UseFormReturn<Values>, 'control'>
  /** Hears the chosen suggestion; writing it into the form is up to the screen. */
  onSelect?: (place: Place) => void
  useFindPlaces: () => Search<Place>
  /** Narrows every search, for example by the city. */
  auxiliaryQuery?: string
  disabled?: boolean
  label?: string
  placeholder?: string
  /** Stands in for the validation’s own message. */
  errorMessage?: string
}

export function AddressAutocomplete<Values extends FieldValues, Place extends SimpleItemProps>({
  useFindPlaces,
  ...rest
}: AddressAutocompleteProps<Values, Place>) {
  return <AddressField {...rest} {...useFindPlaces()} />
}

/** Apart from the hook that it is given: a component that calls such a one isn't memoised. */
function AddressField<Values extends FieldValues, Place extends SimpleItemProps>({
  name,
  form,
  onSelect,
  data,
  isLoading,
  setQuery,
  auxiliaryQuery = '',
  disabled = false,
  label = '',
  placeholder = '',
  errorMessage = '',
}: Omit<AddressAutocompleteProps<Values, Place>, 'useFindPlaces'> & Search<Place>) {
  const { field, fieldState } = useController({ name, control: form.control })
  const place: { formattedAddress?: string } | undefined = field.value

  return (
    <Form.FormItem>
      <Form.FormLabel>{label}</Form.FormLabel>
      <AutocompleteSuggestions
        value={place?.formattedAddress ?? ''}
        suggestions={data}
        onTyping={(text) => setQuery(removeCharactersFromText(`${text} ${auxiliaryQuery}`.trim()))}
        onSelect={(chosen) => {
          setQuery('')
          onSelect?.(chosen)
        }}
        disabled={disabled}
        placeholder={placeholder}
        loading={isLoading}
        label={label}
        status={fieldState.error && 'error'}
        onBlur={field.onBlur}
      />
      {fieldState.error && <Form.FormMessage>{errorMessage}</Form.FormMessage>}
    </Form.FormItem>
  )
}
