import { useTranslation } from 'react-i18next'

/**
 * Keys hold up to five of the server's values, so that there are hundreds. What has no words of its own takes those of
 * the first general prefix that has them: `useBenefitTexts('direct.fixed-discount.eligible…', 'general.discount')`.
 * The last one has to hold every key that is asked for.
 */
export function useBenefitTexts(own: string, ...general: string[]) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits' })
  return (key: string, values: Record<string, unknown> = {}) =>
    t(
      [own, ...general].map((prefix) => `${prefix}.${key}`),
      values,
    )
}
