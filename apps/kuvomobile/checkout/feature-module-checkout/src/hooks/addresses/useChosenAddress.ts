import { useFetchShippingAddresses } from './useFetchShippingAddresses'

/** Where the purchase goes, as far as it is known. */
export function useChosenAddress() {
  const { data, isPending, isError } = useFetchShippingAddresses()
  return { address: data?.addresses.find(({ isSelected }) => isSelected), isPending, isError }
}
