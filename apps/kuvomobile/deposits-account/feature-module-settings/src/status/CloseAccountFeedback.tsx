import { FeatureItem } from '@kuvo/deposits-ui-components'
import { AuthLayoutStyles, LoadFailed } from '@kuvo/ui-components'
import { Button, IconName } from '@kuvo/ui-kit'
import type { ReactNode } from 'react'
import { PageSkeleton } from '../components/PageSkeleton'
import { Layout } from '../layout/Layout'
import { SettingsLayout } from '../layout/SettingsLayout'
import { useWords } from '../useWords'
import { CloseAccountFeedbackProvider, useCloseAccountFeedbackContext } from './CloseAccountFeedbackContext'
import { FeedbackTitle } from './FeedbackTitle'

export const CloseAccountFeedback = () => (
  <CloseAccountFeedbackProvider>
    <Content />
  </CloseAccountFeedbackProvider>
)

function Content() {
  const { isReading, isUnread, status, actions } = useCloseAccountFeedbackContext()
  if (isReading) return <PageSkeleton blocks={[40, 40, 40]} />
  if (isUnread) {
    return (
      <SettingsLayout>
        <LoadFailed onRetry={actions.handleRetry} />
      </SettingsLayout>
    )
  }
  if (status.hasDebts) return <UiState.Debts />
  return status.isEligible && !status.hasBalance ? <UiState.Elegible /> : <UiState.Balance />
}

interface PageProps {
  title: string
  subtitle: string
  items: readonly [icon: IconName, texts: { title: string; description: string }][]
  action?: ReactNode
}

function Page({ title, subtitle, items, action }: PageProps) {
  const { actions } = useCloseAccountFeedbackContext()
  const words = useWords('close-account-feedback')
  return (
    <AuthLayoutStyles.ContainerNoPaddingBottom>
      <Layout.Body>
        <FeedbackTitle title={title} subtitle={subtitle} />
        {items.map(([icon, texts], index) => (
          <FeatureItem key={texts.title} iconName={icon} {...texts} showDivider={index < items.length - 1} />
        ))}
      </Layout.Body>
      <Layout.Footer>
        <Button.Secondary isFullWidth onPress={actions.handleGoBack}>
          {words.actions['go-back']}
        </Button.Secondary>
        {action}
      </Layout.Footer>
    </AuthLayoutStyles.ContainerNoPaddingBottom>
  )
}

function Elegible() {
  const { elegible, actions: labels } = useWords('close-account-feedback')
  const { actions } = useCloseAccountFeedbackContext()
  const { features, ...heading } = elegible
  return (
    <Page
      {...heading}
      items={[
        [IconName.EnvelopeSimple, features.email],
        [IconName.TimerFast, features.availability],
      ]}
      action={
        <Button.Primary isFullWidth onPress={actions.handleCloseAccount}>
          {labels.support}
        </Button.Primary>
      }
    />
  )
}

function Debts() {
  const { data } = useCloseAccountFeedbackContext()
  const { features, ...heading } = useWords('close-account-feedback', { fee: data.onHold ?? '' }).debts
  return (
    <Page
      {...heading}
      items={[
        [IconName.EnvelopeSimple, features.payment],
        [IconName.TimerFast, features.charge],
        [IconName.MoneyWavy, features.deposit],
      ]}
    />
  )
}

function Balance() {
  const { features, ...heading } = useWords('close-account-feedback').balance
  return (
    <Page
      {...heading}
      items={[
        [IconName.MoneyWavy, features.withdraw],
        [IconName.CreditCard, features.gmf],
      ]}
    />
  )
}

const UiState = { Elegible, Debts, Balance }
