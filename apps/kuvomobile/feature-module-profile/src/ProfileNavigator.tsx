/*
 * Builds the stack navigator of the profile from three sources: the journey's own first page, a
 * shared table of pages, and extra screens that the journey passes in. The table pairs a route
 * name with a function that looks up the component, so a page is fetched from ProfileScreens when
 * the stack needs it. For a guest, the routes that need an account are taken out before the
 * screens are declared.
 */
import { useAuth } from '@kuvo/shared-state'
import {
  FeatureJourneyProfileCfRoutes as CfRoutes,
  createKuvoStackNavigator,
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureProfileRoutes as Routes,
} from '@kuvo/util-navigation'
import type { ComponentType } from 'react'
import { ProfileScreens } from './ProfileScreens'

const Stack = createKuvoStackNavigator()

/**
 * The arrow functions matter: writing `ProfileScreens.Chat` directly would run that getter while
 * this table is being built, and so undo the late loading.
 */
const pages: [route: string, getComponent: () => ComponentType][] = [
  [Routes.FEATURE_MODULE_PROFILE_ABOUT_KUVO, () => ProfileScreens.AboutKuvo],
  [Routes.FEATURE_MODULE_PROFILE_CHAT, () => ProfileScreens.Chat],
  [Routes.FEATURE_MODULE_PROFILE_CONFIRM_CHAT, () => ProfileScreens.ConfirmationChat],
  [Routes.FEATURE_MODULE_PROFILE_COMMUNICATION_PREFERENCES, () => ProfileScreens.CommunicationPreferences],
  [Routes.FEATURE_MODULE_PROFILE_COMMUNICATION_PREFERENCES_CF, () => ProfileScreens.CommunicationPreferencesCF],
  [Routes.FEATURE_MODULE_PROFILE_FREQUENT_QUESTIONS, () => ProfileScreens.FrequentQuestions],
  [Routes.FEATURE_MODULE_PROFILE_PRIVACY_POLICY, () => ProfileScreens.PrivacyPolicy],
  [Routes.FEATURE_MODULE_PROFILE_SUPER_INDUSTRY_AND_JOB, () => ProfileScreens.SuperIndustryAndCommerce],
  [Routes.FEATURE_MODULE_PROFILE_TERMS_AND_CONDITIONS, () => ProfileScreens.TermsAndConditions],
  [Routes.FEATURE_MODULE_PROFILE_PERSONAL_DATA_AUTHORIZATION, () => ProfileScreens.PersonalDataAuthorization],
  [Routes.FEATURE_MODULE_PROFILE_SECURITY_AND_PRIVACY, () => ProfileScreens.SecurityAndPrivacy],
  [CfRoutes.PRIVACY_POLICY_CF, () => ProfileScreens.PrivacyPolicyCf],
  [CfRoutes.PERSONAL_DATA_AUTHORIZATION_CF, () => ProfileScreens.PersonaDataAuthorizationCf],
  [CfRoutes.SECURITY_AND_PRIVACY_CF, () => ProfileScreens.SecurityAndPrivacyCf],
  [FeatureJourneyAuthenticatedCfRoutes.REFERRALS, () => ProfileScreens.Referrals],
]

/** Without an account there is nothing to choose in them. */
const ofAnAccount: string[] = [
  Routes.FEATURE_MODULE_PROFILE_COMMUNICATION_PREFERENCES,
  Routes.FEATURE_MODULE_PROFILE_COMMUNICATION_PREFERENCES_CF,
  Routes.FEATURE_MODULE_PROFILE_SECURITY_AND_PRIVACY,
  CfRoutes.SECURITY_AND_PRIVACY_CF,
  FeatureJourneyAuthenticatedCfRoutes.REFERRALS,
]

/**
 * Names in `screens` must differ from those in the shared table, because React Navigation refuses
 * two screens of one name in a navigator.
 */
interface ProfileNavigatorProps {
  /** The journey's own first page: a list of sections. */
  Main: ComponentType
  /** Further screens of the journey that its rows lead to. */
  screens?: Record<string, ComponentType>
  /** Whether a swipe leads back, beside each page's own button. */
  gestureEnabled?: boolean
}

/** The profile with all the pages behind it. Each journey opens it as "FEATURE_MODULE_PROFILE_MAIN". */
export function ProfileNavigator({ Main, screens = {}, gestureEnabled = true }: ProfileNavigatorProps) {
  const { isGuest } = useAuth()
  // A guest's stack lacks these routes altogether, so they can't be opened by name either: of the
  // 15 pages in the table, 5 are dropped and 10 remain. The journey's own `screens` aren't
  // filtered, so whoever passes them decides what a guest gets.
  const open = isGuest ? pages.filter(([name]) => !ofAnAccount.includes(name)) : pages
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled }}>
      <Stack.Screen name={Routes.FEATURE_MODULE_PROFILE_MAIN_SCREEN} component={Main} />
      {open.map(([name, getComponent]) => (
        <Stack.Screen key={name} name={name} getComponent={getComponent} />
      ))}
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  )
}
