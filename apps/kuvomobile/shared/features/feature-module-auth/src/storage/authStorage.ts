/*
 * Keeps the auth tokens and the last user's facts in named slots of the secure store. Session
 * tokens lie in a slot that is read without a prompt, biometric ones in a slot that asks for the
 * person. Most functions go through `reported`, so a failure comes back as `false` or `null`
 * instead of an exception; the `read…` and `writeBiometricTokens` variants let store errors
 * through to callers who must tell them apart.
 */
import type { AuthTokens } from '@kuvo/data-access-identity-provider'
import { reported } from './reported'
import { secureStore } from './secureStore'

/**
 * `AUTH_TOKENS` is the slot behind the prompt. `AUTH_TOKENS_SESSION` and `AUTH_TOKENS_SEALED` are
 * both read without one, but the sealed text is of use only to the holder of the private key.
 */
export const STORAGE_KEYS = {
  AUTH_TOKENS: 'kuvo.biometric.auth_tokens',
  AUTH_TOKENS_SESSION: 'kuvo.biometric.auth_tokens_session',
  AUTH_TOKENS_SEALED: 'kuvo.biometric.auth_tokens_sealed',
  USER_NAME: 'kuvo.username',
  USER_PHONE: 'kuvo.user_phone',
  USER_IDENTIFICATION: 'kuvo.user_identification',
  USER_HAS_PASSWORD: 'kuvo.user_has_password',
  USER_HAS_DISABLED_BIOMETRICS: 'kuvo.user_has_disabled_biometrics',
  DEVICE_INSTALLATION_TIMESTAMP: 'kuvo.device.installation_timestamp',
  PHONE_SECRET: 'kuvo.phone_secret',
} as const

/**
 * A slot is written and read with the same one of these two, since the choice decides about the
 * prompt and about when the phone lets the slot be opened.
 */
export const BIOMETRIC_ACCESS_CONTROL = { requireAuthentication: true }
export const COMMON_ACCESS_CONTROL = { requireAuthentication: false }

/** The last user's facts, for the start screen. */
export type UserInformation = {
  userName: string | null
  phoneNumber: string | null
  identification: string | null
  hasPassword: boolean
}

/**
 * `false` means nothing was confirmed as stored; `openSealedTokens` relies on this and keeps the
 * sealed copy until it sees `true`.
 */
export const saveSessionAuthTokens = (tokens: AuthTokens) =>
  reported(false, async () => {
    await secureStore.setItem(STORAGE_KEYS.AUTH_TOKENS_SESSION, JSON.stringify(tokens), COMMON_ACCESS_CONTROL)
    return true
  })

/** Read without a prompt. */
export const getSessionAuthTokens = () =>
  reported(null, async () => parse(await secureStore.getItem(STORAGE_KEYS.AUTH_TOKENS_SESSION, COMMON_ACCESS_CONTROL)))

export const saveBiometricAuthTokens = (tokens: AuthTokens) =>
  reported(false, async () => {
    await writeBiometricTokens(tokens)
    return true
  })

/** The phone asks for the person's fingerprint or face. */
export const getBiometricAuthTokens = () => reported(null, readBiometricTokens)

/**
 * Copies, so the session slot keeps its tokens. `false` covers three cases: no session tokens, a
 * failed read and a failed or declined write.
 */
export async function saveSessionTokensToBiometrics() {
  const tokens = await getSessionAuthTokens()
  return tokens ? saveBiometricAuthTokens(tokens) : false
}

export const clearBiometricData = () =>
  reported(false, async () => {
    await secureStore.removeItem(STORAGE_KEYS.AUTH_TOKENS)
    return true
  })

export const clearSessionAuthTokens = () =>
  reported(false, async () => {
    await secureStore.removeItem(STORAGE_KEYS.AUTH_TOKENS_SESSION)
    return true
  })

/**
 * `hasPassword` is stored as the text 'true' or 'false', because slots hold strings.
 */
export const saveUserInformation = ({ userName, phoneNumber, identification, hasPassword }: UserInformation) =>
  writeAll({
    [STORAGE_KEYS.USER_NAME]: userName ?? '',
    [STORAGE_KEYS.USER_PHONE]: phoneNumber ?? '',
    [STORAGE_KEYS.USER_IDENTIFICATION]: identification ?? '',
    [STORAGE_KEYS.USER_HAS_PASSWORD]: String(hasPassword),
  })

