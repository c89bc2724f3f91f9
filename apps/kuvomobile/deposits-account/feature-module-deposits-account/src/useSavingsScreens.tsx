import { useDepositsAccountNavigator } from '@kuvo/feature-module-account-information'
import { FeatureModuleDepositsAccountRoutes as Routes } from '@kuvo/util-navigation'
import type { ComponentType } from 'react'
import * as features from './savingsFeatures'
import type { Navigator } from './savingsTypes'

const stacks: [name: string, component: ComponentType][] = [
  [Routes.FINANCIAL_PRODUCT_ACQUISITION, features.Opening],
  [Routes.CASH_IN, features.CashIn],
  [Routes.CASH_OUT, features.CashOut],
  [Routes.BRE_B, features.Keys],
  [Routes.POCKETS, features.Pockets],
  [Routes.YIELDS, features.Yields],
]

/** All that opens from the savings page, for the stack of a journey: from beside it, no screen would find the page. */
export function useSavingsScreens(Stack: Navigator) {
  // The compiler takes the groups below for components: each counts on being called at every drawing.
  'use no memo'
  const account = useDepositsAccountNavigator(Stack)
  const cards = features.useCardManagementNavigator(Stack)
  const settings = features.useSettingsAccountNavigator(Stack)
  return (
    <Stack.Group screenOptions={{ headerShown: false }}>
      {stacks.map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
      {account()}
      {cards()}
      {settings()}
    </Stack.Group>
  )
}
