import { Facts, useBackNavigation } from '@kuvo/shared-feature-lending'
import { Amount, Layout } from '@kuvo/ui-components'
import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { Banner, Button, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { useContext } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { FaqModal } from './FaqModal'
import type { CashAdvanceOffer } from './mapEligibilityToState'
import { useApply } from './useApply'

const steps: [string, IconName][] = [
  ['amount', 'sliders-horizontal'],
  ['account', 'bank'],
  ['cost', 'check'],
]

/** Presents the offer, answers questions and takes the application. */
export function CashAdvanceEducationalScreen() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'cash-advance.introduction' })
  const { amount, expiryDate, maxTenure } = useKuvoRoute<Omit<CashAdvanceOffer, 'status'>>().params
  const { handleBack } = useBackNavigation()
  const { showModal, hideModal } = useContext(ModalContext)
  const { handleApply, isLoading, failure } = useApply()
  const styles = useStyles()
  const showQuestions = () =>
    showModal({ mode: 'full-screen', content: <FaqModal onClose={hideModal} />, onCancel: hideModal })

  return (
    <Layout
      title={t('title')}
      handleGoBack={handleBack}
      footer={
        <>
          {failure && (
            <Banner
              role="alert"
              type="danger"
              avatarIcon="warning"
              title={t('error-creation-title', { context: failure })}
              description={t('error-creation-description', { context: failure })}
            />
          )}
          <Button.Primary isFullWidth isLoading={isLoading} onPress={() => void handleApply()}>
            {t('apply')}
          </Button.Primary>
          <Button.Ghost isFullWidth onPress={showQuestions}>
            {t('questions')}
          </Button.Ghost>
        </>
      }
    >
      <View style={styles.offer}>
        <Text.Body variant="large" intensity="600">
          {t('amount-label')}
        </Text.Body>
        <Amount value={amount} />
        <Text.Body variant="large" intensity="600" style={styles.conditions}>
          {maxTenure > 0 && t('tenure', { count: maxTenure })}
          {maxTenure > 0 && expiryDate && ' '}
          {expiryDate && t('expiry', { date: getFormattedDate(expiryDate, DateFormats.DAY_AND_MONTH) })}
        </Text.Body>
      </View>
      <View style={styles.steps}>
        <Text.Title variant="section">{t('steps.title')}</Text.Title>
        <Facts
          facts={steps.map(([step, icon]) => ({
            icon,
            title: t(`steps.${step}.title`),
            text: t(`steps.${step}.description`),
          }))}
        />
      </View>
    </Layout>
  )
}

const useStyles = makeStyles((theme) => ({
  offer: { gap: theme.Spacing4 },
  conditions: { marginTop: theme.Spacing8 },
  steps: { gap: theme.Spacing20 },
}))
