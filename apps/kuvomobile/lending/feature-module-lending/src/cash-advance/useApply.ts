import { ampli } from '@kuvo/data-access-analytics'
import { getToggle, LENDING_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { failureOf } from '@kuvo/data-access-graphql'
import { useCreditLoad } from '@kuvo/shared-feature-lending'
import { FeatureJourneyCheckoutRoutes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useRef, useState } from 'react'
import { useCreateCashAdvanceApplication } from './useCreateCashAdvanceApplication'

const releaseMs = 1000

/** Creates one application and hands the person over to the journey that leads through it. */
export function useApply() {
  const { createApplication, isLoading } = useCreateCashAdvanceApplication()
  const { reload } = useCreditLoad()
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  const [failure, setFailure] = useState<ReturnType<typeof failureOf>>()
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
    setFailure(undefined)
    ampli.selectCashAdvanceRequestIntroduction()
    try {
      if (getToggle(LENDING_FEATURE_TOGGLES.CASH_ADVANCE_PILOT_RELEASE, false)) await openApplication()
      else openTrial()
      release.current = setTimeout(() => {
        isBusy.current = false
      }, releaseMs)
    } catch (error) {
      isBusy.current = false
      setFailure(failureOf(error))
    }
  }

  return { handleApply, isLoading, failure }
}
