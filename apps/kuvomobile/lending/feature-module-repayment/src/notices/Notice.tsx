import { useAppSelector } from '@kuvo/shared-feature-lending'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native'
import { ResultIcon } from '../feedback/ResultMessage'
import { RepaymentStepWizard } from '../wizard/StepPage'
import { RepaymentStepWizardButton, RepaymentStepWizardFooter } from '../wizard/StepWizard'

interface NoticeProps {
  /** Of its texts, below "repayment". */
  name: string
  /** How the next date is written, where there is one. */
  dateVariant?: 'BodyMdDefault' | 'BodyMdStrong'
  /** Told when the person goes on to pay. */
  track: () => void
  onCancel?: () => void
}

/** Explains why nothing has to be paid now, and lets the person pay anyway. */
export function Notice({ name, dateVariant, track, onCancel }: NoticeProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: `repayment.${name}` })
  const { nextCalculationDate } = useAppSelector(({ lending }) => lending.financialStatus)
  const navigation = useKuvoNavigation()
  const date = getFormattedDate(nextCalculationDate ?? '', DateFormats.DAY_WITH_FAR_YEAR)

  function goOn() {
    track()
    navigation.navigate(FeatureModuleLendingRoutes.REPAY_AMOUNT_SELECTION)
  }

  return (
    <RepaymentStepWizard>
      <ScrollView {...scrollByKeyboard} contentContainerStyle={useStyles().body}>
        <ResultIcon color="primary" icon="info" />
        <Typography variant="HeadlineLgStrong" color="ColorTextBaseStrong">
          {t('title')}
        </Typography>
        <Typography variant="BodyMdDefault" color="ColorTextBaseDefault">
          {t('message')}
        </Typography>
        {dateVariant && (
          <Typography variant={dateVariant} color="ColorTextBaseDefault">
            {t('date-message', { date })}
          </Typography>
        )}
      </ScrollView>
      <RepaymentStepWizardFooter>
        {onCancel && (
          <RepaymentStepWizardButton variant="ghost" colorScheme="subtle" onPress={onCancel}>
            {t('cancel-label')}
          </RepaymentStepWizardButton>
        )}
        <RepaymentStepWizardButton onPress={goOn}>{t('cta-label')}</RepaymentStepWizardButton>
      </RepaymentStepWizardFooter>
    </RepaymentStepWizard>
  )
}

const useStyles = makeStyles((theme) => ({
  body: { flexGrow: 1, justifyContent: 'center', gap: theme.Spacing12, padding: theme.Spacing24 },
}))
