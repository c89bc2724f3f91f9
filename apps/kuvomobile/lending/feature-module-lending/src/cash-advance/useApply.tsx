import { ampli } from '@kuvo/data-access-analytics'
import { getToggle, LENDING_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { failureOf } from '@kuvo/data-access-graphql'
import { useCreditLoad } from '@kuvo/shared-feature-lending'
import { ErrorToast, ToastsContext, ToastVariant } from '@kuvo/ui-components'
import { FeatureJourneyCheckoutRoutes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { useContext, useEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { useCreateCashAdvanceApplication } from './useCreateCashAdvanceApplication'

const toastId = 'cash-advance-creation'
const releaseMs = 1000

/** Creates one application and hands the person over to the journey that leads through it. */
export function useApply() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'cash-advance.introduction' })
  const { showToast, removeToast } = useContext(ToastsContext)
  const { createApplication, isLoading } = useCreateCashAdvanceApplication()
  const { reload } = useCreditLoad()
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  const isBusy = useRef(false)
  const release = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(release.current), [])

  const openJourney = (params: object) =>
    navigation.navigate(FeatureJourneyCheckoutRoutes.FEATURE_JOURNEY_CHECKOUT_MAIN, params)

  /** A trial: the same journey without a server behind it. */
  const openTrial = () => {
    const processId = `fake-${Date.now()}`
    openJourney({ processId, initialStepKey: 'CASH_ADVANCE_AMOUNT', initialStepData: { applicationId: processId } })
  }

  const openApplication = async () => {
    try {
      const { applicationId } = (await createApplication()).createCashAdvanceApplication
      // Whoever has left the screen finds the application at home.
      if (!isInSight()) return
      openJourney({
        processId: applicationId,
        initialStepKey: 'CASH_ADVANCE_REGISTER_DEVICE_CONTEXT',
        initialStepData: {},
      })
    } finally {
      // The offer is taken, perhaps also when the answer was lost.
      void reload()
    }
  }

  const handleApply = async () => {
    if (isBusy.current) return
    isBusy.current = true
    ampli.selectCashAdvanceRequestIntroduction()
    try {
      if (getToggle(LENDING_FEATURE_TOGGLES.CASH_ADVANCE_PILOT_RELEASE, false)) await openApplication()
      else openTrial()
      release.current = setTimeout(() => {
        isBusy.current = false
      }, releaseMs)
    } catch (error) {
      isBusy.current = false
      if (!isInSight()) return
      const context = failureOf(error)
      showToast({
        id: toastId,
        variant: ToastVariant.error,
        message: (
          <ErrorToast
            title={t('error-creation-title', { context })}
            description={t('error-creation-description', { context })}
            onClose={() => removeToast(toastId)}
          />
        ),
      })
    }
  }

  return { handleApply, isLoading }
}
