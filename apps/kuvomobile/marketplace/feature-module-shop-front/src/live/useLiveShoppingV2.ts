import { SHOP_FEATURE_TOGGLES, useDynamicToggleWithConfig } from '@kuvo/data-access-feature-toggle'
import { useEffect, useState } from 'react'
import { getTimeDifference } from './getTimeDifference'

const COUNTDOWN_UPDATE_INTERVAL = 10_000

const nothing = { videoId: '', videoReleaseDate: '' }

/** The next broadcast: how long until it begins, or that it runs. One whose date can't be read isn't there. */
export function useLiveShoppingV2() {
  const config = useDynamicToggleWithConfig({
    toggleName: SHOP_FEATURE_TOGGLES.IS_LIVE_SHOPPING_V2_ENABLED,
    defaultValue: nothing,
  })
  const { videoId = '', videoReleaseDate = '' } = config ?? nothing
  const start = new Date(videoReleaseDate)
  const hasBroadcast = Boolean(videoId) && !Number.isNaN(start.getTime())

  const [now, setNow] = useState(Date.now)
  useEffect(() => {
    if (!hasBroadcast) return
    setNow(Date.now())
    const timer = setInterval(() => setNow(Date.now()), COUNTDOWN_UPDATE_INTERVAL)
    return () => clearInterval(timer)
  }, [hasBroadcast, videoReleaseDate])

  if (!hasBroadcast)
    return { hasBroadcast, countdownHours: '00', countdownMinutes: '00', isVideoEnabled: false, videoId: '' }
  const { hours, minutes, isPositive } = getTimeDifference(new Date(now), start)
  return { hasBroadcast, countdownHours: hours, countdownMinutes: minutes, isVideoEnabled: !isPositive, videoId }
}
