import { CardStatus, CardType, ShipmentStatus } from '@kuvo/shared-bff-util-documents'
import { IconName } from '@kuvo/ui-kit'

export const CARD_DETAIL_BY_TYPE_BY_STATUS = {
  [CardStatus.Active]: 'Active',
  [CardStatus.Created]: 'Created',
  [CardStatus.Blocked]: 'Freeze',
  [CardStatus.Frozen]: 'Freeze',
  [CardStatus.Inactive]: 'Error',
  [CardStatus.Expired]: 'Error',
} as const

export const CardOptions = {
  FREEZE: 'FREEZE',
  VIEW_PIN: 'VIEW_PIN',
  VIEW_SETTING: 'VIEW_SETTING',
  UNFREEZE: 'UNFREEZE',
} as const
export type CardOption = keyof typeof CardOptions

const { FREEZE, VIEW_PIN, VIEW_SETTING, UNFREEZE } = CardOptions

const optionsWith = (inUse: readonly CardOption[], frozen: readonly CardOption[]) => ({
  [CardStatus.Active]: inUse,
  [CardStatus.Created]: inUse,
  [CardStatus.Blocked]: inUse,
  [CardStatus.Frozen]: frozen,
  [CardStatus.Inactive]: inUse,
  [CardStatus.Expired]: inUse,
})

export const CARD_OPTIONS_BY_CARD_TYPE = {
  [CardType.Virtual]: optionsWith([FREEZE, VIEW_SETTING], [UNFREEZE, VIEW_SETTING]),
  [CardType.Physical]: optionsWith([FREEZE, VIEW_PIN, VIEW_SETTING], [UNFREEZE, VIEW_PIN, VIEW_SETTING]),
}

export const STATUS_ICONS = {
  freeze: IconName.Snowflake,
  blocked: IconName.Lock,
  'shipment-created': 'credit-card',
  'shipment-in-transit': 'credit-card',
  'shipment-delivered': 'credit-card',
  'shipment-failed': 'credit-card',
} as const
export type StatusKey = keyof typeof STATUS_ICONS

const {
  Delivered,
  Rejected,
  Accident,
  FailedDeliveryAttempt,
  NotDelivered,
  Destruction,
  Pending,
  Tracked,
  InWarehouse,
  InTransit,
  Distribution,
  StartOfCustody,
  EndOfCustody,
} = ShipmentStatus

const failures: ShipmentStatus[] = [Rejected, Accident, FailedDeliveryAttempt, NotDelivered, Destruction]
const onTheirWay: ShipmentStatus[] = [
  Pending,
  Tracked,
  InWarehouse,
  InTransit,
  Distribution,
  StartOfCustody,
  EndOfCustody,
]

/** Where the parcel with the card is. */
export function shipmentStateOf(status?: ShipmentStatus | null): StatusKey {
  if (status === Delivered) return 'shipment-delivered'
  if (status && failures.includes(status)) return 'shipment-failed'
  return status && onTheirWay.includes(status) ? 'shipment-in-transit' : 'shipment-created'
}
