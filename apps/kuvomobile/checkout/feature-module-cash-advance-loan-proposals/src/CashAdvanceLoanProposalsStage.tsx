import { AdvanceQuestionnaire } from '@kuvo/shared-feature-cash-advance'
import type { StepProps } from '@kuvo/shared-feature-orchestrator-flow'
import { colors } from '@kuvo/ui-theme'
import { StyleSheet, View } from 'react-native'
import { StageContent } from './StageContent'
import { useCashAdvanceLoanProposals } from './useCashAdvanceLoanProposals'

/** From the server's offers to a loan that somebody accepts. */
export function CashAdvanceLoanProposalsStage(props: StepProps) {
  const model = useCashAdvanceLoanProposals(props)
  return (
    <>
      <View style={styles.stage}>
        <StageContent {...model} />
      </View>
      <AdvanceQuestionnaire />
    </>
  )
}

const styles = StyleSheet.create({ stage: { flex: 1, backgroundColor: colors.system[50] } })
