import { FeatureModuleDepositsBreBRoutes, type ScreenLayout, useKuvoNavigation } from '@kuvo/util-navigation'
import { type ReactElement, useEffect, useEffectEvent, useState } from 'react'
import { useBreBContext } from './BreBContext'

/**
 * For screens that are about one key: without any, they lead to the home of the keys. So do links, which know nothing of
 * the key that was chosen last: one would say of a blocked key that it takes money.
 */
export const withSelectedKey = ({ route, children }: Parameters<ScreenLayout>[0]) => (
  <Checked isLink={Boolean(route.path)}>{children}</Checked>
)

function Checked({ isLink, children }: { isLink: boolean; children: ReactElement }) {
  const { selectedKey } = useBreBContext()
  // Asked once: a key that has just been cancelled is selected no longer.
  const [isLetIn] = useState(!isLink && selectedKey !== undefined)
  const navigation = useKuvoNavigation()
  const lead = useEffectEvent(() => navigation.replace(FeatureModuleDepositsBreBRoutes.BRE_B_KEYS_HOME))
  useEffect(() => {
    if (isLetIn) return
    // A stack that is just coming up would put its first state over a step that is taken at once.
    const timer = setTimeout(lead)
    return () => clearTimeout(timer)
  }, [isLetIn])
  return isLetIn ? children : null
}
