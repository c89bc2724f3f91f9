import { IncentivesBannerContainer, useInterestFreeIncentives } from '@kuvo/shared-feature-benefits'
import type { ViewProps } from 'react-native'

interface IncentivesManagerProps extends Omit<ViewProps, 'children'> {
  /** Of the purchase, in pesos. */
  totalAmount: number
  /** The route name of the screen: the server words the message for it. */
  screenName: string
}

/** The banner for what somebody can use today, for this much. */
export const IncentivesManager = ({ totalAmount, screenName, ...rest }: IncentivesManagerProps) => (
  <IncentivesBannerContainer
    {...rest}
    incentives={useInterestFreeIncentives({ amount: totalAmount })}
    screenName={screenName}
  />
)
