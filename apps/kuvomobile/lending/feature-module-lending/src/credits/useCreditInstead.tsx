import { useCreditLoad } from '@kuvo/shared-feature-lending'
import { NavbarBottomPadding } from '@kuvo/ui-components'
import { CreditFailed } from './CreditFailed'
import { CreditsSkeleton } from './CreditsSkeleton'
import { NoCredit } from './NoCredit'

const NoCreditPage = () => (
  <>
    <NoCredit />
    <NavbarBottomPadding />
  </>
)

const instead = { pending: CreditsSkeleton, failed: CreditFailed, none: NoCreditPage, loaded: undefined }

/** What a page about somebody's credit shows while there is nothing to tell of it. */
export const useCreditInstead = () => instead[useCreditLoad().loadStatus]
