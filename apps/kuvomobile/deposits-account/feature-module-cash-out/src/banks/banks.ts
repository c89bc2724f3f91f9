import { useApolloClient } from '@kuvo/data-access-graphql'
import { BankIconImage } from '@kuvo/deposits-ui-components'
import { cashFlowCacheKeys } from '@kuvo/shared-query-cache-keys'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { ColombianBankAccountNumberRegex, ColombianCellphoneRegex } from '@kuvo/util-text-validations'
import { useQuery } from '@tanstack/react-query'
import { getBanks, getDocumentTypes } from '../data-access/adapters'

/** The banks that money can be sent to, each by its code. */
export function useBanks() {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: cashFlowCacheKeys.banks.all(),
    queryFn: () => getBanks(gqlClient),
    staleTime: timeToMilliseconds(10, TIME_UNIT.minute),
    select: (banks) =>
      banks.map(({ logoUrl, ...bank }) => ({ ...bank, logoUrl: logoUrl ? { uri: logoUrl } : BankIconImage })),
  })
}

/** The same as far as they have been read: it asks for nothing. */
export function useBanksCache() {
  const gqlClient = useApolloClient()
  const { data: banks = [] } = useQuery({
    queryKey: cashFlowCacheKeys.banks.all(),
    queryFn: () => getBanks(gqlClient),
    staleTime: Number.POSITIVE_INFINITY,
    enabled: false,
  })
  return { banks, getBankNameById: (code: string) => banks.find(({ value }) => value === code)?.label ?? '' }
}

export function useDocumentTypes() {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: cashFlowCacheKeys.documentTypes.all(),
    queryFn: () => getDocumentTypes(gqlClient),
    staleTime: timeToMilliseconds(1, TIME_UNIT.hour),
  })
}

/** By their codes in the server's list. */
const BANKS_MANAGED_BY_CELLPHONE_CODES = ['1904']
const BANKS_WITH_ONLY_SAVING_ACCOUNTS_CODES = ['1903']

const isManagedByCellphone = (code: string) => BANKS_MANAGED_BY_CELLPHONE_CODES.includes(code)

/** What an account at this bank can be. */
export const useBankValidations = (code = '') => ({
  isBankManagedByCellphoneNumber: code !== '' && isManagedByCellphone(code),
  isBankWithOnlySavingAccounts: code !== '' && BANKS_WITH_ONLY_SAVING_ACCOUNTS_CODES.includes(code),
  isManagedByCellphone,
  isColombianCellphone: (text: string) => ColombianCellphoneRegex.test(text),
  isColombianBankAccountNumber: (text: string) => ColombianBankAccountNumberRegex.test(text),
})
