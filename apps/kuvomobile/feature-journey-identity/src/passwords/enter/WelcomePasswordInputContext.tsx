import { ampli } from '@kuvo/data-access-analytics'
import { AuthModuleHooks, AuthRoutes, useBiometricAuthContext } from '@kuvo/feature-module-auth'
import { useAuth } from '@kuvo/shared-state'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { createContext, type ReactNode, use, useEffect, useEffectEvent } from 'react'
import { useNationalIdLoginContext } from '../../login/NationalIdLoginContext'
import { useIsLoginCarouselRevampEnabled } from '../../start/ScreenContext'
import { useLoginWithBiometrics } from './useLoginWithBiometrics'
import { usePasswordEntry } from './usePasswordEntry'

const screenName = AuthRoutes.FEATURE_MODULE_IDENTITY_WELCOME_PASSWORD_INPUT

function useScreen() {
  const navigation = useKuvoNavigation()
  const { isIntentionalLogout } = useAuth()
  const { session, logOut } = AuthModuleHooks.useLogUser()
  const { reset } = useNationalIdLoginContext()
  const { biometricType } = useBiometricAuthContext()
  const { data: isBiometricEnabled = false } = AuthModuleHooks.useIsBiometricEnabled()
  const biometrics = useLoginWithBiometrics()
  const isLoginCarouselRevampEnabled = useIsLoginCarouselRevampEnabled()
  const entry = usePasswordEntry()

  // Whoever has just logged out doesn't want to be let in again at once.
  const askForBiometrics = useEffectEvent(() => !isIntentionalLogout && biometrics.loginWithBiometrics())
  useEffect(() => {
    if (isBiometricEnabled) askForBiometrics()
  }, [isBiometricEnabled])

  return {
    isLoginCarouselRevampEnabled,
    userName: session?.userName ?? '',
    // The phone’s own prompt comes first.
    entry: { ...entry, autoFocus: !isBiometricEnabled },
    biometrics: { ...biometrics, type: biometricType, isEnabled: isBiometricEnabled },
    handleGoBack: () => navigation.goBack(),
    /** The start screen then greets a stranger. */
    async handleChangeUser() {
      ampli.selectChangeUser({ screenName })
      await logOut()
      reset()
      navigation.goBack()
    },
  }
}

const WelcomePasswordInputContext = createContext<ReturnType<typeof useScreen> | null>(null)

export function useWelcomePasswordInputContext() {
  const context = use(WelcomePasswordInputContext)
  if (!context) throw new Error('useWelcomePasswordInputContext must be used within its provider')
  return context
}

export function WelcomePasswordInputContextProvider({ children }: { children: ReactNode }) {
  return <WelcomePasswordInputContext value={useScreen()}>{children}</WelcomePasswordInputContext>
}
