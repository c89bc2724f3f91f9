import { IconName } from '@kuvo/ui-kit'
import { JourneyNotice } from './JourneyNotice'

export const SessionExpired = () => <JourneyNotice color="info" icon={IconName.Info} kind="session-expired" />
export default SessionExpired
