import { CardStatus } from '@kuvo/shared-bff-util-documents'
import { Page } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { FeatureModuleDepositsCardsManagementRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useCacheCard } from '../data/cards'
import { PageBody, PageFooter } from '../layout/PageParts'
import { Heading } from '../layout/parts'

function useCardLostReport() {
  const navigation = useKuvoNavigation()
  const { handleWhatsappContactCF } = useContactSupport()
  return {
    isCardFreeze: useCacheCard()?.cardStatus === CardStatus.Frozen,
    handleFreeze: () => navigation.navigate(Routes.CARD_FREEZE_CONFIRMATION),
    handleContactSupport: () => handleWhatsappContactCF(),
    handleExit: () => navigation.navigate(Routes.CARD_DETAILS),
  }
}

/** What to do first about a card that is gone, and what comes next. */
export function CardLostReport() {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.card-lost-report',
  })
  const { isCardFreeze, handleFreeze, handleContactSupport, handleExit } = useCardLostReport()
  return (
    <Page title={t('header.title')} onBack={handleExit}>
      <PageBody>
        <Heading title={t('title', { context: isCardFreeze ? 'frozen' : undefined })} />
        <Text.Body variant="large">{t('description.prelude')}</Text.Body>
        <Text.Body variant="large">{t('description.contact-support')}</Text.Body>
        <Text.Body variant="large">{t('description.request-new-card')}</Text.Body>
      </PageBody>
      <PageFooter>
        {!isCardFreeze && (
          <Button.Secondary isFullWidth onPress={handleFreeze}>
            {t('button.freeze')}
          </Button.Secondary>
        )}
        <Button.Primary isFullWidth onPress={handleContactSupport}>
          {t('button.contact-support')}
        </Button.Primary>
      </PageFooter>
    </Page>
  )
}
