import { Button, Icon, IconName } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'

export function AddToFavoritesButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.transfer-feedback.favorites' })
  return (
    <Button.Secondary isFullWidth iconLeft={<Icon name={IconName.Heart} color="interactive" />} onPress={onPress}>
      {t('add-to-favorites')}
    </Button.Secondary>
  )
}

export function AlreadyFavoriteLabel() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.transfer-feedback.favorites' })
  return (
    <Button.Secondary isFullWidth disabled iconLeft={<Icon name={IconName.Heart} />}>
      {t('already-favorite')}
    </Button.Secondary>
  )
}
