import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useClientToggle } from '@kuvo/shared-hooks'
import { INCENTIVES_ACTIONS, type SharedState, UserRole, useAuth } from '@kuvo/shared-state'
import { useFocusEffect } from '@react-navigation/native'
import { type ReactNode, useCallback } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useFetchIncentives } from '../data/queries/incentives'

interface IncentivesManagerProps {
  /** In pesos. */
  totalPurchaseAmount?: number
  children: ReactNode
}

/** Around a screen with a total: while it is in focus, the store knows what holds for this very total. */
export function IncentivesManager({ totalPurchaseAmount, children }: IncentivesManagerProps) {
  const { isLoggedIn, role } = useAuth()
  const availableCupo = useSelector(({ lending }: SharedState) => lending.kuvoCupo.remainingBalance)
  const isOn = useClientToggle(SHOP_FEATURE_TOGGLES.ENABLE_LENDING_INCENTIVES)
  const isEnabled = isOn && Boolean(isLoggedIn) && Boolean(totalPurchaseAmount) && role === UserRole.CLIENT_USER
  const { data: fetched } = useFetchIncentives({ availableCupo, totalAmount: totalPurchaseAmount, isEnabled })
  const incentives = isEnabled ? fetched : undefined
  const dispatch = useDispatch()
  useFocusEffect(
    useCallback(() => {
      if (incentives?.length) dispatch(INCENTIVES_ACTIONS.setCartIncentives(incentives))
      return () => void dispatch(INCENTIVES_ACTIONS.setCartIncentives([]))
    }, [dispatch, incentives]),
  )
  return children
}
