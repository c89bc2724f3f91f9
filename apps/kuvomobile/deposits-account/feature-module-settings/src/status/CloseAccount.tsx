import { FeatureItem } from '@kuvo/deposits-ui-components'
import { AuthLayoutStyles } from '@kuvo/ui-components'
import { Button, IconName } from '@kuvo/ui-kit'
import { FeatureModuleDepositsSettingsRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { Layout } from '../layout/Layout'
import { useWords } from '../useWords'
import { FeedbackTitle } from './FeedbackTitle'

/** What it means to close the account, before anybody looks whether it can be closed. */
export function CloseAccount() {
  const { title, subtitle, features, actions } = useWords('close-account')
  const navigation = useKuvoNavigation()
  return (
    <AuthLayoutStyles.ContainerNoPaddingBottom>
      <Layout.Body>
        <FeedbackTitle title={title} subtitle={subtitle} />
        <FeatureItem iconName={IconName.MoneyWavy} {...features.money} showDivider />
        <FeatureItem iconName={IconName.CreditCard} {...features.cards} showDivider />
        <FeatureItem iconName={IconName.EnvelopeSimple} {...features.papers} />
      </Layout.Body>
      <Layout.Footer>
        <Button.Secondary isFullWidth onPress={() => navigation.goBack()}>
          {actions['go-back']}
        </Button.Secondary>
        <Button.Primary isFullWidth onPress={() => navigation.navigate(Routes.CLOSE_ACCOUNT_FEEDBACK)}>
          {actions.check}
        </Button.Primary>
      </Layout.Footer>
    </AuthLayoutStyles.ContainerNoPaddingBottom>
  )
}
