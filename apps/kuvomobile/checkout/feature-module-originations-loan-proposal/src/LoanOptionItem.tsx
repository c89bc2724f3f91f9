import { formatCurrency } from '@kuvo/currency-util-format'
import { type BenefitTags, extractBenefitTag } from '@kuvo/shared-feature-orchestrator-flow'
import { SelectorList } from '@kuvo/ui-components'
import { Icon, IconName, Loader, Tag, Text } from '@kuvo/ui-kit'
import { spacing } from '@kuvo/ui-theme'
import { StyleSheet, View } from 'react-native'
import { isFree, type LoanProposal } from './types'

interface OptionProps {
  proposal: LoanProposal
  tags: BenefitTags
  onOptionSelected: (proposal: LoanProposal) => void
  installmentLabel: string
  zeroInterestLabel: string
  /** What it costs in all, where it isn't free. */
  totalLabel?: string
  isLoading?: boolean
  disabled?: boolean
}

/** One plan: how many instalments, how much each, and what that costs. */
export function LoanOptionItem({
  proposal,
  tags,
  onOptionSelected,
  installmentLabel,
  zeroInterestLabel,
  totalLabel,
  isLoading,
  disabled,
}: OptionProps) {
  const { icon } = extractBenefitTag(tags, proposal.benefit?.tag)
  return (
    <SelectorList.Item disabled={disabled} onPress={() => onOptionSelected(proposal)}>
      <Text.Body variant="large" style={styles.term}>
        {proposal.term} {installmentLabel}
      </Text.Body>
      <View style={styles.costs}>
        <View style={styles.amount}>
          <Text.Title variant="body">{formatCurrency(proposal.installmentAmount)}</Text.Title>
          {icon && <Icon name={icon} size={16} color="green" />}
        </View>
        {isFree(proposal) ? (
          <Tag type="success" label={zeroInterestLabel} />
        ) : (
          totalLabel && <Text.Body intensity="600">{totalLabel}</Text.Body>
        )}
      </View>
      {isLoading ? <Loader size="sm" /> : <Icon name={IconName.Right} size={24} />}
    </SelectorList.Item>
  )
}

const styles = StyleSheet.create({
  term: { width: 92 },
  // On a narrow phone the cost stands below the amount.
  costs: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: spacing[2],
  },
  amount: { flexDirection: 'row', alignItems: 'center', gap: spacing[1] },
})
