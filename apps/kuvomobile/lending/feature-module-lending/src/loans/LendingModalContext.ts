import type { Loan } from '@kuvo/shared-state'
import { numberToPercentage } from '@kuvo/utils'
import { createContext } from 'react'

export const ModalType = { ZUVERI: 'ZUVERI', PRE_APPROVAL: 'PRE_APPROVAL', CUPO: 'CUPO' } as const
export type ModalType = keyof typeof ModalType

interface LoanFigures {
  term: number
  /** "2.15%"; empty when unknown. */
  applicableRate: string
  approvedAmount: number
  modalType: ModalType
}

/** What a loan's card hands to the dialog that explains the loan. */
export const LendingModalContext = createContext<LoanFigures>({
  term: 0,
  applicableRate: '',
  approvedAmount: 0,
  modalType: ModalType.PRE_APPROVAL,
})

export const figuresOf = ({ term, approvedAmount, status }: Loan, modalType: ModalType): LoanFigures => ({
  term,
  approvedAmount,
  applicableRate: status ? numberToPercentage(status.applicableRate, 2) : '',
  modalType,
})
