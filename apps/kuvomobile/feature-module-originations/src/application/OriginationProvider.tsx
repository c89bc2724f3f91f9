import { marketplaceCacheKeys, originationsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { OriginationsRoutes as Routes, useReturnToCaller } from '@kuvo/util-navigation'
import { useIsFocused } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { leftApplication } from './leftApplication'
import { OriginationContext } from './OriginationContext'
import { routeOf } from './routeOf'
import { useApplicationWithErrorHandling } from './useApplicationWithErrorHandling'
import { useOpenScreen } from './useOpenScreen'
import { useOrchestrator } from './useOrchestrator'
import { usePurchaseBelow } from './usePurchaseBelow'

const ASK_AGAIN_MS = 2000

/** Whoever has seen one of these has nothing to take up again. */
const ends: string[] = [
  Routes.FEATURE_MODULE_ORIGINATIONS_REJECTED_SCREEN,
  Routes.FEATURE_MODULE_ORIGINATIONS_EXPIRED_APPLICATION,
  Routes.FEATURE_MODULE_ORIGINATIONS_PRE_APPROVAL_SUMMARY_INTRO,
  Routes.FEATURE_MODULE_ORIGINATIONS_PRE_APPROVAL_SUMMARY_CUPO,
  Routes.FEATURE_MODULE_ORIGINATIONS_PRE_APPROVAL_SUMMARY_SLD,
  Routes.FEATURE_MODULE_ORIGINATIONS_PRE_APPROVAL_SUMMARY_ZUVERI,
]

/** Holds the application for the journey's screens, and leads them where the server says. */
export function OriginationProvider({ children }: { children: ReactNode }) {
  const openScreen = useOpenScreen()
  const leaveFor = useReturnToCaller(Routes.FEATURE_JOURNEY_ORIGINATIONS)
  const purchase = usePurchaseBelow()
  const queryClient = useQueryClient()
  // Whatever lies over the journey has their attention: nothing is asked for until they return.
  const isFocused = useIsFocused()
  const [applicationId, setApplicationId] = useState('')
  const [kuvoToken, setKuvoToken] = useState('')
  const [userInfo, setUserInfo] = useState<Record<string, unknown> | null>(null)
  const [amount, setAmount] = useState('')
  const [isLoading, setIsLoading] = useState(false)
  const [isPollingActive, setIsPollingActive] = useState(false)

  function openErrorPage() {
    // Who is writing something keeps it.
    if (!isPollingActive) return
    // Else each further question would open it again.
    setIsPollingActive(false)
    openScreen(Routes.FEATURE_MODULE_ORIGINATIONS_GENERAL_ERROR_SCREEN)
  }

  const polling = { applicationId, isPolling: isPollingActive && isFocused, token: kuvoToken }
  const application = useApplicationWithErrorHandling(
    { ...polling, currentPollingInterval: ASK_AGAIN_MS },
    openErrorPage,
  )
  const screen = application.data?.getApplicationScreen
  useOrchestrator(screen, setIsPollingActive)

  const current = routeOf(screen?.journey?.currentScreen ?? '')
  const hasEnded = ends.includes(current)
  const isRefused = current === Routes.FEATURE_MODULE_ORIGINATIONS_REJECTED_SCREEN
  const noteEnd = useEffectEvent(() => {
    void leftApplication.forget()
    if (!isRefused) return
    void leftApplication.noteRefusal()
    // What the shop promises in instalments may not be for them any more.
    void queryClient.invalidateQueries({ queryKey: marketplaceCacheKeys.marketplaceOffer.all() })
  })
  useEffect(() => {
    if (hasEnded) noteEnd()
  }, [hasEnded])

  function reset() {
    setIsPollingActive(false)
    setApplicationId('')
    setKuvoToken('')
    setUserInfo(null)
    setAmount('')
    setIsLoading(false)
    queryClient.removeQueries({ queryKey: originationsCacheKeys.application.all() })
  }

  async function lookAgain() {
    if (!applicationId) return
    // Compared with nothing, the answer leads there from wherever they are.
    await queryClient.resetQueries({ queryKey: originationsCacheKeys.application.details(applicationId) })
    await application.refetch()
  }

  return (
    <OriginationContext
      value={{
        applicationId,
        setApplicationId,
        kuvoToken,
        setKuvoToken,
        userInfo,
        setUserInfo,
        amount,
        setAmount,
        isLoading,
        setIsLoading,
        isPollingActive,
        setIsPollingActive,
        reset,
        data: application.data ?? null,
        isFetching: application.isFetching,
        handleExit() {
          reset()
          leaveFor(purchase)
        },
        isForPurchase: purchase !== undefined,
        error: application.error,
        lookAgain,
      }}
    >
      {children}
    </OriginationContext>
  )
}
