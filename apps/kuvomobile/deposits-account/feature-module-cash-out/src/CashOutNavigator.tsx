import { DepositsModuleComponents } from '@kuvo/feature-module-account-information'
import { beginsAt, createKuvoStackNavigator, FeatureModuleCashFlowCashOutRoutes as Routes } from '@kuvo/util-navigation'
import { CashOutScreens } from './CashOutScreens'
import { CashOutProvider } from './flow/CashOutProvider'

const Stack = createKuvoStackNavigator()

/** A link into the middle of a transfer leads to its beginning. A code is there for whoever is asked for it. */
const fromMethods = beginsAt(Routes.CASH_OUT_METHODS, [Routes.CASH_OUT_OTP, Routes.CASH_OUT_THREE_DS_CONFIRMATION_OTP])

/** What lies over a step, and lets it show through. */
const over = { presentation: 'transparentModal', animation: 'fade' } as const

/** Sends money out of the savings account. */
export const CashOutNavigator = () => (
  <DepositsModuleComponents.WithAccount>
    <CashOutProvider>
      <Stack.Navigator screenLayout={fromMethods} screenOptions={{ headerShown: false }}>
        <Stack.Screen name={Routes.CASH_OUT_METHODS} getComponent={() => CashOutScreens.CashOutMethods} />
        <Stack.Screen
          name={Routes.CASH_OUT_INTERNAL_ACCOUNT_SELECTION}
          getComponent={() => CashOutScreens.InternalAccountNumber}
        />
        <Stack.Screen name={Routes.CASH_OUT_BANK_SELECTION} getComponent={() => CashOutScreens.AchBankSelection} />
        <Stack.Screen name={Routes.CASH_OUT_RECIPIENT_INFO} getComponent={() => CashOutScreens.AchRecipientInfo} />
        <Stack.Screen name={Routes.CASH_OUT_BRE_B_KEY_SELECTION} getComponent={() => CashOutScreens.KeySelection} />
        <Stack.Screen name={Routes.CASH_OUT_BRE_B_KEY_SCAN} getComponent={() => CashOutScreens.KeyScan} />
        <Stack.Screen
          name={Routes.CASH_OUT_BRE_B_KEY_CONFIRMATION}
          getComponent={() => CashOutScreens.KeyConfirmation}
        />
        <Stack.Screen
          name={Routes.CASH_OUT_FAVORITE_ACCOUNTS}
          getComponent={() => CashOutScreens.CashOutFavoriteAccounts}
        />
        <Stack.Screen name={Routes.CASH_OUT_AMOUNT_SELECTION} getComponent={() => CashOutScreens.CashOutAmount} />
        <Stack.Screen name={Routes.CASH_OUT_CONFIRMATION} getComponent={() => CashOutScreens.CashOutConfirmation} />
        <Stack.Screen name={Routes.CASH_OUT_OTP} getComponent={() => CashOutScreens.PsePaymentOtp} />
        <Stack.Screen
          name={Routes.CASH_OUT_THREE_DS_CONFIRMATION_OTP}
          getComponent={() => CashOutScreens.ThreeDsConfirmationOtp}
        />
        <Stack.Screen name={Routes.CASH_OUT_STATUS} getComponent={() => CashOutScreens.CashOutStatus} />
        <Stack.Screen name={Routes.CASH_OUT_FEEDBACK} getComponent={() => CashOutScreens.CashOutFeedback} />
        <Stack.Group screenOptions={over}>
          <Stack.Screen
            name={Routes.CASH_OUT_ORIGIN_ACCOUNT}
            getComponent={() => CashOutScreens.CashOutOriginAccount}
          />
          <Stack.Screen name={Routes.CASH_OUT_GMF_INFO} getComponent={() => CashOutScreens.CashOutGmfInfo} />
          <Stack.Screen
            name={Routes.CASH_OUT_INSUFFICIENT_FUNDS}
            getComponent={() => CashOutScreens.CashOutInsufficientFunds}
          />
          <Stack.Screen name={Routes.CASH_OUT_BRE_B_KEY_NOT_FOUND} getComponent={() => CashOutScreens.KeyNotFound} />
          <Stack.Screen name={Routes.CASH_OUT_ADD_FAVORITES} getComponent={() => CashOutScreens.CashOutAddFavorites} />
          <Stack.Screen
            name={Routes.CASH_OUT_FAVORITE_RECIPIENT_INFO}
            getComponent={() => CashOutScreens.FavoriteRecipientInfo}
          />
          <Stack.Screen
            name={Routes.CASH_OUT_RECURRENT_PAYMENT_INFO}
            getComponent={() => CashOutScreens.RecurrentPaymentInfoModal}
          />
          <Stack.Screen name={Routes.CASH_OUT_CLOSE_FLOW} getComponent={() => CashOutScreens.CashOutCancellation} />
          <Stack.Screen name={Routes.CASH_OUT_PSE_CLOSE_FLOW} getComponent={() => CashOutScreens.CashOutCancellation} />
        </Stack.Group>
      </Stack.Navigator>
    </CashOutProvider>
  </DepositsModuleComponents.WithAccount>
)
