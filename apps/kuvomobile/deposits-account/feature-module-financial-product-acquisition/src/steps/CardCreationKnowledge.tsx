import { IconName } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Components } from '../layout/Components'
import { StepScreen } from '../layout/StepScreen'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'

/** What comes with the account's card, before its owner asks for it. */
export function CardCreationKnowledge() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', {
    keyPrefix: 'steps.card-creation-knowledge',
  })
  const { goToNextAction } = useDepositsAccountNavigationContext()
  const { FeatureItem } = Components
  return (
    <StepScreen
      title={t('title')}
      icon={IconName.CreditCard}
      submitLabel={t('actions.submit')}
      onSubmit={() => goToNextAction({ physicalCardInfo: { cardRequestAcceptance: true } })}
    >
      <View>
        <FeatureItem
          iconName={IconName.DeviceMobileCamera}
          title={t('info.activation.title')}
          description={t('info.activation.description')}
          showDivider
        />
        <FeatureItem
          iconName={IconName.HandCoins}
          title={t('info.hand-money.title')}
          description={t('info.hand-money.description')}
          showDivider
        />
        <FeatureItem
          iconName={IconName.Wallet}
          title={t('info.physical.title')}
          description={t('info.physical.description')}
          showDivider
        />
        <FeatureItem iconName={IconName.Wallet} title={t('info.cost.title')} description={t('info.cost.description')} />
      </View>
    </StepScreen>
  )
}
