import { MessageScreen } from '@kuvo/ui-components'
import { SceneCloud, SceneHouse } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { useGoHome, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import type { PurchaseEnd } from './useCartCheckout'

/** What became of the purchase, and what comes next. */
export function PurchaseEnded({ end }: { end: PurchaseEnd }) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: `screens.checkout.ends.${end}` })
  const navigation = useKuvoNavigation()
  const goHome = useGoHome()
  const isBought = end === 'approved'
  return (
    <MessageScreen
      Scene={isBought ? SceneHouse : SceneCloud}
      title={t('title')}
      description={t('description')}
      handleOnClose={isBought ? goHome : navigation.goBack}
      actions={
        <Button.Primary isFullWidth onPress={isBought ? goHome : navigation.goBack}>
          {t('action')}
        </Button.Primary>
      }
    />
  )
}
