import { subscribeSecureSessionBackendActivity } from '@kuvo/data-access-request-client'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { useEffect } from 'react'
import { AppState } from 'react-native'
import { useDispatch } from 'react-redux'
import { doLogOut } from '../session/doLogOut'
import type { AppDispatch } from '../types'
import { APP_STATE_STATUS, SECURE_SESSION_EVENTS } from './constants'
import { getLastTouch, noteTouch } from './useNoticeTouch'

/** Logs the person out when neither they nor their requests have moved for the idle time, hidden time included. */
export function useHandleSecureSession(idleTimeoutMinutes: number) {
  const dispatch = useDispatch<AppDispatch>()

  useEffect(() => {
    const timeout = timeToMilliseconds(idleTimeoutMinutes, TIME_UNIT.minute)
    let lastRequest = 0
    let isHidden = AppState.currentState !== APP_STATE_STATUS.ACTIVE
    let timer: ReturnType<typeof setTimeout>

    function check() {
      clearTimeout(timer)
      // Without its sign: setting the phone's clock back doesn't keep a session open.
      const idle = Math.abs(Date.now() - Math.max(lastRequest, getLastTouch()))
      const left = timeout - idle
      if (left > 0) {
        timer = setTimeout(check, left)
        return
      }
      const { SECURE_SESSION_EXPIRED_BACKGROUND, SESSION_EXPIRED_INACTIVITY_LOGOUT } = SECURE_SESSION_EVENTS
      AppSessionMonitor.track(isHidden ? SECURE_SESSION_EXPIRED_BACKGROUND : SESSION_EXPIRED_INACTIVITY_LOGOUT)
      void dispatch(doLogOut())
    }

    // Whoever has just logged in has touched the app.
    noteTouch()
    check()
    const unsubscribe = subscribeSecureSessionBackendActivity((time) => {
      lastRequest = time
    })
    const subscription = AppState.addEventListener('change', (state) => {
      // A phone stops timers while the app is hidden: what ran out meanwhile counts before anything can be touched.
      if (state === APP_STATE_STATUS.ACTIVE) check()
      isHidden = state !== APP_STATE_STATUS.ACTIVE
    })
    return () => {
      clearTimeout(timer)
      unsubscribe()
      subscription.remove()
    }
  }, [idleTimeoutMinutes, dispatch])
}
