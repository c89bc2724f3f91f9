/*
 * Reports the AppsFlyer installation to the backend and keeps a mark on the phone that this was
 * done. Registering doesn't touch the mark: reading it before and setting it after a success is up
 * to the caller.
 */
import type { GqlClient } from '@kuvo/data-access-graphql'
import { getGraphQLErrors } from '@kuvo/data-access-graphql'
import { AppStorage } from '@kuvo/data-access-storage'
import { AttributionProviderType, DevicePlatform } from '@kuvo/shared-bff-util-documents'
import { getErrorMessage, isAndroid } from '@kuvo/utils'
import { CREATE_APPSFLYER_SESSION_MUTATION } from '../../data/CREATE_APPSFLYER_SESSION_MUTATION'

const SENT_KEY = 'hasSentToAppsFlyerSession'

type Attribution = { gqlClient: GqlClient; attributionProviderId: string }

/** Tells the backend which installation a new customer came with. */
export async function RegisterAppsflyerSession({ gqlClient, attributionProviderId }: Attribution) {
  const answer = await gqlClient.mutate({
    mutation: CREATE_APPSFLYER_SESSION_MUTATION,
    variables: {
      registerAppsflyerSessionInput: {
        attributionProviderId,
        devicePlatform: isAndroid ? DevicePlatform.Android : DevicePlatform.Ios,
        providerType: AttributionProviderType.Appsflyer,
      },
    },
    errorPolicy: 'all',
  })
  // With the error policy 'all', GraphQL errors come back in the answer and don't reject, so they
  // are turned into a throw here.
  if (answer.error) {
    const [first] = getGraphQLErrors(answer)
    // An empty message falls through to the next text, which ?? would not do.
    throw new Error(first?.message || getErrorMessage(answer.error) || 'Error registering AppsFlyer session')
  }
  if (!answer.data?.registerAppsflyerSession.success) throw new Error('Error registering AppsFlyer session')
  return { success: true }
}

/**
 * Anything but the stored text 'true', a missing entry included, counts as not sent.
 */
export const HasSentToAppsFlyerSession = async () => (await AppStorage.getItem(SENT_KEY)) === 'true'

export const SetHasSentToAppsFlyerSession = () => AppStorage.setItem(SENT_KEY, 'true')
