import { AccountProcessType } from '@kuvo/shared-bff-util-documents'
import { FeatureModuleDepositsCardsManagementRoutes as Routes } from '@kuvo/util-navigation'

/** What opens once somebody has shown who they are. */
export const CARD_ACCESS_2FA_NEXT_SCREEN: Record<AccountProcessType, string> = {
  [AccountProcessType.ActivateDebitCard]: Routes.PHYSICAL_CARD_ACTIVATION_INFO,
  [AccountProcessType.FreezeDebitCard]: Routes.CARD_FREEZE_CONFIRMATION,
  [AccountProcessType.ViewDebitCardPin]: Routes.CARD_CHECK_PIN,
  [AccountProcessType.ChangeDebitCardPin]: Routes.CARD_CHANGE_PIN,
  [AccountProcessType.ViewDebitCardDetails]: Routes.CARD_DETAILS,
  [AccountProcessType.DeleteVirtualCard]: Routes.CARD_DELETE_CONFIRMATION,
  [AccountProcessType.UnfreezeDebitCard]: Routes.CARD_UNFREEZE_CONFIRMATION,
}
