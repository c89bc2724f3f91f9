import { valibotResolver } from '@hookform/resolvers/valibot'
import type { AddressAutocompleteSuggestionsType } from '@kuvo/shared-feature-location'
import { FeatureModuleDepositsCardsManagementRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { usePreventRemove } from '@react-navigation/native'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { object } from 'valibot'
import { contextFor } from '../../layout/contextFor'
import { useCardsManagementContext } from '../CardsManagementContext'
import { type DeliveryAddress, deliveryAddressSchema, emptyAddress } from '../CreateCardSchema'
import { atPlace } from './addresses'

export const PhysicalCardDeliveryAddressScreenState = {
  FILLING: 'Filling',
  SELECTION: 'Selection',
  CONFIRMATION: 'Confirmation',
} as const
export type ScreenState =
  (typeof PhysicalCardDeliveryAddressScreenState)[keyof typeof PhysicalCardDeliveryAddressScreenState]

const { FILLING, SELECTION, CONFIRMATION } = PhysicalCardDeliveryAddressScreenState
const before: Record<ScreenState, ScreenState> = { Filling: FILLING, Selection: FILLING, Confirmation: SELECTION }

function useAddressForm() {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.physical-card-delivery-address-form.filling',
  })
  const navigation = useKuvoNavigation()
  const card = useCardsManagementContext()
  const [state, setState] = useState<ScreenState>(FILLING)
  const form = useForm<{ address: DeliveryAddress }>({
    defaultValues: { address: { ...emptyAddress, additionalInformation: '' } },
    resolver: valibotResolver(object({ address: deliveryAddressSchema(t('required'), t('too-short')) })),
  })
  /** What was written stays as it is: a place that was found for it may be the wrong one. */
  const [confirmed, setConfirmed] = useState<DeliveryAddress>()

  function confirm(address: DeliveryAddress) {
    setConfirmed(address)
    setState(CONFIRMATION)
  }

  // The way back leads through the steps of this screen first.
  usePreventRemove(state !== FILLING && navigation.isFocused(), ({ data: { action } }) => {
    if (action.type === 'GO_BACK' || action.type === 'POP') setState(before[state])
    else navigation.dispatch(action)
  })

  return {
    state,
    form,
    confirmed,
    handleFilled: form.handleSubmit(() => setState(SELECTION)),
    handleSubmit() {
      card.form.setValue('address', confirmed)
      navigation.navigate(Routes.PHYSICAL_CARD_CONFIRMATION)
    },
    navigateToFillingAddress: () => setState(FILLING),
    handleConfirmAddress: (place: AddressAutocompleteSuggestionsType) =>
      confirm(atPlace(form.getValues('address'), place)),
    skipVerificationAddress: () => confirm(form.getValues('address')),
  }
}

export const [PhysicalCardDeliveryAddressFormProvider, usePhysicalCardDeliveryAddressFormContext] = contextFor(
  useAddressForm,
  'usePhysicalCardDeliveryAddressFormContext must be used within a PhysicalCardDeliveryAddressFormProvider',
)
