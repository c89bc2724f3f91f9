import {
  beginsAt,
  createKuvoStackNavigator,
  FeatureModuleAcquisitionRoutes as Routes,
  DepositAccountAcquisitionStepRoutes as Steps,
} from '@kuvo/util-navigation'
import { ProductInformationStepperProvider } from './process/ProductInformationStepperProvider'
import { Screens } from './Screens'

const Stack = createKuvoStackNavigator()
const StepsStack = createKuvoStackNavigator()

// From there whoever has begun gets to their step, and anybody else to the beginning.
const fromProcess = beginsAt(Routes.DEPOSIT_ACCOUNT_LOADING, [
  Routes.DEPOSIT_ACCOUNT_ONBOARDING_SPLASH,
  Routes.DEPOSIT_ACCOUNT_PRODUCT_INFO,
])

const fromCurrentStep = beginsAt(Steps.LOADING)

interface StepsRoute {
  route: { params?: { isBack?: boolean } }
}

/** Opens a savings account. Which step comes next is the server's to say. */
export const FinancialProductAcquisitionStackNavigator = () => (
  <ProductInformationStepperProvider>
    <Stack.Navigator
      initialRouteName={Routes.DEPOSIT_ACCOUNT_ONBOARDING_SPLASH}
      screenLayout={fromProcess}
      screenOptions={{ headerShown: false }}
    >
      <Stack.Screen name={Routes.DEPOSIT_ACCOUNT_ONBOARDING_SPLASH} getComponent={() => Screens.OnboardingSplash} />
      <Stack.Screen name={Routes.DEPOSIT_ACCOUNT_PRODUCT_INFO} getComponent={() => Screens.ProductInformation} />
      <Stack.Screen
        name={Routes.DEPOSIT_ACCOUNT_DATA_TREATMENT}
        getComponent={() => Screens.DataTreatment}
        options={{ presentation: 'transparentModal', animation: 'fade' }}
      />
      <Stack.Screen
        name={Routes.DEPOSIT_ACCOUNT_ACQUISITION_STEPS}
        component={DepositAccountAcquisitionStackNavigator}
        options={({ route }: StepsRoute) => ({
          animation: 'slide_from_right',
          gestureDirection: 'horizontal',
          animationTypeForReplace: route.params?.isBack ? 'pop' : 'push',
        })}
      />
      <Stack.Screen name={Routes.DEPOSIT_ACCOUNT_STATUS} getComponent={() => Screens.Status} />
      <Stack.Screen
        name={Routes.DEPOSIT_ACCOUNT_LOADING}
        getComponent={() => Screens.Loading}
        options={{ animation: 'slide_from_left', gestureEnabled: true }}
      />
    </Stack.Navigator>
  </ProductInformationStepperProvider>
)

function DepositAccountAcquisitionStackNavigator() {
  return (
    <StepsStack.Navigator screenLayout={fromCurrentStep} screenOptions={{ headerShown: false }}>
      <StepsStack.Screen name={Steps.REQUIREMENTS_LIST} getComponent={() => Screens.RequirementsList} />
      <StepsStack.Screen name={Steps.INFORMATION_SHARING} getComponent={() => Screens.PersonalInformationSharing} />
      <StepsStack.Screen
        name={Steps.INFORMATION_CONFIRMATION}
        getComponent={() => Screens.PersonalInformationConfirmation}
      />
      <StepsStack.Screen name={Steps.PEP_DECLARATION} getComponent={() => Screens.Pep} />
      <StepsStack.Screen name={Steps.ECONOMIC_INFORMATION} getComponent={() => Screens.EconomicInformation} />
      <StepsStack.Screen name={Steps.TERMS_AND_CONDITIONS} getComponent={() => Screens.TermsAndConditions} />
      <StepsStack.Screen name={Steps.ADDRESS_DETAILS} getComponent={() => Screens.Address} />
      <StepsStack.Screen name={Steps.FOREIGN_ACCOUNTS} getComponent={() => Screens.ForeignAccount} />
      <StepsStack.Screen
        name={Steps.SOFT_IDENTITY_VERIFICATION}
        getComponent={() => Screens.SoftIdentityVerification}
      />
      <StepsStack.Screen
        name={Steps.HARD_IDENTITY_VERIFICATION}
        getComponent={() => Screens.HardIdentityVerification}
      />
      <StepsStack.Screen name={Steps.LOADING} getComponent={() => Screens.Loading} />
      <StepsStack.Screen name={Steps.STATUS} getComponent={() => Screens.Status} />
      <StepsStack.Screen name={Steps.CARD_CREATION_KNOWLEDGE} getComponent={() => Screens.CardCreationKnowledge} />
      <StepsStack.Screen name={Steps.CARD_ADDRESS} getComponent={() => Screens.CardAddress} />
    </StepsStack.Navigator>
  )
}
