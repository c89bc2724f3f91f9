/*
 * Turns what the person entered into a request for an account, then switches polling on. The
 * journey ID is marked in a ref before the details are checked, trimmed, encrypted and sent. A
 * failure removes the mark, so that the same journey can be tried again.
 */
import { AppEncryption } from '@kuvo/util-encryption'
import { Envs } from '@kuvo/util-environment'
import { useRef } from 'react'
import { useLegalConsent } from '../../consents/LegalConsentContext'
import { useNationalIdLoginContext } from '../../login/NationalIdLoginContext'
import { useAccountCreationContext } from './AccountCreationContext'
import { useAccountCreation } from './useAccountCreation'

export function useCreateUser() {
  const { journeyId, userInfo, nationalIdInfo, setIsPollingActive } = useAccountCreationContext()
  const { consents, reset: resetConsents } = useLegalConsent()
  const { password } = useNationalIdLoginContext()
  const { createUser } = useAccountCreation()
  /** The sign-up whose account was asked for. There must never be two, however often a screen comes back. */
  const requested = useRef('')

  async function encryptPassword(key: string) {
    if (!password) return undefined
    const { ciphered, iv, authTag } = await AppEncryption.encryptAes(key, password)
    return { iv, authTag, password: ciphered }
  }

  async function requestOnce() {
    const key = Envs.USER_INFORMATION_ENCRYPTION_KEY
    if (!key) throw new Error('USER_INFORMATION_ENCRYPTION_KEY is not defined')
    if (!userInfo || !nationalIdInfo) throw new Error('User info is required')
    // Only consents with a truthy value are sent; when none was given, the list is empty.
    const legalConsents = [...consents]
      .filter(([, { value }]) => value)
      .map(([type, { legalEntity }]) => ({ type, legalEntity }))
    const receipt = await createUser({
      firstName: userInfo.firstName.trim(),
      middleNames: userInfo.middleNames?.trim() || undefined,
      firstLastName: userInfo.firstLastName.trim(),
      secondLastName: userInfo.secondLastName.trim() || undefined,
      nationalIdType: nationalIdInfo.nationalIdType.trim(),
      nationalIdNumber: nationalIdInfo.nationalIdNumber.trim(),
      journeyId,
      legalConsents,
      password: await encryptPassword(key),
    })
    // createUser gives null when the person gave up. Throwing here lets the caller remove its
    // mark.
    if (!receipt) throw new Error('The account was not requested')
  }

  async function createUserAndStartPolling() {
    if (!journeyId || requested.current === journeyId) return
    // Marked before the first await: a second call that comes while the request is under way finds
    // its own journey ID here and returns at once. A ref changes immediately, whereas state would
    // wait for the next render.
    requested.current = journeyId
    try {
      await requestOnce()
    } catch (error) {
      requested.current = ''
      throw error
    }
    // The new account has them: the login mustn’t register them again.
    resetConsents()
    setIsPollingActive(true)
  }

  return { createUserAndStartPolling, isUserRequested: () => requested.current === journeyId }
}
