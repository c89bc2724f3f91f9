import { useProfileCFItems } from './sections/useProfileCFItems'
import { useProfileItems } from './sections/useProfileItems'

export const FeatureProfileHooks = {
  useProfileCFItems,
  useProfileItems,
}
