/*
 * Lists the entries with their small print. Terms shared by all are printed once at the end, and
 * the entries then leave out their own.
 */
import { Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { BenefitsListItem } from './BenefitsListItem'
import { SmallPrint } from './SmallPrint'
import type { useBenefitsDetail } from './useBenefitsDetail'

/** One incentive after the other; whoever shows it gives the distances. */
export function BenefitsDetail({ entries, sharedTerms }: ReturnType<typeof useBenefitsDetail>) {
  const { t } = useTranslation('shared-feature-benefits')
  // Without entries this sentence stands alone, even if there are shared terms.
  if (entries.length === 0) return <Text.Body>{t('noDetail')}</Text.Body>
  return (
    <>
      {entries.map((entry, index) => (
        <BenefitsListItem key={index} item={entry} hasSmallPrint={!sharedTerms} isLast={index === entries.length - 1} />
      ))}
      {sharedTerms && <SmallPrint {...sharedTerms} />}
    </>
  )
}
