import type { BnplTransaction } from '../flow/RepaymentContext'
import { LoanInformationBanner } from './LoanInformationBanner'

/** Says which purchase a payment goes to, on each step that leads to it. One for the whole credit line names none. */
export const PaidPurchase = ({ purchase }: { purchase?: BnplTransaction }) =>
  purchase ? (
    <LoanInformationBanner
      storeName={purchase.storeName ?? ''}
      storeLogoUrl={purchase.storeLogoUrl ?? undefined}
      loanId={purchase.id}
    />
  ) : null
