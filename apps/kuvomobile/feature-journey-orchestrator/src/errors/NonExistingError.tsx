import { IconName } from '@kuvo/ui-kit'
import { JourneyNotice } from './JourneyNotice'

/** For a process that nobody knows, or that is somebody else's. */
export const NonExistingError = () => (
  <JourneyNotice color="warning" icon={IconName.Warning} kind="non-existing-error" />
)
export default NonExistingError
