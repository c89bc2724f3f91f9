import { Button, RadioButton, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { FeatureModuleDepositsCardsManagementRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Layout } from '../layout/Layout'
import { Heading } from '../layout/parts'

function usePhysicalCardActivationConfirmation() {
  const navigation = useKuvoNavigation()
  const { handleWhatsappContactCF } = useContactSupport()
  const [received, setReceived] = useState(false)
  return {
    received,
    actions: {
      handleOptionSelect: setReceived,
      handleContinue() {
        if (received) navigation.navigate(Routes.PHYSICAL_CARD_ACTIVATION_FORM)
      },
      handleSupportPress: () => handleWhatsappContactCF(),
    },
  }
}

/** Only whoever holds the card can activate it. */
export function PhysicalCardActivationConfirmation() {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.physical-card-activation-confirmation',
  })
  const { received, actions } = usePhysicalCardActivationConfirmation()
  const styles = useStyles()
  return (
    <>
      <Layout.Body>
        <Heading title={t('title')}>{t('subtitle')}</Heading>
        <View accessibilityRole="radiogroup" accessibilityLabel={t('title')} style={styles.options}>
          <RadioButton value={false} checked={!received} onValueChange={actions.handleOptionSelect}>
            <Text.Body variant="large">{t('options.not-received')}</Text.Body>
          </RadioButton>
          <RadioButton value checked={received} onValueChange={actions.handleOptionSelect}>
            <Text.Body variant="large">{t('options.received')}</Text.Body>
          </RadioButton>
        </View>
      </Layout.Body>
      <Layout.Footer>
        <Text.Legal>
          {`${t('support-text.prefix')} `}
          <Text.Legal underlined role="link" color="kuvo" intensity="700" onPress={actions.handleSupportPress}>
            {t('support-text.link')}
          </Text.Legal>
        </Text.Legal>
        <Button.Primary isFullWidth disabled={!received} onPress={actions.handleContinue}>
          {t('button.continue')}
        </Button.Primary>
      </Layout.Footer>
    </>
  )
}

const useStyles = makeStyles((theme) => ({ options: { gap: theme.Spacing32 } }))
