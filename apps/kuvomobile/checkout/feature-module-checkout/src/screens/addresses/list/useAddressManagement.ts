/*
 * Holds the state and the actions of the address list: which address is chosen, which one has its
 * menu open, and how to confirm, add, change or remove. A choice stays on this page until it is
 * confirmed; then it goes to the server and the page is left with a flag for the toast.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { snackbar } from '@kuvo/ui-kit'
import { AddressManagementFlowRoutes, useIsInSight, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { ShippingAddress } from '../../../data/types'
import { useDeleteShippingAddress } from '../../../hooks/addresses/useDeleteShippingAddress'
import { useFetchShippingAddresses } from '../../../hooks/addresses/useFetchShippingAddresses'
import { useSelectShippingAddress } from '../../../hooks/addresses/useSelectShippingAddress'
import { useClaims } from '../../../hooks/owner'
import type { NavigatedFromScreen } from '../../../routes'
import { useLeaveAddresses } from '../useLeaveAddresses'

const FORM = AddressManagementFlowRoutes.FEATURE_MODULE_CHECKOUT_ADDRESS_MANAGEMENT_FORM

/** All that the list of addresses does. */
export function useAddressManagement() {
  const navigation = useKuvoNavigation()
  const { navigatedFromScreen } = useKuvoRoute<{ navigatedFromScreen?: NavigatedFromScreen } | undefined>().params ?? {}
  const leave = useLeaveAddresses(navigatedFromScreen)
  const isInSight = useIsInSight()
  const { data, isPending, isError, refetch } = useFetchShippingAddresses()
  const select = useSelectShippingAddress()
  const { isTheirs } = useClaims()
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.toasts' })
  const { mutateAsync: remove } = useDeleteShippingAddress()
  const addresses = data?.addresses ?? []
  // Gets the raw list and not the one that defaults to empty. Otherwise loading would look like a
  // known empty list, and a single address would count as just added when it arrives.
  const { chosenId, choose } = useChoice(data?.addresses)

  const menu = useRef<BottomSheetModal>(null)
  const question = useRef<BottomSheetModal>(null)
  // Stays set when the menu closes, because editing, the question and the removal all read it
  // afterwards.
  const [open, setOpen] = useState<ShippingAddress>()

  async function confirm() {
    if (!chosenId || select.isPending) return
    // The server already has this one selected, so there is nothing to send and no toast to show.
    if (addresses.some(({ addressId, isSelected }) => isSelected && addressId === chosenId)) return leave()
    const choice = { addressId: chosenId }
    try {
      await select.mutateAsync(choice)
      // The answer may come after people have moved on, and leaving then would take them off
      // another page.
      if (isInSight()) leave({ showUpdatedAddressToast: true })
    } catch {
      // Told by whoever asked for it.
      if (isInSight()) leave({ showUpdatedAddressErrorToast: true })
      // Who went ahead may be about to pay for a purchase that goes to the old one, and this page's toasts are gone.
      else if (isTheirs(choice)) snackbar({ description: t('address-select-error.title'), position: 'top' })
    }
  }

  // An error counts only without data: a failed refresh keeps the list that is already there.
  return {
    addresses,
    isPending,
    isError: isError && !data,
    refetch,
    chosenId,
    isConfirming: select.isPending,
    cards: addresses.map((address) => ({
      ...address,
      isSelected: address.addressId === chosenId,
      onValueChange: choose,
      // The address is set along with opening the sheet, as the sheet has no content without one.
      onThreeDotsIconPress() {
        setOpen(address)
        menu.current?.present()
      },
    })),
    confirm: () => void confirm(),
    add: () => navigation.navigate(FORM, { navigatedFromScreen }),
    close: () => leave(),
    menu,
    question,
    openAddress: open,
    hasMoreThanOneAddress: addresses.length > 1,
    edit() {
      menu.current?.dismiss()
      navigation.navigate(FORM, { navigatedFromScreen, address: open })
    },
    askToRemove() {
      menu.current?.dismiss()
      question.current?.present()
    },
    // The promise is handed back, so a removal that fails reaches whoever called this.
    removeOpen: async () => open && remove({ addressId: open.addressId }),
  }
}

/** The server's choice until somebody makes another one; whatever they have just added is theirs. */
function useChoice(addresses: ShippingAddress[] | undefined) {
  const [chosen, choose] = useState<string>()
  const [known, setKnown] = useState<string[]>()
  const ids = addresses?.map(({ addressId }) => addressId)
  // Runs while rendering, so the condition must turn false once the ids are known, or it would
  // loop. They are compared as text because map makes a new array each time.
  if (ids && ids.join() !== known?.join()) {
    setKnown(ids)
    // On the first load nothing is known, so nothing counts as added. Later, [a, b] becoming [a,
    // b, c] chooses c, while two new ones at once leave the choice alone.
    const added = known && ids.filter((id) => !known.includes(id))
    if (added?.length === 1) choose(added[0])
  }
  // A chosen address that has since been removed no longer counts, and the server's selection
  // takes over again.
  const isThere = chosen !== undefined && ids?.includes(chosen)
  return { chosenId: isThere ? chosen : addresses?.find(({ isSelected }) => isSelected)?.addressId, choose }
}
