import { Balance } from './Balance'
import { Loading } from './Loading'
import { CashIn, CashOut } from './ownTransferRows'
import { Failed, Pending, Succeed } from './statusRows'

export const Transaction = { Balance, CashIn, CashOut, Failed, Loading, Pending, Succeed }
