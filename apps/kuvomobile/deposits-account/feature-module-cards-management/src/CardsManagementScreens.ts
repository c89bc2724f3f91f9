import { lazyScreen } from '@kuvo/util-navigation'

const screens = () => import('./screens')

/** Each is read at its first visit. */
export const Screens = {
  CardAccess2fa: lazyScreen(screens, 'CardAccess2fa'),
  CardChangePin: lazyScreen(screens, 'CardChangePin'),
  CardCheckPin: lazyScreen(screens, 'CardCheckPin'),
  CardCloseRequest: lazyScreen(screens, 'CardCloseRequest'),
  CardCreationOptions: lazyScreen(screens, 'CardCreationOptions'),
  CardsHome: lazyScreen(() => import('./home/CardsHome'), 'CardsHome'),
  CardDeleteConfirmation: lazyScreen(screens, 'CardDeleteConfirmation'),
  CardDetails: lazyScreen(screens, 'CardDetails'),
  CardFreezeConfirmation: lazyScreen(screens, 'CardFreezeConfirmation'),
  CardLostReport: lazyScreen(screens, 'CardLostReport'),
  CardSettings: lazyScreen(screens, 'CardSettings'),
  CardUnfreezeConfirmation: lazyScreen(screens, 'CardUnfreezeConfirmation'),
  CardUpdateFeedback: lazyScreen(screens, 'CardUpdateFeedback'),
  PhysicalCardActivationConfirmation: lazyScreen(screens, 'PhysicalCardActivationConfirmation'),
  PhysicalCardActivationFeedback: lazyScreen(screens, 'PhysicalCardActivationFeedback'),
  PhysicalCardActivationForm: lazyScreen(screens, 'PhysicalCardActivationForm'),
  PhysicalCardActivationInfo: lazyScreen(screens, 'PhysicalCardActivationInfo'),
  PhysicalCardActivationLoading: lazyScreen(screens, 'PhysicalCardActivationLoading'),
  PhysicalCardConfirmation: lazyScreen(screens, 'PhysicalCardConfirmation'),
  PhysicalCardDeliveryAddressForm: lazyScreen(screens, 'PhysicalCardDeliveryAddressForm'),
  PhysicalCardDeliveryAddressSelection: lazyScreen(screens, 'PhysicalCardDeliveryAddressSelection'),
  PhysicalCardFeedback: lazyScreen(screens, 'PhysicalCardFeedback'),
  PhysicalCardInfo: lazyScreen(screens, 'PhysicalCardInfo'),
  VirtualCardFeedback: lazyScreen(screens, 'VirtualCardFeedback'),
  VirtualCardInfo: lazyScreen(screens, 'VirtualCardInfo'),
}

export const DepositsCardsManagementNavigator = lazyScreen(screens, 'DepositsCardsManagementNavigator')
