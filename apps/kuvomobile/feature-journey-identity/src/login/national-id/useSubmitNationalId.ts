import { ampli } from '@kuvo/data-access-analytics'
import { AuthModuleUtils, NationalIdLoginRoutes } from '@kuvo/feature-module-auth'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { getErrorMessage } from '@kuvo/utils'
import { useRef, useState } from 'react'
import { FlOW_INFO, OTP_METHOD } from '../../analytics'
import { useIsConsentScreenRelease } from '../../consents/useIsConsentScreenRelease'
import { handleStartLoginErrors } from '../../navigation/handleStartLoginErrors'
import { useNationalIdLoginContext } from '../NationalIdLoginContext'
import { useConnectivity } from '../useConnectivity'
import { useNationalIdLogin } from '../useNationalIdLogin'
import type { defaultValues } from './nationalIdSchema'

const screenName = NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_INPUT
const COUNTRY_CODE = '+57'

/** Finds out how the person of this id logs in, and takes them there. */
export function useSubmitNationalId() {
  const navigation = useKuvoNavigation()
  const { setNationalIdInfo, setHasPassword, setPhoneNumber } = useNationalIdLoginContext()
  const login = useNationalIdLogin()
  const { isConsentScreenRelease } = useIsConsentScreenRelease()
  const checkIsConnected = useConnectivity()
  const submits = useRef(0)
  const [isLoading, setIsLoading] = useState(false)

  async function showFailure(description: string) {
    handleStartLoginErrors({ navigation, error: true, isConnected: await checkIsConnected(description), description })
  }

  async function submit({ idType, idNumber }: typeof defaultValues) {
    if (isLoading) return
    const nationalIdType = idType.replaceAll('.', '')
    const nationalIdNumber = idNumber.replace(/\D/g, '')
    const attemptNumber = String(submits.current)
    submits.current += 1
    setIsLoading(true)
    setNationalIdInfo({ nationalIdType, nationalIdNumber })
    try {
      const { hasPassword } = await login.checkHasPasswordFlag(nationalIdNumber, nationalIdType)
      setHasPassword(hasPassword)
      if (hasPassword && (login.isLoginWithPasswordEnabled || login.isCreatePasswordOnACEnabled)) {
        ampli.selectEnterPassword({ screenName })
        navigation.navigate(
          isConsentScreenRelease
            ? NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_DATA_POLICY_TREATMENT
            : NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_PASSWORD_INPUT,
        )
        return
      }

      ampli.selectRequestOtp({
        screenName,
        flow: FlOW_INFO.NATIONAL_ID_LOGIN,
        method: OTP_METHOD.CELLPHONE,
        otpMethod: OTP_METHOD.WHATSAPP,
        enteredID: idNumber,
        attemptNumber,
      })
      const digits = await login.getPhoneByNationalId(nationalIdType, nationalIdNumber)
      if (!digits) throw new Error('No phone found for the national id')
      await requestCode(`${COUNTRY_CODE}${digits}`)
    } catch (error) {
      void AuthModuleUtils.logException(error, 'Error starting the national id login')
      await showFailure(getErrorMessage(error))
    } finally {
      setIsLoading(false)
    }
  }

  async function requestCode(phoneNumber: string) {
    setPhoneNumber(phoneNumber)
    const result = await login.sendLoginOtp(phoneNumber)
    // A phone without an account looks like any other: its codes are refused on the next screen.
    if (result.error && !result.cellphoneNotRegistered) return showFailure(result.description)
    navigation.navigate(
      isConsentScreenRelease
        ? NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_DATA_POLICY_TREATMENT
        : NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_OTP_CONFIRMATION,
    )
  }

  return { submit, isLoading }
}
