import { DRUO_TRANSACTION_STATUS_VALUE, type FinancialStatus } from '@kuvo/shared-state'

/** The bank is paying at this moment: whoever pays now pays twice. */
export const isBeingDebited = ({ isConnected, currentTransactionStatus }: FinancialStatus['automaticPayment']) =>
  isConnected && currentTransactionStatus === DRUO_TRANSACTION_STATUS_VALUE.PROCESSING
