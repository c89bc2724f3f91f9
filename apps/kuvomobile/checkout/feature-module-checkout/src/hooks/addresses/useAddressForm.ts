import { valibotResolver } from '@hookform/resolvers/valibot'
import { useForm } from 'react-hook-form'
import type { ShippingAddress } from '../../data/types'
import { type AddressFormValues, defaultValues, schema } from './addressForm'

const names = Object.keys(defaultValues) as (keyof AddressFormValues)[]

/** What the form shows of an address; the server leaves out what nobody filled in. */
const valuesOf = (address: Partial<ShippingAddress>) =>
  Object.fromEntries(names.map((name) => [name, address[name] ?? ''])) as AddressFormValues

/** The form for a new address, or for one that exists. */
export const useAddressForm = (address?: Partial<ShippingAddress>) =>
  useForm({ defaultValues: address ? valuesOf(address) : defaultValues, resolver: valibotResolver(schema) })
