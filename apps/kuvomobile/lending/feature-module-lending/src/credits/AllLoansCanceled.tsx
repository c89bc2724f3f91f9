import { ClosedLine } from './ClosedLine'
import { useGoShopping } from './useGoShopping'

export const AllLoansCanceled = () => <ClosedLine state="all-loans-canceled" onPress={useGoShopping()} />
