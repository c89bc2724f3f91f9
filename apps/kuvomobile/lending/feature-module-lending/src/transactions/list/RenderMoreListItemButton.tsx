import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'

export function RenderMoreListItemButton({ loadMore }: { loadMore: () => void }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'transactions.list' })
  return (
    <Button.Ghost isFullWidth size="sm" onPress={loadMore}>
      {t('load-more')}
    </Button.Ghost>
  )
}
