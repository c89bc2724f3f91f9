import { useWasRefused } from '@kuvo/shared-feature-benefits'
import { isOfferOver, type SharedState, UserRole, useAuth } from '@kuvo/shared-state'
import { useSelector } from 'react-redux'
import { useHasLeftApplication } from '../application/leftApplication'
import { RequestCreditBanner } from './RequestCreditBanner'
import { ResumePAPProcess } from './ResumePAPProcess'

/** For whoever may ask for a credit line: the application that they have left, or the invitation to begin one. */
export function useApplicationBanner() {
  const { role } = useAuth()
  const offerEnds = useSelector(({ lending }: SharedState) => lending.preapproval.expirationDate)
  const hasLeftOne = useHasLeftApplication()
  const wasRefused = useWasRefused()
  if (role !== UserRole.LEAD && !(role === UserRole.PREAPPROVED_USER && isOfferOver(offerEnds))) return
  if (hasLeftOne) return ResumePAPProcess
  return wasRefused ? undefined : RequestCreditBanner
}
