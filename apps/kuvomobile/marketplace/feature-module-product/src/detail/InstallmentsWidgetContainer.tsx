import { InstallmentsWidget, useInstallmentsMessage, useOpenIncentives } from '@kuvo/shared-feature-benefits'
import type { LendingIncentive } from '@kuvo/shared-state'
import { View, type ViewProps } from 'react-native'

interface InstallmentsWidgetContainerProps extends ViewProps {
  incentives: LendingIncentive[]
  /** In pesos. */
  skuAmount?: number | null
}

/** In how many instalments it can be paid, with all that there is to know of better ones behind it. */
export function InstallmentsWidgetContainer({
  incentives,
  skuAmount,
  children: _,
  ...rest
}: InstallmentsWidgetContainerProps) {
  const open = useOpenIncentives(incentives)
  // An empty place would be a gap in the page.
  if (!useInstallmentsMessage({ skuAmount }).installmentsMessage) return null
  return (
    <View {...rest}>
      <InstallmentsWidget incentives={incentives} skuAmount={skuAmount} handleOnPress={open} />
    </View>
  )
}
