import { DepositsModuleComponents } from '@kuvo/feature-module-account-information'
import { useMiniSavingsAccount } from './useMiniSavingsAccount'

export function MiniSavingsAccount() {
  const { savingsBalance, cardStatus, handleOnPress } = useMiniSavingsAccount()
  return (
    <DepositsModuleComponents.HomeFcCard savingsBalance={savingsBalance} status={cardStatus} onPress={handleOnPress} />
  )
}
