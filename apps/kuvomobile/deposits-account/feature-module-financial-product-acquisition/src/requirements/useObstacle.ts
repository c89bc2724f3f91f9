import { useCanCreateAccount } from '../hooks/queries'

export type ObstacleKind = 'blocked' | 'has-account'

/** Why this person can't open an account, as soon as it is known. */
export function useObstacle(): ObstacleKind | undefined {
  const { hasActiveSavingsAccounts, isBlocked } = useCanCreateAccount().data?.getClientIsActive ?? {}
  if (isBlocked) return 'blocked'
  return hasActiveSavingsAccounts ? 'has-account' : undefined
}
