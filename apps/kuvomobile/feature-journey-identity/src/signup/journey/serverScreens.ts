import { AccountCreationJourneyScreens } from '@kuvo/shared-bff-util-documents'
import { AccountCreationRoutes } from '@kuvo/util-navigation'

export const OTP_CONFIRMATION_SCREEN_ROUTES: Partial<Record<AccountCreationJourneyScreens, string>> = {
  [AccountCreationJourneyScreens.FeatureModuleIdentityAccountCreationOtpConfirmationCellphone]:
    AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_OTP_CONFIRMATION_CELLPHONE,
  [AccountCreationJourneyScreens.FeatureModuleIdentityAccountCreationOtpConfirmationEmail]:
    AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_OTP_CONFIRMATION_EMAIL,
}

type Answer = { screen: string; updatedAt: string }

/** Also a screen that stays the same is news when its time is new: a code was wrong, or was sent again. */
export const shouldSkipScreen = (answer: Answer, reached: Answer, isPollingActive: boolean) =>
  !isPollingActive || (answer.screen === reached.screen && answer.updatedAt === reached.updatedAt)
