import { Currency } from '@kuvo/deposits-ui-components'
import { useDepositsAccount } from '@kuvo/shared-state'
import { Text } from '@kuvo/ui-kit'
import { fontSize, makeStyles, textStyleOf } from '@kuvo/ui-theme'
import { View } from 'react-native'
import type { TransactionEdge } from '../data/adapters'

/** What was in the account on a day; hidden with the balance of today. */
export function Balance({ node }: TransactionEdge) {
  const styles = useStyles()
  const { amountVisible } = useDepositsAccount()
  return (
    <View accessible>
      <View style={styles.line}>
        <Text.Title>{`${node.title} - `}</Text.Title>
        <Currency.Body isOneLine formatted={amountVisible ? node.amount.formatted : hidden} style={styles.amount} />
      </View>
      <Text.Body intensity="weak">{node.createdAt.date}</Text.Body>
    </View>
  )
}

const hidden = { full: '$ ****' }

const useStyles = makeStyles(() => ({
  line: { flexDirection: 'row', flexWrap: 'wrap' },
  amount: textStyleOf(fontSize.titleBody),
}))
