import { array, is, object, picklist, string } from 'valibot'
import type { ProposalsPayload } from '../types'

const accountHolder = object({ fullName: string(), idNumber: string(), idType: picklist(['CC', 'CE', 'PA']) })
const bankList = array(object({ code: string(), name: string(), disbursementTime: string() }))

export interface AccountHolder {
  fullName: string
  idNumber: string
  idType: 'CC' | 'CE' | 'PA'
}

export interface BankOption {
  code: string
  name: string
  /** When the money arrives there. */
  disbursementTime: string
}

/** For an application that brings no list of its own. */
export const MOCK_BANKS: BankOption[] = [
  { code: 'davivienda', name: 'Davivienda', disbursementTime: '1 a 3 días hábiles' },
  { code: 'bancolombia', name: 'Bancolombia', disbursementTime: 'Llega el mismo día' },
  { code: 'nu', name: 'Nu', disbursementTime: '1 a 3 días hábiles' },
]

/** Nobody stands in for a holder who is missing: people would read that name as their own. */
export const useAccountHolder = ({ accountHolder: given }: ProposalsPayload): AccountHolder | undefined =>
  is(accountHolder, given) ? given : undefined

export const useBankList = ({ banks }: ProposalsPayload): BankOption[] => (is(bankList, banks) ? banks : MOCK_BANKS)
