import { EmptyState, Page } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { useTranslation } from 'react-i18next'

export type Feature =
  'account' | 'opening' | 'cash-in' | 'cash-out' | 'keys' | 'cards' | 'pockets' | 'yields' | 'settings'

const useTexts = () => useTranslation('feature-module-deposits-account', { keyPrefix: 'toCome' })

/** Says what will be here, and who helps until then. */
export function ToCome({ feature }: { feature: Feature }) {
  const { t } = useTexts()
  const { handleWhatsappContactCF } = useContactSupport()
  return (
    <EmptyState
      title={t('title')}
      description={t(`${feature}.description`)}
      action={
        <Button.Secondary size="sm" onPress={() => handleWhatsappContactCF()}>
          {t('support')}
        </Button.Secondary>
      }
    />
  )
}

export function ToComeScreen({ feature }: { feature: Feature }) {
  const { t } = useTexts()
  return (
    <Page title={t(`${feature}.title`)}>
      <ToCome feature={feature} />
    </Page>
  )
}
