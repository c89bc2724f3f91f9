/*
 * Draws one row of the hub's list of top-ups: operator, amount, time and, if asked to, a pending
 * tag. It keeps no state, and a press hands the payment back to the caller.
 */
import { Touchable } from '@kuvo/ui-components'
import { Icon, Tag, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { RecentTopUp } from '../../data/topUps'
import { formatAmount, formatDateTime } from '../../formats'

interface RecentPaymentItemProps {
  payment: RecentTopUp
  /** The operator hasn't confirmed it yet. */
  isPending?: boolean
  /**
   * Gets the whole payment, so one handler can serve many rows without a closure for each.
   */
  onPress: (payment: RecentTopUp) => void
}

/**
 * isPending changes only the tag. Where a press leads is up to the caller, which has to pass the
 * handler that fits.
 */
export function RecentPaymentItem({ payment, isPending = false, onPress }: RecentPaymentItemProps) {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.telephony-hub.recent-payments' })
  const styles = useStyles()
  return (
    <Touchable activeOpacity={0.7} onPress={() => onPress(payment)} style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text.Title numberOfLines={1} style={styles.name}>
            {`${t('item-prefix')} ${payment.operatorName}`}
          </Text.Title>
          <Text.Title>{formatAmount(payment.amount)}</Text.Title>
        </View>
        <View style={styles.line}>
          <Text.Body intensity="600">{formatDateTime(payment.dateTime)}</Text.Body>
          {isPending && <Tag type="warning" label={t('pending')} />}
        </View>
      </View>
      <Icon name="chevron-right" size={20} color="kuvo" intensity="700" />
    </Touchable>
  )
}

/**
 * The name takes the width that the amount leaves and is cut to one line, so a long operator name
 * can't push the amount out of the row.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12, minHeight: 64 },
  texts: { flex: 1, gap: theme.Spacing4 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing12 },
  name: { flex: 1 },
}))
