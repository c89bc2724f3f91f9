import { type AddressAutocompleteSuggestionsType, FeatureLocationsHooks } from '@kuvo/shared-feature-location'
import { useIsInSight } from '@kuvo/util-navigation'
import { createContext, type ReactNode, use, useState } from 'react'
import { FormProvider } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useStepForm } from '../layout/useStepForm'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'
import { AddressScreenState, type AddressValues, defaultValues, schema } from './addressForm'

type Status = 'idle' | 'locating' | 'not-located'

interface AddressStep {
  data: {
    state: AddressScreenState
    isForCard: boolean
    /** Where they live, as far as they have told it on this visit; for a step that may take it over. */
    residence?: AddressValues
  }
  actions: {
    /** On from where the address is written; what was found before needn't be looked for. */
    handleVerifyAddress: (isKnown: boolean) => void
    handleConfirmAddress: (place: AddressAutocompleteSuggestionsType) => Promise<void>
    handleSkipVerificationAddress: () => void
    handleCompletionAddress: () => void
    handleSubmit: (values: AddressValues) => void
  }
  status: { isLoading: boolean; place: Status }
}

const AddressContext = createContext<AddressStep | null>(null)

interface AddressProviderProps {
  /** Under which name the step sends the address. */
  field: 'localAddressCollection' | 'physicalCardDeliverySetup'
  residence?: AddressValues
  children: ReactNode
}

/** One address in three views: written, found among the places that it may mean, and read once more. */
export function AddressProvider({ field, residence, children }: AddressProviderProps) {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'steps.address.faults' })
  const { goToNextAction, isLoading } = useDepositsAccountNavigationContext()
  const form = useStepForm(schema(t), (earlier?: AddressValues) => earlier ?? defaultValues)
  const findMunicipality = FeatureLocationsHooks.useFindMunicipality()
  const isInSight = useIsInSight()
  const [state, setState] = useState(AddressScreenState.COMPLETION)
  const [place, setPlace] = useState<Status>('idle')

  function open(view: AddressScreenState) {
    setPlace('idle')
    setState(view)
  }

  async function handleConfirmAddress(found: AddressAutocompleteSuggestionsType) {
    setPlace('locating')
    // The place and its municipality belong together, or the card travels to another city.
    const located = await findMunicipality(found).catch(() => undefined)
    if (!isInSight()) return
    if (!located) return setPlace('not-located')
    form.reset({
      ...form.getValues(),
      ...located,
      googlePlaceApiId: found.googlePlaceApiId,
      formattedAddress: found.title,
    })
    open(AddressScreenState.CONFIRMATION)
  }

  return (
    <AddressContext
      value={{
        data: { state, isForCard: field === 'physicalCardDeliverySetup', residence },
        actions: {
          handleVerifyAddress: (isKnown) =>
            open(isKnown ? AddressScreenState.CONFIRMATION : AddressScreenState.VERIFICATION),
          handleConfirmAddress,
          handleSkipVerificationAddress() {
            form.setValue('googlePlaceApiId', undefined)
            open(AddressScreenState.CONFIRMATION)
          },
          handleCompletionAddress: () => open(AddressScreenState.COMPLETION),
          handleSubmit: (values) => goToNextAction({ [field]: values }),
        },
        status: { isLoading, place },
      }}
    >
      <FormProvider {...form}>{children}</FormProvider>
    </AddressContext>
  )
}

export function useAddressContext() {
  const address = use(AddressContext)
  if (!address) throw new Error('useAddressContext must be used within an AddressProvider')
  return address
}
