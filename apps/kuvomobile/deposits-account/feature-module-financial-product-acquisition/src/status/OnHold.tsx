import { useGoHome } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { Detail } from './Detail'

/** Somebody at the company looks into it. Nobody has to stay for that. */
export function OnHold() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'status.on-hold' })
  const goHome = useGoHome()
  return <Detail text={{ title: t('title'), description: t('description'), button: t('button') }} onPress={goHome} />
}
