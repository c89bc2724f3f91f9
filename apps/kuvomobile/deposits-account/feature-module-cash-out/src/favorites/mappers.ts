import {
  DepositTransactionAccountType as AccountType,
  type AddDepositsFavoriteInput,
  type AddFavoriteAccountInput,
  DepositFavoriteAccountType as FavoriteType,
  DepositAccountTransferType as Method,
} from '@kuvo/shared-bff-util-documents'
import { type CashOutForm, nobody } from '../flow/cashOutForm'
import { capture } from '../sessionMonitor'

type BankName = (code: string) => string

const favoriteTypes: Partial<Record<AccountType, FavoriteType>> = {
  [AccountType.Checking]: FavoriteType.Checking,
  [AccountType.ElectronicDeposit]: FavoriteType.ElectronicDeposit,
  [AccountType.Savings]: FavoriteType.Savings,
}

export const mapTransactionToFavoriteAccountType = (type?: AccountType) => type && favoriteTypes[type]

/** Only another bank's accounts need to be described: whose ours and the keys are, the server knows. */
function mapAccountInput(
  { method = Method.Internal, destinationAccount = nobody }: CashOutForm,
  getBankName: BankName,
) {
  const { number, breBKey, type, holder, financialInstitution: id = '' } = destinationAccount
  // A transfer to a key names the key, not the account behind it.
  if (method !== Method.Ach) return { method, number: breBKey ?? number }
  const name = getBankName(id)
  return {
    method,
    number,
    type: mapTransactionToFavoriteAccountType(type),
    clientName: holder.name,
    ...(name && { bank: { id, name } }),
  }
}

export function mapFormValuesToAddFavoriteInput(
  form: CashOutForm,
  nickname: string,
  getBankName: BankName,
): AddDepositsFavoriteInput {
  const document = form.method === Method.Ach ? form.destinationAccount?.holder.nationalIdentification : undefined
  return {
    nickname,
    accounts: mapAccountInput(form, getBankName),
    ...(document && { documentNumber: document.number, documentType: document.type }),
  }
}

export function mapFormValuesToAddAccountToFavoriteInput(
  form: CashOutForm,
  getBankName: BankName,
): AddFavoriteAccountInput {
  if (!form.favoriteId) {
    const error = new Error('favoriteId is required')
    capture('CASH_OUT_ADD_FAVORITES_UTILS', error)
    throw error
  }
  return { favoriteId: form.favoriteId, account: mapAccountInput(form, getBankName) }
}
