/*
 * Wraps the registration in a mutation that refreshes the cached consents on success and tracks a
 * failure.
 */
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { identityCacheKeys } from '@kuvo/shared-query-cache-keys'
import type { SharedState } from '@kuvo/shared-state'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useStore } from 'react-redux'
import { registerConsentsOf } from './registerConsentsOf'
import type { LegalConsentItem } from './types'

export function useRegisterLegalConsents() {
  const queryClient = useQueryClient()
  const store = useStore<SharedState>()
  return useMutation({
    // The id is read from the store when the mutation runs, not at render, so a login that has
    // just been dispatched already counts.
    mutationFn: (items: LegalConsentItem[]) => registerConsentsOf(store.getState().auth.id ?? '', items),
    onSuccess: () => queryClient.invalidateQueries({ queryKey: identityCacheKeys.legalConsents.all() }),
    onError: () => AppSessionMonitor.track('Error registering legal consents'),
  })
}
