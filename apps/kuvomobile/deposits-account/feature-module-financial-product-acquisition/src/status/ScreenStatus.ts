import { DepositAccountProcessStatus as Status } from '@kuvo/shared-bff-util-documents'
import type { ComponentType } from 'react'
import { Completed } from './Completed'
import { Failed } from './Failed'
import { Loading } from './Loading'
import { OnHold } from './OnHold'
import { Validated } from './Validated'

/** What somebody sees whose process stands so, by the lower-case name of that. */
export const ScreenStatus: Record<string, ComponentType> = {
  [Status.InProgress.toLowerCase()]: Loading,
  [Status.OnHold.toLowerCase()]: OnHold,
  [Status.Validated.toLowerCase()]: Validated,
  [Status.Completed.toLowerCase()]: Completed,
  [Status.Abandoned.toLowerCase()]: Failed,
  [Status.Failed.toLowerCase()]: Failed,
  [Status.Rejected.toLowerCase()]: Failed,
  [Status.Denied.toLowerCase()]: Failed,
}
