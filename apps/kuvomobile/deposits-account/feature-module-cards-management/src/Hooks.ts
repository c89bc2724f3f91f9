import { useDelayedCallback } from './changes/useDelayedCallback'
import { useUpdateCardStatus, useUpdateCardStatusConfirmation } from './changes/useUpdateCardStatus'
import { useCreateCard } from './creation/useCreateCard'
import { useCreateCardWithStatusPolling } from './creation/useCreateCardWithStatusPolling'
import { useClientInformationAddress, useListDepartments } from './data/address'
import {
  useCacheCard,
  useCardCreationOptions,
  useCardDetails,
  useSensitiveCardOperationIframeUrl,
  useUserAccountCards,
} from './data/cards'
import { useAccountProcessValidationSteps } from './data/useAccountProcessValidationSteps'

/** What other features do with cards. */
export const Hooks = {
  useAccountProcessValidationSteps,
  useCacheCard,
  useCardCreationOptions,
  useCardDetails,
  useClientInformationAddress,
  useCreateCard,
  useCreateCardWithStatusPolling,
  useDelayedCallback,
  useListDepartments,
  useSensitiveCardOperationIframeUrl,
  useUpdateCardStatus,
  useUpdateCardStatusConfirmation,
  useUserAccountCards,
}
