/*
 * Chooses by the load status between a skeleton, the page without credit, a failure, and the
 * credit line with the preapproval below it.
 */
import { BigCupo } from '../credit-line/BigCupoV2'
import { useCreditLoad } from '../loading/useCreditLoad'
import { useReloadOnReturn } from '../loading/useReloadOnReturn'
import { Preapproval } from '../offers/PreapprovalV2'
import { CreditFailed } from './CreditFailed'
import { CreditsSkeleton } from './CreditsSkeleton'
import { NoCredit } from './NoCredit'

/** For the home: the credit line, or the offer of one. */
export function CreditSummary() {
  const { loadStatus } = useCreditLoad()
  // Stands above the early returns, because hooks have to run in the same order on each render.
  useReloadOnReturn()
  if (loadStatus === 'pending') return <CreditsSkeleton />
  if (loadStatus === 'none') return <NoCredit />
  if (loadStatus === 'failed') return <CreditFailed />
  return (
    <>
      <BigCupo />
      <Preapproval />
    </>
  )
}
