import { FeatureModuleDepositsSettingsRoutes as Routes } from '@kuvo/util-navigation'
import { Hooks } from '../hooks/Hooks'
import { SettingsLayout } from '../layout/SettingsLayout'
import { useIsFrozen } from '../status/useIsFrozen'
import { useWords } from '../useWords'
import { Menu } from './Menu'

export function useSecurity() {
  const { builderStacks } = Hooks.useOptionsBuilder(useWords('security').options)
  const SECURITY_OPTIONS = [
    [
      { name: 'recurrent-businesses', screen: Routes.RECURRENT_BUSINESSES },
      { name: 'limits', screen: Routes.LIMITS },
      { name: useIsFrozen() ? 'unfreeze' : 'freeze', screen: Routes.CHANGE_STATUS_ACCOUNT },
      { name: 'close', screen: Routes.CLOSE_ACCOUNT },
    ],
  ]
  return { SECURITY_OPTIONS, builderStacks }
}

export function Security() {
  const { SECURITY_OPTIONS, builderStacks } = useSecurity()
  return (
    <SettingsLayout>
      <Menu sections={SECURITY_OPTIONS} builderStacks={builderStacks} />
    </SettingsLayout>
  )
}
