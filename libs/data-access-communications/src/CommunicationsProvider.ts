import { AppStorage } from '@kuvo/data-access-storage'
import { BrazeProvider } from './BrazeProvider'
import { CommunicationsTypes } from './CommunicationsTypes'

const { COMMUNICATIONS_CLIENT_ID } = CommunicationsTypes.CommunicationsStorageKeys

const providers: Record<string, typeof BrazeProvider | undefined> = { BRAZE: BrazeProvider }

function providerNamed(name: string) {
  const provider = providers[name]
  if (!provider) throw new Error(`Unsupported communications provider: ${name}`)
  return provider
}

/** What the engagement service knows about the person. */
export const CommunicationsProvider = {
  checkCommunicationsClientId: async () => Boolean(await AppStorage.getItem(COMMUNICATIONS_CLIENT_ID)),
  setCommunicationsClientId: (clientId: string) => AppStorage.setItem(COMMUNICATIONS_CLIENT_ID, clientId),
  ...providerNamed(CommunicationsTypes.CommunicationsProviders.BRAZE),
}
