import { TransactionNodeType } from '@kuvo/shared-bff-util-documents'
import { Button, Icon, IconName } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { Header } from './Header'
import { ActionsContainer } from './MovementPage'
import { useTransactionDetailsContext } from './TransactionDetailsContext'

const reportable: TransactionNodeType[] = [
  TransactionNodeType.DebitCardCashOut,
  TransactionNodeType.DebitCardAdjustmentCashIn,
]

/** What somebody's card has paid may not be theirs. */
function InlineReport({ type }: { type: TransactionNodeType }) {
  const { t } = useTranslation('feature-module-account-information', { keyPrefix: 'transactions' })
  const { onReport } = useTransactionDetailsContext().actions
  const styles = useStyles()
  if (!reportable.includes(type)) return null
  return (
    <Button.Ghost onPress={onReport} style={styles.report}>
      {t('details.report.title')}
    </Button.Ghost>
  )
}

function Actions() {
  const { t } = useTranslation('feature-module-account-information', { keyPrefix: 'transactions' })
  const { data, actions } = useTransactionDetailsContext()
  return (
    <ActionsContainer>
      {data.showReceiptButton && (
        <Button.Primary
          isFullWidth
          iconLeft={<Icon name={IconName.Receipt} color="contrast" />}
          onPress={actions.onOpenReceipt}
        >
          {t('actions.share-receipt')}
        </Button.Primary>
      )}
      <Button.Secondary isFullWidth onPress={actions.onGoBack}>
        {t('actions.go-back')}
      </Button.Secondary>
    </ActionsContainer>
  )
}

export const Fragments = { Actions, Header, InlineReport }

const useStyles = makeStyles((theme) => ({ report: { alignSelf: 'center', marginTop: theme.Spacing16 } }))
