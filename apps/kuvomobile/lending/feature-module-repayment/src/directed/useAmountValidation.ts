import { formatCurrency } from '@kuvo/currency-util-format'
import { useEffect } from 'react'
import type { UseFormClearErrors, UseFormSetError } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { MINIMUM_AMOUNT_COP } from '../constants'

export interface AmountForm {
  amount: number
}

interface AmountValidation {
  amount?: number | null
  /** Nothing or 0 sets no upper limit. */
  roundedMaxAmount?: number | null
  setError: UseFormSetError<AmountForm>
  clearErrors: UseFormClearErrors<AmountForm>
}

/** Keeps the field's message in step with its amount. An empty field is no mistake yet. */
export function useAmountValidation({ amount, roundedMaxAmount, setError, clearErrors }: AmountValidation) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'directed-payment.amount-input' })
  const isTooLittle = Boolean(amount && amount < MINIMUM_AMOUNT_COP)
  const isTooMuch = Boolean(amount && !isTooLittle && roundedMaxAmount && amount > roundedMaxAmount)
  const message = isTooLittle
    ? t('error-minimum-amount', { amount: formatCurrency(MINIMUM_AMOUNT_COP) })
    : isTooMuch && t('error-exceeds-balance', { amount: formatCurrency(roundedMaxAmount) })

  useEffect(() => {
    if (message) setError('amount', { type: 'manual', message })
    else clearErrors('amount')
  }, [message, setError, clearErrors])

  const hasError = isTooLittle || isTooMuch
  return { isValid: Boolean(amount) && !hasError, hasError }
}
