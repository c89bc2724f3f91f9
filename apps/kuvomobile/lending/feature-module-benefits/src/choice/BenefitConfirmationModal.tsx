import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { failureOf } from '@kuvo/data-access-graphql'
import { ConfirmSheet } from '@kuvo/ui-components'
import type { RefObject } from 'react'
import { useTranslation } from 'react-i18next'

interface BenefitConfirmationModalProps {
  ref: RefObject<BottomSheetModal | null>
  /** The chosen benefit in a word or two. */
  benefit: string
  /** The amount is a larger credit line, not a discount. */
  isMoreCredit: boolean
  onConfirm: () => Promise<unknown>
}

/** A choice can't be changed later. */
export function BenefitConfirmationModal({ ref, benefit, isMoreCredit, onConfirm }: BenefitConfirmationModalProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.choice.confirmation' })
  return (
    <ConfirmSheet
      ref={ref}
      title={t('title', { benefit, context: isMoreCredit ? 'credit' : undefined })}
      description={t('description')}
      confirmLabel={t('confirm')}
      cancelLabel={t('cancel')}
      failedText={(failure) => t('failed', { context: failureOf(failure) })}
      onConfirm={onConfirm}
    />
  )
}