/**
 * Leaves name and phone number as they are stored.
 */
export const saveUserPasswordInformation = ({
  identification,
  hasPassword,
}: Pick<UserInformation, 'identification' | 'hasPassword'>) =>
  writeAll({
    [STORAGE_KEYS.USER_IDENTIFICATION]: identification ?? '',
    [STORAGE_KEYS.USER_HAS_PASSWORD]: String(hasPassword),
  })

export const getUserInformation = () =>
  reported<UserInformation | null>(null, async () => {
    // The values come back in the order of the keys, so the names on the left and the list must be
    // changed together.
    const [userName, phoneNumber, identification, hasPassword] = await Promise.all(
      [
        STORAGE_KEYS.USER_NAME,
        STORAGE_KEYS.USER_PHONE,
        STORAGE_KEYS.USER_IDENTIFICATION,
        STORAGE_KEYS.USER_HAS_PASSWORD,
      ].map((key) => secureStore.getItem(key, COMMON_ACCESS_CONTROL)),
    )
    // An absent slot reads as `null`, and `hasPassword` is true only for the exact text 'true', so
    // a phone that remembers nobody gives three nulls and `false`.
    return {
      userName: userName || null,
      phoneNumber: phoneNumber || null,
      identification: identification || null,
      hasPassword: hasPassword === 'true',
    }
  })

/** Forgets the last user; the tokens stay. */
export const removeUserInformation = () =>
  reported(false, async () => {
    // Also drops the choice against biometrics, which belongs to the person though it isn't part
    // of `UserInformation`.
    await Promise.all(
      [
        STORAGE_KEYS.USER_NAME,
        STORAGE_KEYS.USER_PHONE,
        STORAGE_KEYS.USER_IDENTIFICATION,
        STORAGE_KEYS.USER_HAS_PASSWORD,
        STORAGE_KEYS.USER_HAS_DISABLED_BIOMETRICS,
      ].map((key) => secureStore.removeItem(key)),
    )
    return true
  })

/** As `getSessionAuthTokens`, but a store that can't be read just now throws: that isn't the same as no tokens. */
export async function readSessionTokens() {
  // The read stands outside `reported`, so its error reaches the caller; only unreadable text
  // becomes `null`. `refreshSession` depends on the difference: `null` makes it refuse the
  // session, a thrown store error doesn't.
  const text = await secureStore.getItem(STORAGE_KEYS.AUTH_TOKENS_SESSION, COMMON_ACCESS_CONTROL)
  return reported(null, async () => parse(text))
}

/** Tokens behind the prompt, and the key that opens those which were sealed after them. */
export type BiometricTokens = AuthTokens & { privateKey?: string }

/** As `getBiometricAuthTokens`, but throws what went wrong with the prompt. */
export async function readBiometricTokens(): Promise<BiometricTokens | null> {
  // A `privateKey` saved with the tokens comes back too, as `parse` returns the whole object.
  return parse(await secureStore.getItem(STORAGE_KEYS.AUTH_TOKENS, BIOMETRIC_ACCESS_CONTROL))
}

/** As `saveBiometricAuthTokens`, but throws what went wrong with the prompt. */
export const writeBiometricTokens = (tokens: BiometricTokens) =>
  secureStore.setItem(STORAGE_KEYS.AUTH_TOKENS, JSON.stringify(tokens), BIOMETRIC_ACCESS_CONTROL)

const writeAll = (slots: Record<string, string>) =>
  reported(false, async () => {
    // The writes run side by side and one failure gives `false`, though other slots may have been
    // written by then.
    await Promise.all(
      Object.entries(slots).map(([name, value]) => secureStore.setItem(name, value, COMMON_ACCESS_CONTROL)),
    )
    return true
  })

/**
 * An absent or empty slot is no error but `null`. The shape of the parsed object isn't checked
 * here.
 */
function parse(text: string | null): AuthTokens | null {
  if (!text) return null
  try {
    return JSON.parse(text)
  } catch {
    // The engine's own message would quote the tokens.
    throw new Error('The stored tokens are unreadable')
  }
}
