import { formatCurrency } from '@kuvo/currency-util-format'
import {
  type BenefitTagName,
  extractBenefitTag,
  getBenefitsTagsFromToggle,
} from '@kuvo/shared-feature-orchestrator-flow'
import { BenefitExplanationWrapper, SelectorList } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { LoanOptionItem } from './LoanOptionItem'
import { isFree, type LoanProposal } from './types'

interface SelectionProps {
  onOptionSelected: (proposal: LoanProposal) => void
  loanProposals: readonly LoanProposal[]
  loanProposalsBenefitExplanationTag?: BenefitTagName | null
  /** The one that is on its way: nothing else can be pressed meanwhile. */
  selectedId?: string
}

export function LoanSelection({
  onOptionSelected,
  loanProposals,
  loanProposalsBenefitExplanationTag,
  selectedId,
}: SelectionProps) {
  const { t } = useTranslation('feature-module-originations-loan-proposal', { keyPrefix: 'loan-selection' })
  const tags = getBenefitsTagsFromToggle()
  const { label, icon } = extractBenefitTag(tags, loanProposalsBenefitExplanationTag)
  return (
    <>
      <Text.Title variant="section">{t('installment-question')}</Text.Title>
      <BenefitExplanationWrapper label={label} icon={icon ?? undefined}>
        <SelectorList.Root>
          <SelectorList.Items
            data={loanProposals}
            keyExtractor={({ id }) => id}
            renderItem={(proposal) => (
              <LoanOptionItem
                proposal={proposal}
                tags={tags}
                onOptionSelected={onOptionSelected}
                installmentLabel={t(proposal.term === 1 ? 'installment-singular' : 'installment-plural')}
                zeroInterestLabel={t('zero-interest')}
                totalLabel={
                  isFree(proposal)
                    ? undefined
                    : t('total', { amount: formatCurrency(proposal.installmentAmount * proposal.term) })
                }
                isLoading={proposal.id === selectedId}
                disabled={selectedId !== undefined}
              />
            )}
          />
        </SelectorList.Root>
      </BenefitExplanationWrapper>
    </>
  )
}
