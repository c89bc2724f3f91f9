/*
 * Fills a screen's place with a titled page, a short text and a button to the shop's front. The
 * name chooses the title and description among the translations.
 */
import { EmptyState, Page } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useKuvoRoute, useWayBack } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useShopPlaces } from '../hooks/home/useShopPlaces'

type Name = 'favorites' | 'merchant'

/** Stands where a screen will be, and says which. */
export function ComingPage({ name }: { name: Name }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'coming' })
  // The route may come without params; an onBack given there goes before the usual way back.
  const { params } = useKuvoRoute<{ onBack?: () => void } | undefined>()
  const wayBack = useWayBack()
  const { openFront } = useShopPlaces()
  return (
    <Page title={t(`${name}.title`)} onBack={params?.onBack ?? wayBack}>
      <EmptyState
        title={t('title')}
        description={t(`${name}.description`)}
        action={<Button.Primary onPress={openFront}>{t('shop')}</Button.Primary>}
      />
    </Page>
  )
}
