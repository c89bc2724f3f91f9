import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { AUTH_ACTIONS, useAuth } from '@kuvo/shared-state'
import { useDeeplinkListener } from '@kuvo/shared-util-deeplinks'
import { NavigationContainerRefContext } from '@react-navigation/native'
import { use, useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { openRoute } from './openRoute'
import { readTarget } from './readTarget'
import { fromNested, type Route, toNested } from './route'

const homeLink = 'zurezova://home/home'
const report = (error: unknown, extra?: Record<string, unknown>) =>
  AppSessionMonitor.captureException(error, { tags: { module: 'deeplinks', action: 'open' }, extra })

/** Opens what links name. Mounted once, inside the navigation container and the store. */
export function useMainDeeplinkHandler() {
  const container = use(NavigationContainerRefContext)
  const dispatch = useDispatch()
  const { isLoggedIn, isGuest, loginAfterRedirection } = useAuth()
  const [link, setLink] = useState<string>()
  useDeeplinkListener(setLink)

  // A link that comes before the start has decided who is there waits for it.
  const isDecided = isLoggedIn !== undefined || isGuest !== undefined

  useEffect(() => {
    if (!link || !isDecided || !container) return
    setLink(undefined)

    const isInside = isLoggedIn || isGuest
    const read = (text: string) => readTarget(text, !isLoggedIn && Boolean(isGuest))
    const open = (route?: Route) => route && openRoute(container, route).catch(report)
    try {
      const route = read(link)
      if (isInside) open(route)
      else if (route) dispatch(AUTH_ACTIONS.setAfterLoginRedirection({ active: true, ...toNested(route) }))
    } catch (error) {
      report(error, { link })
      if (isInside) open(read(homeLink))
    }
  }, [link, isDecided, isLoggedIn, isGuest, container, dispatch])

  useEffect(() => {
    if (!isLoggedIn || !loginAfterRedirection?.active || !container) return
    const { screen, params } = loginAfterRedirection
    dispatch(AUTH_ACTIONS.setAfterLoginRedirection({ active: false, screen: '', params: {} }))
    openRoute(container, fromNested(screen, params)).catch(report)
  }, [isLoggedIn, loginAfterRedirection, container, dispatch])
}
