import { useAuth } from '@kuvo/shared-state'

/** For keys of what differs from client to client; all guests share theirs. */
export const usePersonKey = () => useAuth().id || 'unauthenticated'
