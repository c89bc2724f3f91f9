import { formatCurrency } from '@kuvo/currency-util-format'
import { CashAdvanceRejectionReason, CashAdvanceStatus } from '@kuvo/shared-bff-util-documents'
import { Card } from '@kuvo/ui-components'
import { Icon, Tag, type TagType, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { getFormattedDate } from '@kuvo/util-dates'
import { CashAdvanceRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { CashAdvanceState } from './mapEligibilityToState'
import { useCashAdvanceState } from './useCashAdvanceState'

type StateOf<Status extends CashAdvanceState['status']> = { state: Extract<CashAdvanceState, { status: Status }> }

const useTexts = () => useTranslation('feature-module-lending', { keyPrefix: 'cash-advance.credit' })

export const TAG_CONFIG = {
  [CashAdvanceStatus.Available]: { type: 'info', label: 'tag-new' },
  [CashAdvanceRejectionReason.Processing]: { type: 'neutral', label: 'tag-in-progress' },
  [CashAdvanceRejectionReason.Error]: { type: 'danger', label: 'tag-cancelled' },
} as const satisfies Record<string, { type: TagType; label: string }>

interface CashAdvanceCardProps {
  status: keyof typeof TAG_CONFIG
  amount?: { label: string; value: number }
  message: string
  onPress: () => void
}

function CashAdvanceCard({ status, amount, message, onPress }: CashAdvanceCardProps) {
  const { t } = useTexts()
  const styles = useStyles()
  const { type, label } = TAG_CONFIG[status]
  return (
    <Card onPress={onPress} style={styles.card}>
      <View style={styles.top}>
        <View style={styles.left}>
          <Tag type={type} label={t(label)} />
          <Text.Title>{t('title')}</Text.Title>
        </View>
        {amount && (
          <View style={styles.right}>
            <Text.Legal intensity="weak">{amount.label}</Text.Legal>
            <Text.Title>{formatCurrency(amount.value)}</Text.Title>
          </View>
        )}
      </View>
      <View style={styles.divider} />
      <View style={styles.row}>
        <Text.Legal intensity="weak" style={styles.message}>
          {message}
        </Text.Legal>
        <Icon name="chevron-right" size={24} color="interactive" />
      </View>
    </Card>
  )
}

function OfferVariant({ state }: StateOf<'AVAILABLE'>) {
  const { t } = useTexts()
  const navigation = useKuvoNavigation()
  const { status, amount, expiryDate, maxTenure } = state
  return (
    <CashAdvanceCard
      status={status}
      amount={{ label: t('offer-amount-label'), value: amount }}
      message={expiryDate ? t('offer-expiry', { date: getFormattedDate(expiryDate) }) : t('offer-expiry-limited')}
      onPress={() =>
        navigation.navigate(CashAdvanceRoutesNavigator.FEATURE_MODULE_LENDING_CASH_ADVANCE_EDUCATIONAL, {
          amount,
          expiryDate,
          maxTenure,
        })
      }
    />
  )
}

function InProgressVariant({ state: { status, amount } }: StateOf<'PROCESSING'>) {
  const { t } = useTexts()
  const navigation = useKuvoNavigation()
  return (
    <CashAdvanceCard
      status={status}
      amount={{ label: t('in-progress-amount-label'), value: amount }}
      message={t('in-progress-wait')}
      onPress={() =>
        navigation.navigate(CashAdvanceRoutesNavigator.FEATURE_MODULE_LENDING_CASH_ADVANCE_STATUS, { status, amount })
      }
    />
  )
}

function ErrorVariant({ state: { status } }: StateOf<'ERROR'>) {
  const { t } = useTexts()
  const navigation = useKuvoNavigation()
  return (
    <CashAdvanceCard
      status={status}
      message={t('error-message')}
      onPress={() =>
        navigation.navigate(CashAdvanceRoutesNavigator.FEATURE_MODULE_LENDING_CASH_ADVANCE_STATUS, { status })
      }
    />
  )
}

/** Without what is still owed: nothing tells it. */
function ActiveVariant({ state: { amount } }: StateOf<'ACTIVE_LOAN'>) {
  const { t } = useTexts()
  const styles = useStyles()
  return (
    <Card disabled style={styles.card}>
      <View style={styles.row}>
        <Text.Title>{t('title')}</Text.Title>
        {amount > 0 && <Text.Title>{formatCurrency(amount)}</Text.Title>}
      </View>
      <Text.Body intensity="weak">{t('active-pending-label')}</Text.Body>
    </Card>
  )
}

export const Fragments = { OfferVariant, InProgressVariant, ErrorVariant, ActiveVariant }

/** The client's cash advance among the other credits. */
export function CashAdvanceCreditCard(_: { hideTitle?: boolean }) {
  const state = useCashAdvanceState()
  switch (state?.status) {
    case CashAdvanceStatus.Available:
      return <OfferVariant state={state} />
    case CashAdvanceRejectionReason.Processing:
      return <InProgressVariant state={state} />
    case CashAdvanceRejectionReason.Error:
      return <ErrorVariant state={state} />
    case CashAdvanceRejectionReason.ActiveLoan:
      return <ActiveVariant state={state} />
    default:
      return null
  }
}

const useStyles = makeStyles((theme) => ({
  card: { padding: theme.Spacing20, gap: theme.Spacing12 },
  top: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: theme.Spacing16 },
  left: { flexShrink: 1, alignItems: 'flex-start', gap: theme.Spacing8 },
  right: { alignItems: 'flex-end' },
  divider: { height: 1, backgroundColor: theme.uiKit.colors.neutral[200] },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing16 },
  message: { flex: 1 },
}))
