import { TransactionFeedback } from '@kuvo/deposits-ui-components'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useCashOutFeedbackContext } from './CashOutFeedbackProvider'
import { AddToFavoritesButton, AlreadyFavoriteLabel } from './favoriteButtons'

interface FeedbackActionsProps {
  showFavorites?: boolean
  showShareReceipt?: boolean
}

export function FeedbackActions({ showFavorites = false, showShareReceipt = false }: FeedbackActionsProps) {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.transfer-feedback.actions' })
  const { data, statuses, handleShare, handleAddFavorite, actions } = useCashOutFeedbackContext()
  const { canMarkAsFavorite, isAccountFavorite } = data?.summary ?? {}
  return (
    <TransactionFeedback.Footer>
      {showFavorites && canMarkAsFavorite && !isAccountFavorite && <AddToFavoritesButton onPress={handleAddFavorite} />}
      {showFavorites && canMarkAsFavorite && isAccountFavorite && <AlreadyFavoriteLabel />}
      {statuses.hasShareFailed && <Text.Body role="alert">{t('share-failed')}</Text.Body>}
      {showShareReceipt && (
        <Button.Primary
          isFullWidth
          isLoading={statuses.isSharing}
          iconLeft={<Icon name={IconName.Upload} color="system" intensity="50" />}
          onPress={handleShare}
        >
          {t('share-receipt')}
        </Button.Primary>
      )}
      <Button.Secondary isFullWidth onPress={actions.onGoBack}>
        {t('go-back')}
      </Button.Secondary>
    </TransactionFeedback.Footer>
  )
}
