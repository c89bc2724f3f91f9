import { CurrencyV2 } from '@kuvo/deposits-ui-components'
import type { TransactionEdge } from '../data/adapters'
import { Row } from './Row'
import { TransactionItemAvatar } from './TransactionItemAvatar'
import { useOpenDetail } from './useOpenDetail'

function ownTransferRow(usual: { sign: string; color?: string }) {
  return function OwnTransfer({ node }: TransactionEdge) {
    const { formatted } = node.amount
    const avatar = node.metadata?.avatar
    return (
      <Row
        // As large as the icons of the other rows.
        icon={avatar && <TransactionItemAvatar {...avatar} size={avatar.size || 'sm'} />}
        title={node.title}
        date={node.createdAt.date}
        amount={
          <CurrencyV2.Title
            variant="body"
            formatted={formatted}
            prefix={`${formatted.sign || usual.sign} `}
            color={node.metadata?.color || usual.color}
          />
        }
        onPress={useOpenDetail(node)}
        activeOpacity={1}
      />
    )
  }
}

/** Between somebody's own account and their pockets. */
export const CashIn = ownTransferRow({ sign: '+', color: 'success' })
export const CashOut = ownTransferRow({ sign: '-' })
