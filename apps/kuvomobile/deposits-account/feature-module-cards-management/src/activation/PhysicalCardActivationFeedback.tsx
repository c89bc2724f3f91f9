import { CardStatus } from '@kuvo/shared-bff-util-documents'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { useDepositsAccount } from '@kuvo/shared-state'
import { LoadFailed } from '@kuvo/ui-components'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleDepositsCardsManagementRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useCardDetails } from '../data/cards'
import { Layout } from '../layout/Layout'

const states = {
  [CardStatus.Active]: 'active',
  // Not yet is no failure.
  [CardStatus.Created]: 'pending',
} as const

/** What has become of the card, by what the server says of it now. */
export function PhysicalCardActivationFeedback() {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.physical-card-activation-feedback',
  })
  const { accountId, cardId } = useDepositsAccount()
  const navigation = useKuvoNavigation()
  const card = useCardDetails({ accountId, cardId })
  const styles = useStyles()
  // The way back would lead into an activation that is over.
  const leave = () => navigation.popTo(Routes.CARD_DETAILS)
  useBackHandlerRemover(() => {
    leave()
    return true
  })
  const status = card.data?.cardStatus
  const state = status && status in states ? states[status as keyof typeof states] : 'other'
  return (
    <>
      {card.isLoadingError ? (
        <LoadFailed onRetry={card.refetch} />
      ) : (
        <Layout.Body style={styles.middle}>
          {status && (
            <View style={styles.column}>
              <Icon
                name={state === 'active' ? IconName.Confetti : IconName.TimerFast}
                size={48}
                color="kuvo"
                intensity="700"
              />
              <Text.Title variant="section" align="center" role="heading">
                {t(`${state}.title`)}
              </Text.Title>
              <Text.Body align="center">{t(`${state}.description`)}</Text.Body>
            </View>
          )}
        </Layout.Body>
      )}
      <Layout.Footer>
        <Button.Primary isFullWidth onPress={leave}>
          {t('button.card')}
        </Button.Primary>
      </Layout.Footer>
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  middle: { justifyContent: 'center' },
  column: { alignItems: 'center', gap: theme.Spacing12 },
}))
