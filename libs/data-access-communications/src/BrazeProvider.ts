/*
 * Translates the app's calls about a user into writes to the engagement service. Most methods
 * reduce to `set` with a field name, a value, an optional completion and options that name the
 * attribute or say how to change it. Changing the user and reading subscriptions go to the service
 * directly.
 */
import {
  type CommunicationsChannel,
  CommunicationsTypes,
  type Completion,
  type Gender,
  type SubscriptionType,
} from './CommunicationsTypes'
import { engagementService } from './engagementService'

/**
 * Taken off the service and called bare, so `set` must not rely on `this`.
 */
const { set } = engagementService

export const BrazeProvider = {
  // Passes on what `changeUser` returns, unlike the `void` setters below it.
  setUser: (userId: string) => engagementService.changeUser(userId),
  setEmail: (email: string) => void set('email', email),
  setFirstName: (firstName: string) => void set('firstName', firstName),
  setSdkAutSignature: (signature: string) => void set('sdkAuthenticationSignature', signature),
  setLanguage: (language: string) => void set('language', language),
  setSubscription(
    channelSet: Partial<Record<CommunicationsChannel, unknown>>,
    type: SubscriptionType,
    completion?: Completion,
  ) {
    // Only the keys matter: a channel mentioned with the value false is still set to `type`. The
    // completion is handed on per channel, so with two channels it can run twice.
    for (const channel of Object.keys(channelSet) as CommunicationsChannel[]) {
      // Keys that aren't known channels are skipped without calling the completion.
      if (!Object.hasOwn(CommunicationsTypes.CommunicationsChannels, channel)) continue
      set(`${channel}Subscription`, type, (error, isSet) => {
        if (isSet) console.log(`[BRAZE] ${channel} subscription set to ${type}`)
        completion?.(error, isSet)
      })
    }
  },
  getSubscriptions: engagementService.getSubscriptions,
  setGender(gender: Gender) {
    set('gender', gender, (_, isSet) => {
      if (isSet) console.log(`[BRAZE] Gender set to ${gender}`)
    })
  },
  // The attribute's own name travels in the options, since the first argument is the fixed field
  // 'attribute'.
  setCustomAttribute: (key: string, value: unknown, completion?: Completion) =>
    void set('attribute', value, completion, { key }),
  /** Merges a structured value into the stored one. */
  updateCustomAttribute: (key: string, value: unknown, completion?: Completion) =>
    void set('attribute', value, completion, { key, merge: true }),
  // The `remove` option marks this as a removal; the null only fills the value's place.
  removeCustomAttribute: (key: string, completion?: Completion) =>
    void set('attribute', null, completion, { key, remove: true }),
  // Takes one entry of the list, not the whole list.
  setCustomAttributeArray: (key: string, value: string, completion?: Completion) =>
    void set('attributeList', value, completion, { key }),
  // Needs the value as well as the key, because it names the entry to drop rather than the whole
  // attribute.
  removeCustomAttributeArray: (key: string, value: string, completion?: Completion) =>
    void set('attributeList', value, completion, { key, remove: true }),
}
