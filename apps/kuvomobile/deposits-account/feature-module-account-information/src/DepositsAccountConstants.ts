import { DepositsAccountStage } from '@kuvo/shared-bff-util-documents'

/** The keys of the texts about an account that isn't open yet; the others have none. */
const STATUS_TITLE_KEYS = {
  [DepositsAccountStage.NotStarted]: 'not-started',
  [DepositsAccountStage.InProgress]: 'in-progress',
  [DepositsAccountStage.Validating]: 'validating',
  [DepositsAccountStage.Validated]: 'validated',
  [DepositsAccountStage.CardPending]: 'card-pending',
  [DepositsAccountStage.Error]: '',
  [DepositsAccountStage.Active]: '',
} as const

export const DepositsAccountConstants = { STATUS_TITLE_KEYS }
