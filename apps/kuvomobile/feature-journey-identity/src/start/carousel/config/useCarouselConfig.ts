import { ampli } from '@kuvo/data-access-analytics'
import { getToggleWithConfig, IDENTITY_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useState } from 'react'
import { builtInConfig, readCarouselConfig } from './readCarouselConfig'

/** Which slides show, and how long each. */
export function useCarouselConfig({ clientId = 'unknown' }: { clientId?: string } = {}) {
  // Memoised, the flag would be read once.
  'use no memo'
  const answer = getToggleWithConfig<unknown>(IDENTITY_FEATURE_TOGGLES.LOGIN_CAROUSEL_REVAMP, builtInConfig, {
    client_id: clientId,
    deviceId: ampli.client.getDeviceId() ?? '',
  })
  const { items, autoRotationIntervalMs } = readCarouselConfig(answer)

  // Slides with the same content stay the same list: a new one would start the carousel over.
  const [held, setHeld] = useState(items)
  const isSame = JSON.stringify(held) === JSON.stringify(items)
  if (!isSame) setHeld(items)
  return { items: isSame ? held : items, autoRotationIntervalMs }
}
