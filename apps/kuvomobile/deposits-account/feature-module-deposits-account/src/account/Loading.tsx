import { TransactionsComponents } from '@kuvo/shared-feature-deposits-transactions'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

const bar = { colorScheme: 'neutral_strong', rounded: 8 } as const
const actions = ['cash-in', 'cash-out', 'keys', 'yields']
const rows = [1, 2, 3, 4, 5]

/** The account's shapes while it comes in. */
export function Loading() {
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'home' })
  const styles = useStyles()
  return (
    <View aria-busy style={styles.tab}>
      <View style={styles.row}>
        <Skeleton {...bar} style={styles.number} />
        <Skeleton {...bar} style={styles.icon} />
      </View>
      <View style={styles.detail}>
        <Text.Body variant="large">{t('account.available')}</Text.Body>
        <Skeleton {...bar} rounded={12} style={styles.balance} />
        <View style={styles.row}>
          <Skeleton {...bar} style={styles.label} />
          <Skeleton {...bar} style={styles.label} />
          <Skeleton {...bar} rounded={16} style={styles.label} />
        </View>
      </View>
      <View style={styles.row}>
        {actions.map((name) => (
          <Skeleton key={name} {...bar} rounded={12} style={styles.action} />
        ))}
      </View>
      <View style={styles.movements}>
        <Text.Title variant="section">{t('movements.title')}</Text.Title>
        {rows.map((row) => (
          <TransactionsComponents.Transaction.Loading key={row} />
        ))}
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  tab: { gap: theme.Spacing24 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  number: { width: 180, height: 24 },
  icon: { width: 24, height: 24 },
  detail: { gap: theme.Spacing8 },
  balance: { width: '80%', height: 64 },
  label: { width: 80, height: 40 },
  action: { width: 48, height: 48 },
  movements: { gap: theme.Spacing24 },
}))
