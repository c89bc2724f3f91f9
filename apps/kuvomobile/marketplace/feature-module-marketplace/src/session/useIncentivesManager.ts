import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useFetchIncentives } from '@kuvo/feature-module-shop-front'
import { usePromoEligibility } from '@kuvo/shared-feature-benefits'
import { incentivesActions } from '@kuvo/shared-feature-marketplace'
import { useClientToggle } from '@kuvo/shared-hooks'
import {
  INCENTIVES_ACTIONS,
  type IncentivesState,
  type LendingIncentive,
  type LendingState,
  UserRole,
  useAuth,
} from '@kuvo/shared-state'
import { useEffect, useEffectEvent, useState } from 'react'
import { AppState } from 'react-native'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { useFetchMarketplaceOffer } from './useFetchMarketplaceOffer'

const none: LendingIncentive[] = []

/** Keeps the store's incentives those of whoever is here: a client's own, or the promotion for everybody else. */
export function useIncentivesManager() {
  const { id, isLoggedIn, role } = useAuth()
  const store = useStore<{ incentives: IncentivesState }>()
  const dispatch = useDispatch()
  const { kuvoCupo, loadStatus } = useSelector(({ lending }: { lending: LendingState }) => lending)
  const availableCupo = kuvoCupo?.remainingBalance
  const hasIncentives = useClientToggle(SHOP_FEATURE_TOGGLES.ENABLE_LENDING_INCENTIVES)
  const isEnabled = Boolean(isLoggedIn) && hasIncentives && role === UserRole.CLIENT_USER

  const offer = useFetchMarketplaceOffer({ enabled: true })
  const { data, isError, refetch } = useFetchIncentives({ isEnabled, availableCupo })
  const readAgain = useEffectEvent(() => void refetch())
  useEffect(() => {
    if (!isEnabled) return
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') readAgain()
    })
    return () => subscription.remove()
  }, [isEnabled])

  // While a new answer is on its way, or can't be had, the same person keeps the last one.
  const [last, setLast] = useState<{ id?: string; incentives: LendingIncentive[] }>({ incentives: none })
  if (data && (data !== last.incentives || id !== last.id)) setLast({ id, incentives: data })
  const known = data ?? (id === last.id ? last.incentives : none)
  // What a client can use depends on their credit too.
  const isMissing = !data && id !== last.id
  const isPending = isEnabled ? loadStatus === 'pending' || (isMissing && !isError) : offer.loading
  const hasFailed = isEnabled ? isMissing && isError : !offer.data && Boolean(offer.error)
  const { incentivesToSet } = usePromoEligibility({ incentives: isEnabled ? known : none })
  useEffect(() => {
    const { incentives } = store.getState().incentives
    // Whoever shows incentives draws again for each new list.
    if (JSON.stringify(incentives) === JSON.stringify(incentivesToSet)) return
    dispatch(INCENTIVES_ACTIONS.setIncentives(incentivesToSet))
  }, [incentivesToSet, store, dispatch])
  useEffect(() => void dispatch(incentivesActions.setPending(isPending)), [isPending, dispatch])
  useEffect(() => void dispatch(incentivesActions.setFailed(hasFailed)), [hasFailed, dispatch])
}
