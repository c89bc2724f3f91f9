import { NavigationButton } from '@kuvo/deposits-ui-components'
import { TransactionsComponents } from '@kuvo/shared-feature-deposits-transactions'
import { CopyPressable } from './CopyPressable'
import { DepositsActions } from './DepositsActions'

/** What the screens of the keys share. */
export const Components = {
  CopyPressable,
  NavigationButton,
  DepositsActions,
  TransactionsList: TransactionsComponents.TransactionsList,
}
