import { choosePreapproval, useAppSelector } from '@kuvo/feature-module-lending'
import { OriginationsModuleComponents, OriginationsModuleHooks } from '@kuvo/feature-module-originations'
import { UserRole, useAuth } from '@kuvo/shared-state'

const { RequestCreditBanner, ResumePAPProcess } = OriginationsModuleComponents

/** For whoever may ask for a credit line: the application that they have left, or the invitation to begin one. */
export function useApplicationBanner() {
  const { role } = useAuth()
  const hasLeftOne = OriginationsModuleHooks.useHasLeftApplication()
  const isOfferOver = useAppSelector(({ lending }) => choosePreapproval(lending.preapproval) === 'Expired')
  const isNewcomer = role === UserRole.LEAD
  if (!isNewcomer && !(role === UserRole.PREAPPROVED_USER && isOfferOver)) return
  if (hasLeftOne) return <ResumePAPProcess />
  // A newcomer's home is the invitation itself.
  return isNewcomer ? undefined : <RequestCreditBanner />
}
