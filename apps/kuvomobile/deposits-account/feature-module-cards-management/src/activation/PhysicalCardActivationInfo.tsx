import { FeatureItem } from '@kuvo/deposits-ui-components'
import { Button, IconName } from '@kuvo/ui-kit'
import { FeatureModuleDepositsCardsManagementRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Layout } from '../layout/Layout'
import { Heading, IconBox } from '../layout/parts'

/** What is needed to activate a card, before anybody begins. */
export function PhysicalCardActivationInfo() {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.physical-card-activation-info',
  })
  const navigation = useKuvoNavigation()
  return (
    <>
      <Layout.Body>
        <IconBox name={IconName.CreditCardAlt} />
        <Heading title={t('title')}>{t('subtitle')}</Heading>
        <View>
          <FeatureItem
            iconName={IconName.CreditCardAlt}
            title={t('features.card.title')}
            description={t('features.card.description')}
            showDivider
          />
          <FeatureItem
            iconName={IconName.ShieldCheck}
            title={t('features.safety.title')}
            description={t('features.safety.description')}
          />
        </View>
      </Layout.Body>
      <Layout.Footer>
        <Button.Primary isFullWidth onPress={() => navigation.navigate(Routes.PHYSICAL_CARD_ACTIVATION_CONFIRMATION)}>
          {t('button.continue')}
        </Button.Primary>
      </Layout.Footer>
    </>
  )
}
