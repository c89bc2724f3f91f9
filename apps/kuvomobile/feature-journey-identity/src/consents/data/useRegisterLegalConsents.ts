import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { identityCacheKeys } from '@kuvo/shared-query-cache-keys'
import type { SharedState } from '@kuvo/shared-state'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useStore } from 'react-redux'
import type { LegalConsentItem } from '../types'
import { registerConsentsOf } from './registerConsentsOf'
import { addUnregisteredConsents } from './unregisteredConsents'

const RETRIES = 3
/** 5 and 30 seconds and 3 minutes after the failure before. */
const retryDelay = (failures: number) => 5000 * 6 ** failures

/** Consents are noted first and sent then: again in a while, and at the person’s next login, until they arrive. */
export function useRegisterLegalConsents() {
  const queryClient = useQueryClient()
  const store = useStore<SharedState>()
  const getUserId = () => store.getState().auth.id ?? ''
  return useMutation({
    onMutate: (items: LegalConsentItem[]) => addUnregisteredConsents(getUserId(), items),
    mutationFn: (_items: LegalConsentItem[]) =>
      registerConsentsOf(getUserId()).catch((error) => {
        AppSessionMonitor.track('Error registering legal consents')
        throw error
      }),
    retry: RETRIES,
    retryDelay,
    onSuccess: () => queryClient.invalidateQueries({ queryKey: identityCacheKeys.legalConsents.all() }),
  })
}
