import { useTrackBoot } from '@kuvo/data-access-performance'
import type { RootState } from '@kuvo/feature-main'
import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { scriptStart } from './scriptStart'

/** Reports how long people wait for the app to be ready. */
export function BootReport() {
  const { markColdBootEnd } = useTrackBoot(scriptStart)
  const isAppLoaded = useSelector(({ main }: RootState) => main.isAppLoaded)
  useEffect(() => {
    if (isAppLoaded) markColdBootEnd()
  }, [isAppLoaded, markColdBootEnd])
  return null
}
