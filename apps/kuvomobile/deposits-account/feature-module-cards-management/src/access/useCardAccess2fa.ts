import type { AccountProcessType } from '@kuvo/shared-bff-util-documents'
import { useDepositsAccount } from '@kuvo/shared-state'
import {
  FeatureModuleDepositsCardsManagementRoutes as Routes,
  useKuvoNavigation,
  useKuvoRoute,
} from '@kuvo/util-navigation'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useAccountProcessValidationSteps } from '../data/useAccountProcessValidationSteps'
import { CARD_ACCESS_2FA_NEXT_SCREEN } from './CARD_ACCESS_2FA_NEXT_SCREEN'
import { grantAccess, isKnownCheck, usePassedChecks } from './passedChecks'

/**
 * Has somebody pass each check that the server names, then opens what they asked for. Without an answer, without a check,
 * or with one that this app doesn't know, nothing opens.
 */
export function useCardAccess2fa() {
  const { params } = useKuvoRoute<{ type?: AccountProcessType } | undefined>()
  // Whoever comes back from a check may bring no parameters along.
  const [type] = useState(params?.type)
  const { accountId } = useDepositsAccount()
  const navigation = useKuvoNavigation()
  const isFocused = useIsFocused()
  const steps = useAccountProcessValidationSteps({ accountId, type })
  const { hasPassed, begin } = usePassedChecks()
  const begun = useRef('')
  /** The app's store knows the last check only. */
  const passed = useRef<string[]>([])

  const checks = steps.data?.steps.map((step) => step.type) ?? []
  const isPassable = checks.length > 0 && checks.every(isKnownCheck)
  // Without anything to open there is nothing to wait for either.
  const isReady = isPassable || !type

  // Each way on takes the gate away: nobody should come back to it.
  const goOn = useEffectEvent(() => {
    const known = checks.filter(isKnownCheck)
    passed.current.push(...known.filter(hasPassed))
    const open = known.find((check) => !passed.current.includes(check))
    if (type && !open) {
      grantAccess(type)
      navigation.popTo(CARD_ACCESS_2FA_NEXT_SCREEN[type])
    } else if (!open || begun.current === open) {
      navigation.popTo(Routes.CARD_DETAILS)
    } else {
      begun.current = open
      begin(open)
    }
  })
  useEffect(() => {
    if (!isFocused || !isReady) return
    // A stack that is just coming up would put its first state over a step that is taken at once.
    const timer = setTimeout(goOn)
    return () => clearTimeout(timer)
  }, [isFocused, isReady])

  return {
    type,
    isBlocked: steps.isLoadingError || (steps.isSuccess && !isPassable),
    retry: () => void steps.refetch(),
    leave: () => navigation.popTo(Routes.CARD_DETAILS),
  }
}
