import { FeatureModuleDepositsSettingsRoutes as Routes } from '@kuvo/util-navigation'
import { Hooks } from '../hooks/Hooks'
import { SettingsLayout } from '../layout/SettingsLayout'
import { useWords } from '../useWords'
import { Menu } from './Menu'

export const SETTINGS_OPTIONS = [
  [{ name: 'personal-information', screen: Routes.PERSONAL_INFO }],
  [
    { name: 'documents', screen: Routes.DOCS },
    { name: 'taxes', screen: Routes.TAXES },
    { name: 'incomes', screen: Routes.INCOMES },
    { name: 'outcomes', screen: Routes.OUTCOMES },
  ],
  [
    { name: 'security', screen: Routes.SECURITY },
    { name: 'legal', screen: Routes.LEGAL },
  ],
  [{ name: 'customer-service', screen: Routes.CUSTOMER_SERVICE }],
]

export function Settings() {
  const { builderStacks } = Hooks.useOptionsBuilder(useWords('settings').options)
  return (
    <SettingsLayout>
      <Menu sections={SETTINGS_OPTIONS} builderStacks={builderStacks} />
    </SettingsLayout>
  )
}
