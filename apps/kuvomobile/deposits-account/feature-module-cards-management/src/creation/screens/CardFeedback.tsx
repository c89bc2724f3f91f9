import { FeatureItem } from '@kuvo/deposits-ui-components'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { contextFor } from '../../layout/contextFor'
import { Layout } from '../../layout/Layout'
import { useOpenCards } from '../../layout/useOpenCards'

type State = 'created' | 'pending'
type Feature = readonly [icon: IconName, name: string]

const useFeedback = () => ({
  navigateToCards: useOpenCards(),
  success: useKuvoRoute<{ success?: boolean }>().params?.success === true,
})

interface FeedbackProps extends ReturnType<typeof useFeedback> {
  card: 'physical-card-feedback' | 'virtual-card-feedback'
  features?: Record<State, readonly Feature[]>
}

/** Whether the card has been made, or still is. What lies behind is over. */
function Feedback({ card, features, navigateToCards, success }: FeedbackProps) {
  const state = success ? 'created' : 'pending'
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: `cards-management.screens.${card}.${state}`,
  })
  const styles = useStyles()
  useBackHandlerRemover(() => {
    navigateToCards()
    return true
  })
  return (
    <>
      <Layout.Body style={!features && styles.middle}>
        <View style={styles.column}>
          <Icon name={success ? IconName.Confetti : IconName.TimerFast} size={48} color="kuvo" intensity="700" />
          <Text.Title variant="section" align="center" role="heading">
            {t('title')}
          </Text.Title>
          <Text.Body align="center">{t('subtitle')}</Text.Body>
        </View>
        {features && (
          <View>
            {features[state].map(([icon, name], index) => (
              <FeatureItem
                key={name}
                iconName={icon}
                title={t(`information.${name}.title`)}
                description={t(`information.${name}.description`)}
                showDivider={index < features[state].length - 1}
              />
            ))}
          </View>
        )}
      </Layout.Body>
      <Layout.Footer>
        <Button.Primary isFullWidth onPress={navigateToCards}>
          {t('button.text')}
        </Button.Primary>
      </Layout.Footer>
    </>
  )
}

const [PhysicalCardFeedbackProvider, usePhysicalCardFeedbackContext] = contextFor(
  useFeedback,
  'usePhysicalCardFeedbackContext must be used within a PhysicalCardFeedbackProvider',
)

const arrival: readonly Feature[] = [
  [IconName.Truck, 'tracking'],
  [IconName.CreditCardAlt, 'activation'],
]
const physicalFeatures = { created: arrival, pending: [[IconName.HeadsetMic, 'communication'], ...arrival] } as const

const PhysicalCardFeedbackContent = () => (
  <Feedback card="physical-card-feedback" features={physicalFeatures} {...usePhysicalCardFeedbackContext()} />
)

export const PhysicalCardFeedback = () => (
  <PhysicalCardFeedbackProvider>
    <PhysicalCardFeedbackContent />
  </PhysicalCardFeedbackProvider>
)

const [VirtualCardFeedbackProvider, useVirtualCardFeedbackContext] = contextFor(
  useFeedback,
  'useVirtualCardFeedbackContext must be used within a VirtualCardFeedbackProvider',
)

const VirtualCardFeedbackContent = () => <Feedback card="virtual-card-feedback" {...useVirtualCardFeedbackContext()} />

export const VirtualCardFeedback = () => (
  <VirtualCardFeedbackProvider>
    <VirtualCardFeedbackContent />
  </VirtualCardFeedbackProvider>
)

const useStyles = makeStyles((theme) => ({
  middle: { justifyContent: 'center' },
  column: { alignItems: 'center', gap: theme.Spacing12 },
}))
