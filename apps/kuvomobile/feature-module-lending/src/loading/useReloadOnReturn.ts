import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent } from 'react'
import { useCreditLoad } from './useCreditLoad'

/** Reads the credit anew whenever somebody comes to this screen from another: there it may have been paid or spent. */
export function useReloadOnReturn() {
  const navigation = useKuvoNavigation()
  const { reload } = useCreditLoad()
  const refresh = useEffectEvent(() => void reload())
  useEffect(() => navigation.addListener('focus', () => refresh()), [navigation])
}
