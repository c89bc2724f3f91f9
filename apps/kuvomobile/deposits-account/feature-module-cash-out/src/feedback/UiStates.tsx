import { TransactionFeedback, TransactionSections, TransactionSummaryHeader } from '@kuvo/deposits-ui-components'
import { DepositAccountTransferType } from '@kuvo/shared-bff-util-documents'
import { Icon, IconName } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { RecurrentMerchantSavedCard } from '../approvals/RecurrentMerchantSavedCard'
import { useCashOutContext, useCashOutForm } from '../flow/CashOutProvider'
import { useCashOutFeedbackContext } from './CashOutFeedbackProvider'
import { FeedbackActions } from './FeedbackActions'

interface Look {
  /** Its words in the texts. */
  title: string
  color: 'success' | 'warning' | 'danger'
  /** Else the server's own. */
  icon?: IconName
  cover?: 'arrived' | 'on-its-way'
  showFavorites?: boolean
  showShareReceipt?: boolean
}

const layoutWith = ({ title, color, icon, cover, ...actions }: Look) =>
  function Layout() {
    const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.transfer-feedback.titles' })
    const { isCancelledTransaction } = useCashOutContext()
    const { method, isRecurrentMerchant } = useCashOutForm().getValues()
    const { data, statusVisualMetadata, viewShotRef } = useCashOutFeedbackContext()
    const { iconName = icon, tagType } = { ...statusVisualMetadata, ...(icon && { iconName: icon }) }
    if (!data) return null
    const isPayment = method === DepositAccountTransferType.Pse
    const { amount, statusDetail } = data.summary
    return (
      <>
        <TransactionFeedback cover={cover} viewShotRef={viewShotRef}>
          <TransactionSummaryHeader
            avatarColor={color}
            avatarIcon={iconName && <Icon name={iconName} color={color} intensity="700" />}
            title={isCancelledTransaction ? t('turned-down') : t(title, { context: isPayment ? 'payment' : undefined })}
            amount={amount.formatted.full.replace('-', '')}
            statusDetail={statusDetail}
            tagType={tagType}
          />
          <TransactionSections sections={data.section} />
          {isPayment && isRecurrentMerchant && actions.showShareReceipt && <RecurrentMerchantSavedCard />}
        </TransactionFeedback>
        <FeedbackActions {...actions} />
      </>
    )
  }

const refused = { title: 'refused', color: 'danger' } as const

export const UiStates = {
  Error: layoutWith(refused),
  Failed: layoutWith({ title: 'failed', color: 'warning' }),
  InsufficientFunds: layoutWith({ ...refused, title: 'insufficient-funds' }),
  MaxTransferTransactionAmountExceed: layoutWith({ ...refused, title: 'too-much' }),
  MaxTransferTransactionDailyAccumulatedExceed: layoutWith({ ...refused, title: 'too-much-today' }),
  Scheduled: layoutWith({
    title: 'on-its-way',
    color: 'warning',
    icon: IconName.ClockCounterClockwise,
    cover: 'on-its-way',
    showFavorites: true,
  }),
  Success: layoutWith({
    title: 'arrived',
    color: 'success',
    icon: IconName.Check,
    cover: 'arrived',
    showFavorites: true,
    showShareReceipt: true,
  }),
}
