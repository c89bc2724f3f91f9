import { valibotResolver } from '@hookform/resolvers/valibot'
import { ampli } from '@kuvo/data-access-analytics'
import { AuthModuleHooks, AuthRoutes, BiometricAuthProvider, useBiometricAuthContext } from '@kuvo/feature-module-auth'
import { useAuth } from '@kuvo/shared-state'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { createContext, type ReactNode, use, useEffect, useEffectEvent } from 'react'
import { useForm } from 'react-hook-form'
import { nonEmpty, object, pipe, string } from 'valibot'
import { useNationalIdLoginContext } from '../../login/NationalIdLoginContext'
import { useResetUserPassword } from '../../login/password/useResetUserPassword'
import { useIsLoginCarouselRevampEnabled } from '../../start/ScreenContext'
import { useLoginWithBiometrics } from './useLoginWithBiometrics'

export const SCHEMA = object({ password: pipe(string(), nonEmpty('')) })
export const DEFAULT_VALUES = { password: '' }

const screenName = AuthRoutes.FEATURE_MODULE_IDENTITY_WELCOME_PASSWORD_INPUT

function useScreen() {
  const navigation = useKuvoNavigation()
  const { isIntentionalLogout } = useAuth()
  const { session, logOut } = AuthModuleHooks.useLogUser()
  const { nationalIdInfo, loginWithPassword, isLoading, reset } = useNationalIdLoginContext()
  const { handleResetPassword, isResetting } = useResetUserPassword()
  const { biometricType } = useBiometricAuthContext()
  const { data: isBiometricEnabled = false } = AuthModuleHooks.useIsBiometricEnabled()
  const biometrics = useLoginWithBiometrics()
  const isLoginCarouselRevampEnabled = useIsLoginCarouselRevampEnabled()
  const form = useForm({ defaultValues: DEFAULT_VALUES, resolver: valibotResolver(SCHEMA) })

  // Whoever has just logged out doesn't want to be let in again at once.
  const askForBiometrics = useEffectEvent(() => !isIntentionalLogout && biometrics.loginWithBiometrics())
  useEffect(() => {
    if (isBiometricEnabled) askForBiometrics()
  }, [isBiometricEnabled])

  return {
    isLoginCarouselRevampEnabled,
    userName: session?.userName ?? '',
    form,
    isLoading,
    handleLogin: form.handleSubmit(async ({ password }) => {
      const username = nationalIdInfo?.nationalIdNumber ?? ''
      const { message } = await loginWithPassword({ username, password })
      if (message) form.setError('password', { message })
    }),
    biometrics: { ...biometrics, type: biometricType, isEnabled: isBiometricEnabled },
    isResetting,
    handleForgotPassword: handleResetPassword,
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

export const WelcomePasswordInputContextProvider = ({ children }: { children: ReactNode }) => (
  <BiometricAuthProvider>
    <ScreenProvider>{children}</ScreenProvider>
  </BiometricAuthProvider>
)

function ScreenProvider({ children }: { children: ReactNode }) {
  return <WelcomePasswordInputContext value={useScreen()}>{children}</WelcomePasswordInputContext>
}
