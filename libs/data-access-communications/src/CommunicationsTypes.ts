const CommunicationsProviders = { BRAZE: 'BRAZE' } as const
const CommunicationsStorageKeys = { COMMUNICATIONS_CLIENT_ID: 'communicationsClientId' } as const
const CommunicationsChannels = { email: 'email', push: 'push' } as const

export const CommunicationsTypes = { CommunicationsProviders, CommunicationsStorageKeys, CommunicationsChannels }

export type CommunicationsChannel = keyof typeof CommunicationsChannels
export type SubscriptionType = 'optedin' | 'subscribed' | 'unsubscribed'
export type Gender = 'm' | 'f' | 'n' | 'o' | 'p' | 'u'
/** Learns whether the service took the change. */
export type Completion = (error: unknown, isSet: boolean) => void
