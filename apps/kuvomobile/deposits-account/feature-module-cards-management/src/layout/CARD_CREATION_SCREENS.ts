import { FeatureModuleDepositsCardsManagementRoutes as Routes } from '@kuvo/util-navigation'

interface HeaderEntry {
  /** The section of the texts that holds the header's title. */
  name: string
  /** How much of the road is done, from 0 to 100. */
  progress?: number
  hasExit?: boolean
}

export const CARD_CREATION_SCREENS: Record<string, HeaderEntry | undefined> = {
  [Routes.CARD_CREATION_OPTIONS]: { name: 'card-creation-options', progress: 0 },
  [Routes.VIRTUAL_CARD_INFO]: { name: 'virtual-card-info', progress: 33 },
  [Routes.PHYSICAL_CARD_ACTIVATION_INFO]: { name: 'physical-card-activation-info', progress: 25 },
  [Routes.PHYSICAL_CARD_ACTIVATION_CONFIRMATION]: { name: 'physical-card-activation-confirmation', progress: 50 },
  [Routes.PHYSICAL_CARD_ACTIVATION_FORM]: { name: 'physical-card-activation-form', progress: 75 },
  [Routes.PHYSICAL_CARD_INFO]: { name: 'physical-card-info', progress: 25 },
  [Routes.PHYSICAL_CARD_DELIVERY_ADDRESS_SELECTION]: {
    name: 'physical-card-delivery-address-selection',
    progress: 50,
  },
  [Routes.PHYSICAL_CARD_DELIVERY_ADDRESS_FORM]: { name: 'physical-card-delivery-address-form', progress: 50 },
  [Routes.CARD_LOST_REPORT]: { name: 'card-lost-report', hasExit: false },
  [Routes.CARD_CHECK_PIN]: { name: 'card-check-pin', hasExit: false },
  [Routes.CARD_CHANGE_PIN]: { name: 'card-change-pin', hasExit: false },
  [Routes.PHYSICAL_CARD_CONFIRMATION]: { name: 'physical-card-confirmation', progress: 75 },
}
