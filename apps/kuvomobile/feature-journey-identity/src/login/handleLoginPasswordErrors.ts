import type { Auth0Failure } from '@kuvo/data-access-identity-provider'
import { NationalIdLoginRoutes } from '@kuvo/feature-module-auth'
import type { TFunction } from 'i18next'
import { AuthAmplitudeErrors } from '../analytics'
import type { OpenLoginScreen } from '../navigation/useOpenLoginScreen'

type Refusal = { failure?: Auth0Failure; description?: string }

const screens: Partial<Record<Auth0Failure, [screen: keyof typeof NationalIdLoginRoutes, error: string]>> = {
  PASSWORD_LEAKED: [NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_LEAKED_PASSWORD, AuthAmplitudeErrors.PASSWORD_LEAKED],
  ACCOUNT_BLOCKED: [
    NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_ACCOUNT_WITH_PASSWORD_BLOCKED,
    AuthAmplitudeErrors.IS_ACCOUNT_BLOCKED,
  ],
}

const messages: Partial<Record<Auth0Failure, string>> = {
  INVALID_INFORMATION: 'form.password.errors.wrong',
  TOO_MANY_REQUESTS: 'form.password.errors.too-many-requests',
  NETWORK_FAILED: 'form.password.errors.network',
  TIMEOUT: 'form.password.errors.network',
}

/** Opens the screen that this refusal has, or gives the message for the password’s field. */
export function handleLoginPasswordErrors({
  openLoginScreen,
  t,
  failure,
  description,
}: Refusal & { openLoginScreen: OpenLoginScreen; t: TFunction<'feature-journey-identity', 'password-input'> }) {
  const message = failure && messages[failure]
  if (message) return t(message)
  const [screen, error] = (failure && screens[failure]) ?? [
    NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_INTERNAL_ERROR,
    description,
  ]
  openLoginScreen(screen, { error })
  return ''
}
