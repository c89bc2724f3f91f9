import { ampli } from '@kuvo/data-access-analytics'
import type { UseFormReturn } from 'react-hook-form'
import type { CashInValues } from './CashInSchema'

type SharedCode = Parameters<typeof ampli.selectDepositsAccountBrebSendQrScannerResult>[0]

export const useCashInEvents = ({ getValues }: UseFormReturn<CashInValues>) => ({
  SELECT_CASH_IN_METHODS: () => void ampli.selectCashInMethods({ select: getValues('method') ?? '' }),
  SELECT_DEPOSITS_ACCOUNT_BREB_SEND_QR_SCANNER_RESULT: (properties: SharedCode) =>
    void ampli.selectDepositsAccountBrebSendQrScannerResult(properties),
})
