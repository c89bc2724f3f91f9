import { CashAdvanceProviderOption } from '../vocabulary'

/** Who guarantees a loan, as people read it. */
export const resolveProviderName = (code: string): string =>
  Object.hasOwn(CashAdvanceProviderOption, code)
    ? CashAdvanceProviderOption[code as keyof typeof CashAdvanceProviderOption]
    : code
