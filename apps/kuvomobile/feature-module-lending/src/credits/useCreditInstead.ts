import { useCreditLoad } from '../loading/useCreditLoad'
import { CreditFailed } from './CreditFailed'
import { CreditsSkeleton } from './CreditsSkeleton'
import { NoCredit } from './NoCredit'

const instead = { pending: CreditsSkeleton, failed: CreditFailed, none: NoCredit, loaded: undefined }

/** What a page about somebody's credit shows while there is nothing to tell of it. */
export const useCreditInstead = () => instead[useCreditLoad().loadStatus]
