import { beginsAt, createKuvoStackNavigator, FeatureModuleCashFlowCashInRoutes as Routes } from '@kuvo/util-navigation'
import { CashInProvider, type CashInStart } from './flow/CashInContext'
import { Screens } from './Screens'

const Stack = createKuvoStackNavigator()

/** Each step counts on the ones before. */
const fromMethod = beginsAt(Routes.CASH_IN_METHOD)

const overStep = { presentation: 'transparentModal', animation: 'fade' } as const

/** Brings money into the savings account, from another bank or by a code that others scan. */
export const CashInNavigator = ({ transactionId, method }: CashInStart) => (
  <CashInProvider transactionId={transactionId} method={method}>
    <Stack.Navigator screenLayout={fromMethod} screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Routes.CASH_IN_METHOD} getComponent={() => Screens.CashInMethod} />
      <Stack.Screen name={Routes.CASH_IN_AMOUNT} getComponent={() => Screens.CashInAmount} />
      <Stack.Screen name={Routes.CASH_IN_PSE} getComponent={() => Screens.CashInPseForm} />
      <Stack.Screen name={Routes.CASH_IN_CONFIRMATION} getComponent={() => Screens.CashInConfirmation} />
      <Stack.Screen name={Routes.CASH_IN_PSE_EMBEDDED} getComponent={() => Screens.CashInPseEmbedded} />
      <Stack.Screen name={Routes.CASH_IN_LOADING} getComponent={() => Screens.CashInLoading} />
      <Stack.Screen name={Routes.CASH_IN_FEEDBACK} getComponent={() => Screens.CashInFeedback} />
      <Stack.Screen
        name={Routes.CASH_IN_CLOSE_FLOW}
        getComponent={() => Screens.CashInCancellation}
        options={overStep}
      />
      <Stack.Screen name={Routes.CASH_IN_BRE_B_SHARE_QR} getComponent={() => Screens.ShareQr} />
      <Stack.Screen
        name={Routes.CASH_IN_BRE_B_NO_REGISTERED_KEYS}
        getComponent={() => Screens.NoRegisteredKeys}
        options={overStep}
      />
    </Stack.Navigator>
  </CashInProvider>
)
