import { ampli } from '@kuvo/data-access-analytics'
import { useEffect, useEffectEvent } from 'react'
import { SCREEN_NAME_MERCHANT } from '../stores/vocabulary'
import { useMerchantRoute } from './useMerchantRoute'

/** Tells analytics of the visit, unless the opener has done so. */
export function useReportProfile() {
  const { merchantSlug, ampliParams } = useMerchantRoute()
  const report = useEffectEvent(() => {
    if (ampliParams?.shouldNotFireEvent) return
    ampli.viewScreen?.({ screenName: SCREEN_NAME_MERCHANT.MERCHANT_PROFILE, allySlug: merchantSlug })
  })
  useEffect(() => report(), [])
}
