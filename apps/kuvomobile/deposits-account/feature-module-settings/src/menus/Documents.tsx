import { FeatureModuleDepositsSettingsRoutes as Routes } from '@kuvo/util-navigation'
import { Hooks } from '../hooks/Hooks'
import { SettingsLayout } from '../layout/SettingsLayout'
import { useWords } from '../useWords'
import { Menu } from './Menu'

const DOCUMENTS_OPTIONS = [
  [
    { name: 'statements', screen: Routes.STATEMENTS },
    { name: 'account-certificate', screen: Routes.ACCOUNT_CERTIFICATE },
    { name: 'tax-certificate', screen: Routes.TAX_CERTIFICATE },
    { name: 'annual-cost-report', screen: Routes.ANNUAL_COST_REPORT },
  ],
]

export function useDocuments() {
  const { builderStacks } = Hooks.useOptionsBuilder(useWords('documents').options)
  return { DOCUMENTS_OPTIONS, builderStacks }
}

export function Documents() {
  const { DOCUMENTS_OPTIONS, builderStacks } = useDocuments()
  return (
    <SettingsLayout>
      <Menu sections={DOCUMENTS_OPTIONS} builderStacks={builderStacks} />
    </SettingsLayout>
  )
}
