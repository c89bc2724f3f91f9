import { Sheet } from '@kuvo/deposits-ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleDepositsCardsManagementRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** Asks whether to leave for the card. */
export function CardCloseRequest() {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.card-close-request',
  })
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  const stay = () => navigation.goBack()
  return (
    <Sheet label={t('title')} onLeave={stay}>
      <View style={styles.column}>
        <Text.Title variant="section">{t('title')}</Text.Title>
        <Text.Body>{t('subtitle')}</Text.Body>
      </View>
      <View style={styles.column}>
        <Button.Secondary isFullWidth onPress={() => navigation.replace(Routes.CARD_DETAILS)}>
          {t('button.confirm')}
        </Button.Secondary>
        <Button.Primary isFullWidth onPress={stay}>
          {t('button.cancel')}
        </Button.Primary>
      </View>
    </Sheet>
  )
}

const useStyles = makeStyles((theme) => ({ column: { gap: theme.Spacing8 } }))
