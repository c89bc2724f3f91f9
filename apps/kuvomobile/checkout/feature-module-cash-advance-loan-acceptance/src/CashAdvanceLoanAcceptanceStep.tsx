import { parseNumericValue } from '@kuvo/shared-feature-cash-advance'
import {
  FEEDBACK_STATUSES,
  OrchestratorScrollView,
  OrchestratorStepStatus,
  type StepProps,
  useOrchestratorNavigation,
} from '@kuvo/shared-feature-orchestrator-flow'
import { Amount, SummaryCard } from '@kuvo/ui-components'
import { SceneCloud, Sunrise } from '@kuvo/ui-icons'
import { Button, Text } from '@kuvo/ui-kit'
import { borderRadius, colors, spacing } from '@kuvo/ui-theme'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import type { AcceptanceFields } from './loanDetails'
import { useCashAdvanceLoanAcceptance } from './useCashAdvanceLoanAcceptance'

/** What became of a cash advance: it's on its way, it was paid out, or there is no loan. */
export function CashAdvanceLoanAcceptanceStep({ payload }: Pick<StepProps<AcceptanceFields>, 'payload'>) {
  const { t } = useTranslation('feature-module-cash-advance-loan-acceptance')
  const { status, onClose, ...loan } = useCashAdvanceLoanAcceptance(payload)
  const { closeRequested } = useOrchestratorNavigation()
  // Nothing is left to do here: nobody has to say why they leave.
  const close = useEffectEvent(onClose)
  useEffect(() => {
    if (closeRequested) close()
  }, [closeRequested])

  const hasNoLoan = FEEDBACK_STATUSES.has(status)
  const isOnItsWay = status === OrchestratorStepStatus.PROCESSING
  const { installmentsCount: count, installmentAmount: amount } = loan
  const tiles: [string, string][][] = [
    [
      [t('bank'), loan.bankName],
      [t('account'), loan.accountNumber],
    ],
    [
      [t('instalments'), count > 0 && amount ? t('instalments-value', { count, amount }) : ''],
      [t('first-date'), loan.firstPaymentDate],
    ],
  ]
  return (
    <View style={styles.screen}>
      <OrchestratorScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {hasNoLoan ? (
          <SceneCloud width={240} />
        ) : (
          <View style={styles.scene}>
            <Sunrise rise={isOnItsWay ? 'half' : 'full'} ground={colors.system[50]} />
          </View>
        )}
        <View role="status" style={styles.texts}>
          <Text.Title variant="section" align="center">
            {t(`${status}.title`)}
          </Text.Title>
          {!hasNoLoan && loan.advanceAmount !== '' && (
            <Amount value={parseNumericValue(loan.advanceAmount)} style={styles.amount} />
          )}
          <Text.Body variant="large" intensity="600" align="center">
            {t(`${status}.message`)}
          </Text.Body>
        </View>
        {!hasNoLoan && (
          <View style={styles.tiles}>
            {tiles
              .filter((rows) => rows.some(([, value]) => value))
              .map((rows) => (
                <View key={rows[0]?.[0]} style={styles.tile}>
                  <SummaryCard.Details rows={rows} />
                </View>
              ))}
          </View>
        )}
      </OrchestratorScrollView>
      <View style={styles.footer}>
        <Button.Primary isFullWidth onPress={onClose}>
          {t('close')}
        </Button.Primary>
      </View>
    </View>
  )
}

/** As much of the sunrise as a sheet has room for: from the sun's top to the light on the ground. */
const SCENE_HEIGHT = 228

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'space-between', backgroundColor: colors.system[50] },
  content: { alignItems: 'center', gap: spacing[5], paddingBottom: spacing[4] },
  scene: {
    alignSelf: 'stretch',
    height: SCENE_HEIGHT,
    justifyContent: 'flex-end',
    borderTopLeftRadius: borderRadius.xl,
    borderTopRightRadius: borderRadius.xl,
    overflow: 'hidden',
  },
  texts: { gap: spacing[2] },
  amount: { alignSelf: 'center' },
  tiles: { alignSelf: 'stretch', gap: spacing[3] },
  tile: {
    paddingHorizontal: spacing[4],
    paddingVertical: spacing[2],
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: borderRadius.xl,
    borderColor: colors.neutral[300],
    backgroundColor: colors.system[50],
  },
  footer: { paddingTop: spacing[3] },
})
