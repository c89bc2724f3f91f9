/*
 * Runs the address form, for a new address or for the one that came with the route. The chosen
 * state and city are watched and decide which lists are read. Saving goes through either the add
 * or the update mutation, and both share one pair of answers: an error sets a flag for the page, a
 * success leads back to the list.
 */
import { AddressManagementFlowRoutes, useIsInSight, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useState } from 'react'
import { useWatch } from 'react-hook-form'
import type { ShippingAddress } from '../../../data/types'
import type { AddressFormValues } from '../../../hooks/addresses/addressForm'
import { cleanObject } from '../../../hooks/addresses/cleanObject'
import { useAddressForm } from '../../../hooks/addresses/useAddressForm'
import { useAddShippingAddress } from '../../../hooks/addresses/useAddShippingAddress'
import { useUpdateShippingAddress } from '../../../hooks/addresses/useUpdateShippingAddress'
import type { NavigatedFromScreen } from '../../../routes'
import { useAddressLists } from './useAddressLists'

const LIST = AddressManagementFlowRoutes.FEATURE_MODULE_CHECKOUT_ADDRESS_MANAGEMENT

type Params = { navigatedFromScreen?: NavigatedFromScreen; address?: ShippingAddress } | undefined

/** The form for a new address, or for one that is to be changed. */
export function useAddressManagementForm() {
  const { navigatedFromScreen, address } = useKuvoRoute<Params>().params ?? {}
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  const form = useAddressForm(address)
  const [state, city] = useWatch({ control: form.control, name: ['state', 'city'] })
  const lists = useAddressLists({ state, city })
  const add = useAddShippingAddress()
  const update = useUpdateShippingAddress()
  const [hasSubmitError, setHasSubmitError] = useState(false)
  const isSaving = add.isPending || update.isPending

  const answer = {
    onError: () => setHasSubmitError(true),
    onSuccess() {
      // Whoever has left the form meanwhile isn't pulled back to the list.
      if (!isInSight()) return
      // The list page reads these flags from its route and shows the matching toast.
      const outcome = address ? { showUpdateSubmittedToast: true } : { showAddSubmittedToast: true }
      navigation.popTo(LIST, { navigatedFromScreen, ...outcome })
    },
  }

  function save(values: AddressFormValues) {
    // A second press before the first is answered would save the address twice.
    if (isSaving) return
    setHasSubmitError(false)
    // What the form doesn't ask for stays as it is.
    if (address) return update.mutate({ ...values, addressId: address.addressId, reference: address.reference }, answer)
    // These six are sent just as the form holds them, and the remaining fields go through
    // cleanObject first.
    const { streetType, streetIdentifier, streetComplement1, neighborhood, city, state, ...others } = values
    add.mutate(
      { ...cleanObject(others), streetType, streetIdentifier, streetComplement1, neighborhood, city, state },
      answer,
    )
  }

  return {
    form,
    lists,
    isEditMode: Boolean(address),
    isSaving,
    hasSubmitError,
    // The form validates first, and save runs only when every field passes.
    save: () => void form.handleSubmit(save)(),
  }
}
