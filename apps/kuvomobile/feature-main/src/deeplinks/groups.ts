import {
  AddressManagementFlowRoutes,
  CheckoutRoutes,
  DepositAccountAcquisitionStepRoutes,
  DocumentsRoutesNavigator,
  FeatureIdentityVerificationRoutes,
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureJourneyProfileCfRoutes,
  FeatureMarketplaceRoutes,
  FeatureModuleAcquisitionRoutes,
  FeatureModuleBillPaymentsRoutes,
  FeatureModuleCashFlowCashInRoutes,
  FeatureModuleCashFlowCashOutRoutes,
  FeatureModuleDepositsAccountRoutes,
  FeatureModuleDepositsBreBRoutes,
  FeatureModuleDepositsCardsManagementRoutes,
  FeatureModuleDepositsLimitsRoutes,
  FeatureModuleDepositsPocketsRoutes,
  FeatureModuleDepositsSettingsRoutes,
  FeatureModuleDepositsYieldsRoutes,
  FeatureModuleEmailVerificationRoutes,
  FeatureModuleSecureDeviceRoutes,
  FeatureProfileRoutes,
  OriginationsRoutes,
  PurchasesRoutesNavigator,
} from '@kuvo/util-navigation'

const {
  FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU,
  FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS,
  FEATURE_MODULE_MARKETPLACE_LANDING_PAGE,
  FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL,
  FEATURE_MODULE_MARKETPLACE_PRODUCTS,
  FEATURE_MODULE_MARKETPLACE_LIVE_SHOPPING,
  FEATURE_MODULE_MARKETPLACE_CATEGORIES,
  FEATURE_MODULE_MARKETPLACE_FILTERS,
  FEATURE_MODULE_MARKETPLACE_INCENTIVES_AWARENESS,
  FEATURE_MODULE_FAVORITES_MAIN,
  FEATURE_MODULE_MERCHANT_PROFILE,
  FEATURE_MODULE_MERCHANT_STORES,
} = FeatureMarketplaceRoutes

/** Links name a screen alone, navigation wants to know in which group it is. */
const groups: [group: string, screens: Record<string, string>][] = [
  [
    FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN,
    {
      FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU,
      FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS,
      FEATURE_MODULE_MARKETPLACE_LANDING_PAGE,
      FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL,
      FEATURE_MODULE_MARKETPLACE_PRODUCTS,
      FEATURE_MODULE_MARKETPLACE_LIVE_SHOPPING,
      FEATURE_MODULE_MARKETPLACE_CATEGORIES,
      FEATURE_MODULE_MARKETPLACE_FILTERS,
      FEATURE_MODULE_MARKETPLACE_INCENTIVES_AWARENESS,
      FEATURE_MODULE_FAVORITES_MAIN,
      FEATURE_MODULE_MERCHANT_PROFILE,
      FEATURE_MODULE_MERCHANT_STORES,
    },
  ],
  [CheckoutRoutes.FEATURE_MODULE_CHECKOUT, CheckoutRoutes],
  [CheckoutRoutes.FEATURE_MODULE_CHECKOUT_ADDRESS_FLOW, AddressManagementFlowRoutes],
  [DocumentsRoutesNavigator.FEATURE_MODULE_DOCUMENTS, DocumentsRoutesNavigator],
  [OriginationsRoutes.FEATURE_JOURNEY_ORIGINATIONS, OriginationsRoutes],
  [FeatureJourneyAuthenticatedCfRoutes.DEPOSITS, FeatureModuleDepositsAccountRoutes],
  [FeatureModuleDepositsAccountRoutes.POCKETS, FeatureModuleDepositsPocketsRoutes],
  [FeatureModuleDepositsAccountRoutes.BRE_B, FeatureModuleDepositsBreBRoutes],
  [FeatureModuleDepositsAccountRoutes.CARDS_MANAGEMENT, FeatureModuleDepositsCardsManagementRoutes],
  [FeatureModuleDepositsAccountRoutes.CASH_OUT, FeatureModuleCashFlowCashOutRoutes],
  [FeatureModuleDepositsAccountRoutes.CASH_IN, FeatureModuleCashFlowCashInRoutes],
  [FeatureModuleDepositsAccountRoutes.YIELDS, FeatureModuleDepositsYieldsRoutes],
  [FeatureModuleDepositsAccountRoutes.FINANCIAL_PRODUCT_ACQUISITION, FeatureModuleAcquisitionRoutes],
  [FeatureModuleAcquisitionRoutes.DEPOSIT_ACCOUNT_ACQUISITION_STEPS, DepositAccountAcquisitionStepRoutes],
  [FeatureModuleDepositsSettingsRoutes.LIMITS, FeatureModuleDepositsLimitsRoutes],
  [PurchasesRoutesNavigator.FEATURE_MODULE_PURCHASES_MAIN, PurchasesRoutesNavigator],
  [FeatureModuleBillPaymentsRoutes.BILL_PAYMENTS, FeatureModuleBillPaymentsRoutes],
  [FeatureIdentityVerificationRoutes.FEATURE_MODULE_IDENTITY_VERIFICATION, FeatureIdentityVerificationRoutes],
  [FeatureModuleSecureDeviceRoutes.FEATURE_MODULE_SECURE_DEVICE, FeatureModuleSecureDeviceRoutes],
  [FeatureModuleEmailVerificationRoutes.EMAIL_VERIFICATION, FeatureModuleEmailVerificationRoutes],
  [
    FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN,
    {
      REFERRALS: FeatureJourneyAuthenticatedCfRoutes.REFERRALS,
      ...Object.fromEntries(
        Object.entries({ ...FeatureJourneyProfileCfRoutes, ...FeatureProfileRoutes }).filter(([, screen]) =>
          screen.startsWith('FEATURE_MODULE_PROFILE_'),
        ),
      ),
    },
  ],
]

/** The screen with the groups around it, the outermost first. */
export function withGroups(screen: string): string[] {
  const group = groups.find(([name, screens]) => name !== screen && Object.values(screens).includes(screen))?.[0]
  return group ? [...withGroups(group), screen] : [screen]
}
