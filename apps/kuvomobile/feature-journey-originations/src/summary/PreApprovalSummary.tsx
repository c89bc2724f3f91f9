import { formatCurrency } from '@kuvo/currency-util-format'
import { OriginationContext } from '@kuvo/feature-module-originations'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { IconName, Text } from '@kuvo/ui-kit'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { type ComponentType, use, useEffect, useState } from 'react'
import { Trans, useTranslation } from 'react-i18next'
import { GeneralError } from '../endings/GeneralError'
import { SecurityInformationCard } from '../layout/SecurityInformationCard'
import { InstructionList } from './InstructionList'
import { SummaryLayout } from './SummaryLayout'
import { SummaryType, summaryInstructions } from './SummaryType'
import { TermsAndConditionComponentForZuveriAndSld, TermsAndConditionForCupoAndIntro } from './terms'
import { useChangeUserRole } from './useChangeUserRole'

/** The offer, as the server has made it: what a link says of an amount is none. */
function summaryOf(type: SummaryType, Terms: ComponentType) {
  return function PreApprovalSummary() {
    const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'summary' })
    const { data, handleExit } = use(OriginationContext)
    const { changeUserRole } = useChangeUserRole()
    const navigation = useKuvoNavigation()
    const { firstName = '' } = useAuth()
    // Leaving clears the application while this is still on the screen.
    const [amount] = useState(data?.getApplicationScreen.loan?.amount)

    function leave() {
      handleExit()
      // Another journey may begin with the role: nothing of this one is needed after it.
      changeUserRole()
    }
    useBackHandlerRemover(() => {
      leave()
      return true
    })
    // A swipe would take the whole journey away, and the offer with it until the next login.
    useEffect(() => navigation.getParent()?.setOptions({ gestureEnabled: false }), [navigation])

    // Nothing is approved that nobody can name.
    if (!amount) return <GeneralError />
    return (
      <SummaryLayout
        titleIcon={IconName.SunHorizon}
        title={firstName ? t(`${type}.title-with-name`, { name: firstName }) : t(`${type}.title`)}
        label={t(`${type}.label`)}
        amount={formatCurrency(amount)}
        description={
          <Text.Body>
            <Trans t={t} i18nKey={`${type}.description`} components={[<Text.Title key="strong" variant="group" />]} />
          </Text.Body>
        }
        instructionsComponent={<InstructionList instructions={summaryInstructions(t, type)} />}
        securityInformationCard={<SecurityInformationCard />}
        termsAndConditions={<Terms />}
        actionLabel={t(`${type}.action`)}
        handleContinue={leave}
      />
    )
  }
}

export const PreApprovalSummaryIntro = summaryOf(SummaryType.Intro, TermsAndConditionForCupoAndIntro)
export const PreApprovalSummaryCupo = summaryOf(SummaryType.Cupo, TermsAndConditionForCupoAndIntro)
export const PreApprovalSummaryZuveri = summaryOf(SummaryType.Zuveri, TermsAndConditionComponentForZuveriAndSld)
export const PreApprovalSummarySld = summaryOf(SummaryType.SLD, TermsAndConditionComponentForZuveriAndSld)
