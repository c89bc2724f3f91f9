import { AppsFlyerService } from '@kuvo/data-access-attribution'
import { OriginationContext, OriginationsModuleHooks } from '@kuvo/feature-module-originations'
import { use, useEffect, useEffectEvent } from 'react'
import { acceptPrivacyPolicy } from '../data/adapters'
import { FEATURE_MODULE_ORIGINATIONS_UPDATE_ACCEPT_PRIVACY_POLICY_KEY } from '../data/keys'
import { useStageMutation } from '../data/useStageMutation'

const ACCEPTANCE_STEP = 'ACCEPT_PRIVACY_POLICY_V2_CO'

/** Tells the server of the consent as soon as it asks for it. */
export function useAcceptPrivacyPolicy() {
  const { applicationId, data } = use(OriginationContext)
  const { createPreapprovalMutation } = OriginationsModuleHooks.useCreatePreapproval()
  const acceptPrivacyPolicyMutation = useStageMutation(
    FEATURE_MODULE_ORIGINATIONS_UPDATE_ACCEPT_PRIVACY_POLICY_KEY,
    async (_, { gqlClient, originationsToken }) => {
      await acceptPrivacyPolicy({ gqlClient, applicationId, kuvoToken: originationsToken, acceptance: true })
      AppsFlyerService.logEvent('application_started', { application_id: applicationId, is_pap: true })
    },
  )

  // Somebody who takes up an application that stopped here hasn't ticked anything on this visit. And each press sends it
  // once: after a failure the server is asked where the application stands, and names the same step again.
  const isWanted =
    createPreapprovalMutation.isSuccess &&
    acceptPrivacyPolicyMutation.isIdle &&
    data?.getApplicationScreen.journey?.currentStep === ACCEPTANCE_STEP
  const accept = useEffectEvent(() => acceptPrivacyPolicyMutation.mutate())
  useEffect(() => {
    if (isWanted) accept()
  }, [isWanted])

  return { acceptPrivacyPolicyMutation, createPreapprovalMutation }
}
