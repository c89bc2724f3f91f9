import type { GetClientInformationAddressQuery } from '@kuvo/shared-bff-util-documents'
import type { AddressAutocompleteSuggestionsType } from '@kuvo/shared-feature-location'
import type { DeliveryAddress } from '../CreateCardSchema'

export type StoredAddress = NonNullable<
  NonNullable<GetClientInformationAddressQuery['getAccount']['client']>['address']
>

/** Known by its name alone. */
const named = (name: string) => ({ label: name, value: name })

/** Without the apartment, which stands apart in what is stored, no card would arrive. */
export const fromStored = ({
  googlePlaceApiId,
  formattedAddress,
  department,
  municipality,
  street,
}: StoredAddress): DeliveryAddress => ({
  googlePlaceApiId: googlePlaceApiId || undefined,
  formattedAddress,
  additionalInformation: street?.additionalInformation || undefined,
  department: named(department),
  municipality: named(municipality),
})

/** A found place may lie in another municipality than the one that was written: the parcel goes to the place. */
export const atPlace = (
  written: DeliveryAddress,
  { googlePlaceApiId, formattedAddress, department, municipality }: AddressAutocompleteSuggestionsType,
): DeliveryAddress => ({
  ...written,
  googlePlaceApiId,
  formattedAddress: formattedAddress || written.formattedAddress,
  department: department ? named(department) : written.department,
  municipality: municipality ? named(municipality) : written.municipality,
})

/** As people read it: the street with what is behind the door, then the place. */
export function linesOf(address?: DeliveryAddress) {
  const join = (parts: (string | undefined)[], between: string) => parts.filter(Boolean).join(between)
  return {
    street: join([address?.formattedAddress, address?.additionalInformation], '\n'),
    place: join([address?.department.label, address?.municipality.label], ' - '),
  }
}
