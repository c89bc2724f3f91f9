import { SPRIG_EVENTS, SprigProvider } from '@kuvo/data-access-surveys'
import { CupoState, type LendingState, type SharedState } from '@kuvo/shared-state'
import { useEffect } from 'react'
import { useSelector } from 'react-redux'

type Credit = Pick<LendingState, 'loans' | 'kuvoCupo' | 'financialStatus'>

/** Only who has used a credit, is up to date and could use it again can say what they think of it. */
export const isToShowNpsConsumer = ({ loans, kuvoCupo, financialStatus }: Credit) =>
  Boolean(loans?.some(({ approvedAmount }) => approvedAmount)) &&
  kuvoCupo.state.value === CupoState.AVAILABLE &&
  (kuvoCupo.remainingBalance ?? 0) > 0 &&
  ['UP_TO_DATE', 'COMPLETED'].includes(financialStatus?.paymentStatus ?? '')

export function useNpsSurvey() {
  const isAsked = useSelector(({ lending }: SharedState) => isToShowNpsConsumer(lending))
  useEffect(() => {
    if (isAsked) void SprigProvider().trackEvent(SPRIG_EVENTS.CONSUMER_NPS)
  }, [isAsked])
}
