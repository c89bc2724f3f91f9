import { useCachedAccount } from '@kuvo/shared-feature-deposits-account'
import { useDeletePocket, useUpdatePocket } from './changes'
import {
  useCachedPocket,
  useCachedPockets,
  usePocket,
  usePocketCategories,
  usePockets,
  usePocketsAvailability,
} from './queries'
import { useAmountVisibility } from './useAmountVisibility'
import { useCreatePocket } from './useCreatePocket'
import { useCreateSelfTransfer } from './useCreateSelfTransfer'
import { useCreateSelfTransferWithStatusPolling } from './useCreateSelfTransferWithStatusPolling'
import { usePocketCreationStatusWithCallback } from './usePocketCreationStatusWithCallback'
import { usePocketsEvents } from './usePocketsEvents'

export const Hooks = {
  useCachedAccount,
  useCachedPocket,
  useCachedPockets,
  useCreatePocket,
  useCreateSelfTransfer,
  useCreateSelfTransferWithStatusPolling,
  useDeletePocket,
  usePocket,
  usePocketCategories,
  usePocketCreationStatusWithCallback,
  usePockets,
  usePocketsAvailability,
  usePocketsEvents,
  useUpdatePocket,
  useAmountVisibility,
}
