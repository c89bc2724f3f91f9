import type { FindPlacesQuery } from '@kuvo/shared-bff-util-documents'

type Place = FindPlacesQuery['findPlaces'][number]

/** A found place, ready to be a row. Without an address it has none of that address's fields. */
export type AddressAutocompleteSuggestionsType = Partial<Omit<NonNullable<Place['address']>, '__typename'>> & {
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
    ...(address && {
      street: address.street,
      country: address.country,
      department: address.department,
      municipality: address.municipality,
      neighborhood: address.neighborhood,
    }),
    formattedAddress,
    title,
    name: title,
    description: `${address?.municipality ?? ''} - ${address?.department ?? ''}`.trim(),
  }
}
