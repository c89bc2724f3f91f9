import { formatCurrency } from '@kuvo/currency-util-format'
import { useZuveriPreapproval } from '@kuvo/shared-feature-lending'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { replaceTemplateValues } from '@kuvo/utils'

/** The offer's own texts, with its figures filled in as they are shown. */
export function useEligibilityCopies() {
  const { amount, expirationDate, config, zuveri, showDefaultZuveriRcBanner, ...further } =
    useZuveriPreapproval().zuveriPreapproval
  const formattedAmount = formatCurrency(amount ?? 0)
  const formattedExpirationDate = getFormattedDate(expirationDate, DateFormats.LARGE_DATE_WITH_YEAR)
  const values = { ...further, amount: formattedAmount, expirationDate: formattedExpirationDate }
  return {
    formattedAmount,
    formattedExpirationDate,
    title: replaceTemplateValues(config?.title ?? '', values),
    description: replaceTemplateValues(config?.message ?? '', values),
  }
}
