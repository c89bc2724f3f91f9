import { DepositsModuleComponents } from '@kuvo/feature-module-account-information'
import {
  beginsAt,
  createKuvoStackNavigator,
  FeatureModuleDepositsBreBRoutes as Routes,
  useKuvoRoute,
} from '@kuvo/util-navigation'
import { useState } from 'react'
import { Screens } from './Screens'
import { UiStates } from './screens/keys/UiStates'
import { BreBProvider, useBreBContext } from './zone/BreBContext'
import { Container } from './zone/Container'
import { Layout } from './zone/Layout'
import { withSelectedKey } from './zone/withSelectedKey'

const Stack = createKuvoStackNavigator()

/** The others show the middle of something, or a key that somebody has chosen. */
const fromHome = beginsAt(Routes.BRE_B_KEYS_HOME, [
  Routes.KEYS_ONBOARDING,
  Routes.KEYS_LIST,
  Routes.REGISTER_BRE_B_KEYS,
  Routes.BRE_B_SHARE_KEYS,
  Routes.KEYS_FAQS,
])

const sheet = { presentation: 'transparentModal', animation: 'fade' } as const

/** The keys by which others send money to the account. */
export const BreBNavigation = () => (
  <DepositsModuleComponents.WithAccount>
    <BreBProvider>
      <Container>
        <Zone />
      </Container>
    </BreBProvider>
  </DepositsModuleComponents.WithAccount>
)

function Zone() {
  const first = useFirstScreen()
  if (!first) {
    return (
      <Layout.Wrapper>
        <Layout.Header />
        <UiStates.Loading />
      </Layout.Wrapper>
    )
  }
  return (
    <Stack.Navigator initialRouteName={first} screenLayout={fromHome} screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Routes.KEYS_ONBOARDING} getComponent={() => Screens.KeysOnboarding} />
      <Stack.Screen name={Routes.KEYS_TERMS} getComponent={() => Screens.KeysTerms} />
      <Stack.Screen name={Routes.BRE_B_KEYS_HOME} getComponent={() => Screens.BreBKeysHome} />
      <Stack.Screen name={Routes.KEYS_LIST} getComponent={() => Screens.BreBMyKeys} />
      <Stack.Screen name={Routes.REGISTER_BRE_B_KEYS} getComponent={() => Screens.KeysAvailability} />
      <Stack.Screen name={Routes.BRE_B_SHARE_KEYS} getComponent={() => Screens.BreBShareKeys} />
      <Stack.Screen name={Routes.KEYS_FAQS} getComponent={() => Screens.BreBFaqs} />
      <Stack.Screen name={Routes.KEYS_FAQ_SECTION_DETAIL} getComponent={() => Screens.BreBFaqSectionDetail} />
      <Stack.Screen
        name={Routes.BRE_B_KEY_REGISTERED_FEEDBACK}
        getComponent={() => Screens.BreBKeyRegisteredFeedback}
        layout={withSelectedKey}
      />
      <Stack.Group screenOptions={sheet}>
        <Stack.Screen name={Routes.KEYS_REGISTER} getComponent={() => Screens.BreBKeyRegister} />
        <Stack.Screen
          name={Routes.BRE_B_KEY_ALREADY_REGISTERED_IN_OTHER_FINANCIAL_ENTITY}
          getComponent={() => Screens.BreBKeyInUse}
        />
        <Stack.Screen name={Routes.KEYS_EXIT_CONFIRMATION} getComponent={() => Screens.BreBKeysExitConfirmation} />
      </Stack.Group>
      <Stack.Group screenOptions={sheet} screenLayout={withSelectedKey}>
        <Stack.Screen name={Routes.KEYS_OPTIONS} getComponent={() => Screens.BreBKeysOptions} />
        <Stack.Screen name={Routes.KEYS_EDIT} getComponent={() => Screens.BreBKeysEdit} />
        <Stack.Screen name={Routes.KEYS_BLOCK} getComponent={() => Screens.BreBKeyBlock} />
        <Stack.Screen name={Routes.KEYS_UNBLOCK} getComponent={() => Screens.BreBKeyUnblock} />
        <Stack.Screen name={Routes.KEYS_CANCEL} getComponent={() => Screens.BreBKeyCancel} />
      </Stack.Group>
    </Stack.Navigator>
  )
}

/** Whoever could have a first key learns what it is; all others begin at the home. Nothing while nobody knows. */
function useFirstScreen() {
  const { params } = useKuvoRoute<{ screen?: string } | undefined>()
  const { status, data } = useBreBContext()
  const [first, setFirst] = useState<string | undefined>(params?.screen && Routes.BRE_B_KEYS_HOME)
  if (first || status.isLoadingKeys) return first
  const isNew = data.keysAlreadyRegistered.length === 0 && data.keysAvailableToRegister.length > 0
  const known = isNew ? Routes.KEYS_ONBOARDING : Routes.BRE_B_KEYS_HOME
  setFirst(known)
  return known
}
