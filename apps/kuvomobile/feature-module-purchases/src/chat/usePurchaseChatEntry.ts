import { useClientToggle } from '@kuvo/shared-hooks'
import { FeaturePurchaseRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import type { PurchaseChatParams } from './PurchaseChatProvider'

/** Whether somebody can ask about their purchases in the app, and the way there. */
export function usePurchaseChatEntry() {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchase-chat' })
  const navigation = useKuvoNavigation()
  return {
    isSelfServiceEnabled: useClientToggle('ENABLE_SELF_SERVICE_RELEASE'),
    title: t('title'),
    openChat: (params: PurchaseChatParams) =>
      navigation.navigate(FeaturePurchaseRoutes.FEATURE_MODULE_PURCHASE_CHAT, params),
  }
}
