import { ampli } from '@kuvo/data-access-analytics'
import { useEffect, useRef } from 'react'
import { useCupoCommunicationFactory } from './useCupoCommunicationFactory'

/** The pending notice about the credit line, if there is one. */
export function CupoCommunication() {
  const { build, communicationType, markCommunicationAsRead, showModal } = useCupoCommunicationFactory()
  const isReported = useRef(false)
  useEffect(() => {
    if (!communicationType || isReported.current) return
    isReported.current = true
    ampli.viewSystemBanner({ systemBannerType: communicationType })
  }, [communicationType])

  const Notice = build()
  return Notice ? <Notice showModal={showModal} markCommunicationAsRead={markCommunicationAsRead} /> : null
}
