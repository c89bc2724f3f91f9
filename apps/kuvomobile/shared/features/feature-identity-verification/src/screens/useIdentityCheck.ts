import { useApolloClient } from '@kuvo/data-access-graphql'
import { AuthModuleUtils } from '@kuvo/feature-module-auth'
import { IdentityVerificationStatus, type StartIdentityVerificationInput } from '@kuvo/shared-bff-util-documents'
import { identityVerificationCacheKeys } from '@kuvo/shared-query-cache-keys'
import { IdentityVerificationResult, type SharedState } from '@kuvo/shared-state'
import { FeatureIdentityVerificationRoutes, useReturnToCaller } from '@kuvo/util-navigation'
import { useMutation, useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { getIdentityVerificationResult } from '../data/getIdentityVerificationResult'
import { startIdentityVerification } from '../data/startIdentityVerification'
import { setIdentityVerification } from '../state/identityVerificationStore'

const ASK_AGAIN_MS = 2000

export type IdentityCheckState = 'ready' | 'checking' | 'rejected' | 'failed'

/** Has the server decide about the request in the store, and takes the person back to whoever asked. */
export function useIdentityCheck() {
  const gqlClient = useApolloClient()
  const dispatch = useDispatch()
  const request = useSelector((state: SharedState) => state.identityVerification)
  const input = request.inputData as StartIdentityVerificationInput | undefined
  const returnToCaller = useReturnToCaller(FeatureIdentityVerificationRoutes.FEATURE_MODULE_IDENTITY_VERIFICATION)
  const leave = () => returnToCaller(request.originStackNavigator, request.callbackScreenName)

  const start = useMutation({
    mutationFn: (verification: StartIdentityVerificationInput) => startIdentityVerification(gqlClient, verification),
    onError: (error) => void AuthModuleUtils.logException(error, 'Error starting identity verification'),
  })
  const verificationId = start.data
  const outcome = useQuery({
    queryKey: [...identityVerificationCacheKeys.result.all(), verificationId],
    queryFn: () => getIdentityVerificationResult(gqlClient, input as StartIdentityVerificationInput),
    enabled: Boolean(verificationId && input),
    refetchInterval: ({ state: { status, data } }) =>
      status === 'success' && data === IdentityVerificationStatus.Pending && ASK_AGAIN_MS,
    gcTime: 0,
  })
  const isApproved = outcome.data === IdentityVerificationStatus.Approved

  const finish = useEffectEvent(() => {
    // The id counts as proof: it is written now and not before.
    dispatch(
      setIdentityVerification({
        identityVerificationId: verificationId,
        result: IdentityVerificationResult.APPROVED,
      }),
    )
    leave()
  })
  useEffect(() => {
    if (isApproved) finish()
  }, [isApproved])

  function check() {
    if (outcome.isError) void outcome.refetch()
    else if (input) start.mutate(input)
  }

  function giveUp() {
    const result = state === 'rejected' ? IdentityVerificationResult.REJECTED : IdentityVerificationResult.ABANDONED
    dispatch(setIdentityVerification({ result }))
    leave()
  }

  const isRefused = outcome.data && outcome.data !== IdentityVerificationStatus.Pending && !isApproved
  const state: IdentityCheckState =
    (start.isPending && 'checking') ||
    (start.isError && 'failed') ||
    (!verificationId && 'ready') ||
    (isRefused && 'rejected') ||
    (outcome.isError && !outcome.isFetching && 'failed') ||
    'checking'

  return { state, check, giveUp }
}
