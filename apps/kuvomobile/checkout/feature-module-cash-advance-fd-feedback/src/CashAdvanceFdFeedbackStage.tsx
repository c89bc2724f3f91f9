import { CASH_ADVANCE_CLOSE_CHECKOUT, OrchestratorScrollView } from '@kuvo/shared-feature-orchestrator-flow'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { spacing } from '@kuvo/ui-theme'
import { EventBusManager } from '@kuvo/util-event-bus'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

const benefits = ['account', 'instalments', 'cost'] as const

/** Ends a trial: nobody has borrowed anything, and it says so. */
export function CashAdvanceFdFeedbackStage() {
  const { t } = useTranslation('feature-module-cash-advance-fd-feedback')
  return (
    <View style={styles.column}>
      <OrchestratorScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View style={styles.texts}>
          <Text.Title variant="screen">{t('title')}</Text.Title>
          <Text.Body variant="large" intensity="600">
            {t('message')}
          </Text.Body>
        </View>
        <View style={styles.benefits}>
          <Text.Title variant="section">{t('benefits.title')}</Text.Title>
          {benefits.map((benefit) => (
            <View key={benefit} style={styles.benefit}>
              <Icon name={IconName.Check} color="kuvo" intensity="700" />
              <Text.Body variant="large" style={styles.text}>
                {t(`benefits.${benefit}`)}
              </Text.Body>
            </View>
          ))}
        </View>
      </OrchestratorScrollView>
      <View style={styles.footer}>
        <Button.Primary isFullWidth onPress={() => EventBusManager.emit(CASH_ADVANCE_CLOSE_CHECKOUT)}>
          {t('close')}
        </Button.Primary>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'space-between' },
  content: { gap: spacing[7], paddingBottom: spacing[4] },
  texts: { gap: spacing[3] },
  benefits: { gap: spacing[4] },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: spacing[3] },
  text: { flex: 1 },
  footer: { gap: spacing[2], paddingTop: spacing[4] },
})
