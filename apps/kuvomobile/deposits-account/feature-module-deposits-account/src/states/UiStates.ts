import { DepositAccountStatus } from '@kuvo/shared-bff-util-documents'
import { ErrorState } from './ErrorState'
import { Loading } from './Loading'
import { NotCreated } from './NotCreated'
import { NotificationCenter } from './NotificationCenter'
import { Abandoned, Blocked, ClientDeath, Closed, Frozen, Inactive, Seized } from './notices'

export const UiStates = {
  Abandoned,
  Blocked,
  ClientDeath,
  Closed,
  Frozen,
  Inactive,
  Optimal: NotificationCenter,
  Error: ErrorState,
  NotCreated,
  Loading,
  Seized,
}

/** What stands above the account, by how it is. */
export const ACCOUNT_STATUS_COMPONENT_BY_STATUS = {
  [DepositAccountStatus.Active]: UiStates.Optimal,
  [DepositAccountStatus.Frozen]: UiStates.Frozen,
  [DepositAccountStatus.Inactive]: UiStates.Inactive,
  [DepositAccountStatus.Blocked]: UiStates.Blocked,
  [DepositAccountStatus.ClientDeath]: UiStates.ClientDeath,
  [DepositAccountStatus.Closed]: UiStates.Closed,
  [DepositAccountStatus.Created]: UiStates.Optimal,
  [DepositAccountStatus.Abandoned]: UiStates.Abandoned,
  [DepositAccountStatus.Seized]: UiStates.Seized,
}
