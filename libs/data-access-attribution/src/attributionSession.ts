/*
 * Registers the installation's attribution id with the backend and remembers in storage that it
 * was accepted. `registerAttributionOnce` ties the steps together: check the flag, get the id,
 * send it, then store the flag. The flag belongs to the installation, not to a customer, so a
 * second customer on the same device isn't registered.
 */
import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { AppStorage } from '@kuvo/data-access-storage'
import { AttributionProviderType, DevicePlatform } from '@kuvo/shared-bff-util-documents'
import { isAndroid } from '@kuvo/utils'
import { AppsFlyerService } from './AppsFlyerService'
import { CREATE_APPSFLYER_SESSION_MUTATION } from './CREATE_APPSFLYER_SESSION_MUTATION'

const SENT_KEY = 'hasSentToAppsFlyerSession'

type Attribution = { gqlClient: GqlClient; attributionProviderId: string }

/** Tells the backend which installation a customer came with. */
export async function RegisterAppsflyerSession({ gqlClient, attributionProviderId }: Attribution) {
  const data = await request(gqlClient, CREATE_APPSFLYER_SESSION_MUTATION, {
    variables: {
      registerAppsflyerSessionInput: {
        attributionProviderId,
        devicePlatform: isAndroid ? DevicePlatform.Android : DevicePlatform.Ios,
        providerType: AttributionProviderType.Appsflyer,
      },
    },
    failure: 'Error registering AppsFlyer session',
  })
  // A null payload counts as a refusal, so the caller will try again later.
  return { success: data.registerAppsflyerSession?.success ?? false }
}

/**
 * Storage holds text: only 'true' counts, and a missing entry gives false.
 */
export const HasSentToAppsFlyerSession = async () => (await AppStorage.getItem(SENT_KEY)) === 'true'

export const SetHasSentToAppsFlyerSession = () => AppStorage.setItem(SENT_KEY, 'true')

/** For whoever has just come in: registers the installation, unless it has been before. */
export async function registerAttributionOnce(gqlClient: GqlClient) {
  if (await HasSentToAppsFlyerSession()) return
  const attributionProviderId = await AppsFlyerService.getUid()
  // The id is empty where there is no attribution service; the flag stays unset, so a later call
  // can still register.
  if (!attributionProviderId) return
  const { success } = await RegisterAppsflyerSession({ gqlClient, attributionProviderId })
  // Stored only after a confirmed success. If the request rejects, this line isn't reached and the
  // error goes to the caller.
  if (success) await SetHasSentToAppsFlyerSession()
}
