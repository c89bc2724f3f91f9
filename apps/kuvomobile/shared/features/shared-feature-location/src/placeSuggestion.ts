import type { FindPlacesQuery } from '@kuvo/shared-bff-util-documents'

type Place = FindPlacesQuery['findPlaces'][number]
type Address = ReturnType<typeof addressOf>

/** A found place, ready to be a row. Without an address it has none of that address's fields. */
export type AddressAutocompleteSuggestionsType = Partial<Address> & {
  googlePlaceApiId: string
  formattedAddress?: string | null
  title: string
  name: string
  description: string
}

export function toSuggestion({ id, formattedAddress, address }: Place): AddressAutocompleteSuggestionsType {
  const title = formattedAddress || ''
  return {
    googlePlaceApiId: id,
    ...(address && addressOf(address)),
    formattedAddress,
    title,
    name: title,
    description: `${address?.municipality ?? ''} - ${address?.department ?? ''}`.trim(),
  }
}

/** Field by field: forms send it on, and no input takes the client's own marks in an answer. */
function addressOf({ street, country, department, municipality, neighborhood }: NonNullable<Place['address']>) {
  const { principal, secondary, additional } = street ?? {}
  return { street: { principal, secondary, additional }, country, department, municipality, neighborhood }
}
