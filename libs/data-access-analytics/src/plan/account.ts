/*
 * Maps the names of the deposits account events to the properties each one takes. Every `event()`
 * hands back the same empty object, so the property types live only in the compiler and nothing
 * checks them while the app runs. The plan's index spreads this map into the whole plan, where a
 * key becomes both a runtime name and a typed method, so renaming a key changes both.
 */
import { event, type Properties } from './event'

/**
 * Shared by the forward and back events. Only the stage is required, so a step with no predecessor
 * or successor can leave that field out.
 */
type AccountStep = {
  depositsAccountStage: string
  currentStep?: string
  previousStep?: string
  nextStep?: string
  /** Id, status and the client's fields. */
  accountProcess?: Properties
}

/** Deposits account. */
export const accountEvents = {
  selectStartAccount: event(),
  selectAddressOption: event(),
  selectPrivacyPolicy: event(),
  selectAccountRules: event<{ documentName: string }>(),
  selectGoForwardDepositAccountCreation: event<AccountStep>(),
  selectGoBackDepositAccountCreation: event<AccountStep>(),
  selectCloseDepositAccountCreationRequest: event(),
  selectCloseStatusScreenAccountCreation: event<{ depositsAccountStage: string; accountProcess?: Properties }>(),
  selectCfSupportContact: event<{ contactDetail: string }>(),
  selectNotificationsCfPermissions: event<{ cfPermissionsAuthorized: string }>(),
  selectCashInMethods: event<{ select: string }>(),
  selectCashOutMethods: event<{ cashOutMethod: string }>(),
  selectCashOutFavorite: event<{ hasMultipleAccounts: boolean; sourceList: string }>(),
  selectCashOutContinueRequest: event(),
  selectCashOutCloseRequest: event(),
  selectDepositsAccountBrebSendQrScannerResult: event(),
  selectDepositsAccountBrebResolveKeyRecipientResult: event<{
    selected: string
    keyType?: string
    receiverBank?: string
    origin?: string
  }>(),
  pocketsBannerShown: event(),
  pocketsAddAllMoneyTapped: event(),
}
