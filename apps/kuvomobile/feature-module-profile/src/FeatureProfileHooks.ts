/*
 * Groups three of the profile's hooks in one object, keyed by their own names.
 */
import { useNotificationModal } from './notifications/useNotificationModal'
import { useProfileCFItems } from './sections/useProfileCFItems'
import { useProfileItems } from './sections/useProfileItems'

export const FeatureProfileHooks = {
  useNotificationModal,
  useProfileCFItems,
  useProfileItems,
}
