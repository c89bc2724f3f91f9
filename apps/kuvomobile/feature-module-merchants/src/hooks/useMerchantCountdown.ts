import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { getDateDifference } from './dateDifference'

/** What is left of a deal: hours, minutes and seconds, or days while there are two of them. */
export function useMerchantCountdown(date: Date | string, onExpired?: () => void) {
  // Memoised, the clock would be read once.
  'use no memo'
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.deal-card' })
  const [tick, setTick] = useState(0)
  const { msDifference, hourDifference, dayDifference, timeDifference } = getDateDifference({
    now: new Date(),
    date: new Date(date),
  })
  const isOver = msDifference < 0
  const expire = useEffectEvent(() => onExpired?.())

  useEffect(() => {
    if (isOver) return expire()
    const timer = setTimeout(() => setTick(tick + 1), 1000)
    return () => clearTimeout(timer)
  }, [tick, isOver])

  function getCountdownValue() {
    if (isOver) return '00:00:00'
    return hourDifference < 48 ? timeDifference : t('timer', { count: dayDifference })
  }
  return { getCountdownValue, msDifference }
}
