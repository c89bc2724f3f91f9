import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { lendingSlice, useAppDispatch, useAppSelector } from '@kuvo/shared-feature-lending'
import { useEffect, useState } from 'react'
import { CommunicationType } from '../notices/CommunicationType'
import { useCupoCommunicationTimer } from '../notices/useCupoCommunicationTimer'
import { useMarkClientCommunicationAsRead } from '../notices/useMarkClientCommunicationAsRead'

const goodNews: string[] = [CommunicationType.CUPO_INCREASED, CommunicationType.CUPO_ASSIGNED]

/** Good news about the credit line: seen once it counts as read, and stays for two days or until it is closed. */
export function useCelebration() {
  const { communicationId, actionType } = useAppSelector(({ lending }) => lending.communications.cupoCommunication)
  const { markClientCommunicationAsRead } = useMarkClientCommunicationAsRead()
  const { setCupoCommunicationTimer, checkCupoCommunicationTimer, removeCupoCommunicationTimer } =
    useCupoCommunicationTimer()
  const dispatch = useAppDispatch()
  const [news, setNews] = useState<string>()

  useEffect(() => {
    if (goodNews.includes(actionType)) {
      setNews(actionType)
      dispatch(lendingSlice.actions.deleteCommunication())
      const steps = [
        setCupoCommunicationTimer(actionType as CommunicationType),
        markClientCommunicationAsRead(communicationId),
      ]
      // What couldn't be marked comes again with the next load.
      Promise.all(steps).catch((error) => AppSessionMonitor.captureException(error))
      return
    }
    if (actionType) {
      // Newer news of another kind: what was good before may no longer be true.
      setNews(undefined)
      removeCupoCommunicationTimer().catch((error) => AppSessionMonitor.captureException(error))
      return
    }
    let isHere = true
    checkCupoCommunicationTimer().then(
      (kept) => isHere && kept && setNews(kept),
      (error) => AppSessionMonitor.captureException(error),
    )
    return () => {
      isHere = false
    }
  }, [
    actionType,
    communicationId,
    checkCupoCommunicationTimer,
    setCupoCommunicationTimer,
    markClientCommunicationAsRead,
    removeCupoCommunicationTimer,
    dispatch,
  ])

  const close = () => {
    setNews(undefined)
    removeCupoCommunicationTimer().catch((error) => AppSessionMonitor.captureException(error))
  }
  return { news, close }
}
