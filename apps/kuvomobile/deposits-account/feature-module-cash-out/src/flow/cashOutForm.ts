import type {
  BreBKeyType,
  DepositAccountTransferType,
  DepositTransactionAccountType,
  IdentificationType,
} from '@kuvo/shared-bff-util-documents'

/** To whom the money goes. It's there once it is known whose account it is, and is replaced as a whole. */
export interface DestinationAccount {
  /** As the transfer names it: the account's number. */
  number: string
  type?: DepositTransactionAccountType
  holder: { name: string; nationalIdentification?: { type: IdentificationType; number: string } }
  /** The bank's code, or for a key its name. */
  financialInstitution?: string
  breBKey?: string
  breBKeyType?: BreBKeyType
}

/** What the steps of one transfer have gathered. */
export interface CashOutForm {
  method?: DepositAccountTransferType
  amount: number
  description: string
  /** The account or pocket that pays. */
  originAccount: { id: string }
  destinationAccount?: DestinationAccount
  /** The favourite whom the recipient is, if any. */
  favoriteId?: string
  isRecurrentMerchant: boolean
}

export const emptyForm: CashOutForm = {
  method: undefined,
  amount: 0,
  description: '',
  originAccount: { id: '' },
  destinationAccount: undefined,
  favoriteId: undefined,
  isRecurrentMerchant: false,
}

export const nobody: DestinationAccount = { number: '', holder: { name: '' } }
