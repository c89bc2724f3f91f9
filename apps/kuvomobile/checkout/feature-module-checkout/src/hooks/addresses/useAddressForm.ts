import { valibotResolver } from '@hookform/resolvers/valibot'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import type { ShippingAddress } from '../../data/types'
import { type AddressFormValues, defaultValues, schema } from './addressForm'

const names = Object.keys(defaultValues) as (keyof AddressFormValues)[]

/** What the form shows of an address; the server leaves out what nobody filled in. */
const valuesOf = (address: Partial<ShippingAddress>) =>
  Object.fromEntries(names.map((name) => [name, address[name] ?? ''])) as AddressFormValues

/** The form for a new address, or for one that exists. */
export function useAddressForm(address?: Partial<ShippingAddress>) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.address-management-form.form' })
  return useForm({
    defaultValues: address ? valuesOf(address) : defaultValues,
    // All that can be wrong is that something is missing.
    resolver: valibotResolver(schema, { message: t('required') }),
  })
}
