import { runningToggleAccessor } from '@kuvo/data-access-toggles'

/** The app's toggle accessor itself, to say whose flags are read or to start it. */
export const useToggleInstance = () => runningToggleAccessor()
