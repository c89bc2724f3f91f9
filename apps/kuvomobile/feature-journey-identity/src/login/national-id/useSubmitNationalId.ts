import { ampli } from '@kuvo/data-access-analytics'
import { AuthModuleUtils, type During, NationalIdLoginRoutes, untilLoginCloses } from '@kuvo/feature-module-auth'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { getErrorMessage } from '@kuvo/utils'
import { useRef, useState } from 'react'
import { FlOW_INFO, OTP_METHOD } from '../../analytics'
import { useIsConsentScreenRelease } from '../../consents/useIsConsentScreenRelease'
import { useClosesLogin, useNationalIdLoginContext } from '../NationalIdLoginContext'
import { useNationalIdLogin } from '../useNationalIdLogin'
import { useStartFailure } from '../useStartFailure'
import type { defaultValues } from './nationalIdSchema'

const screenName = NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_INPUT
const COUNTRY_CODE = '+57'

/** Finds out how the person of this id logs in, and takes them there. */
export function useSubmitNationalId() {
  const navigation = useKuvoNavigation()
  const { setNationalIdInfo, setHasPassword, setPhoneNumber } = useNationalIdLoginContext()
  const login = useNationalIdLogin()
  const { isConsentScreenRelease } = useIsConsentScreenRelease()
  const showFailure = useStartFailure()
  const submits = useRef(0)
  const [isLoading, setIsLoading] = useState(false)
  useClosesLogin()

  async function submit(values: typeof defaultValues) {
    if (isLoading) return
    setIsLoading(true)
    await untilLoginCloses(
      (during) => find(values, during),
      async (error, during) => {
        void AuthModuleUtils.logException(error, 'Error starting the national id login')
        await showFailure({ description: getErrorMessage(error), retry: () => submit(values), during })
      },
    ).finally(() => setIsLoading(false))
  }

  async function find({ idType, idNumber }: typeof defaultValues, during: During) {
    const nationalIdType = idType.replaceAll('.', '')
    const nationalIdNumber = idNumber.replace(/\D/g, '')
    const attemptNumber = String(submits.current)
    submits.current += 1
    setNationalIdInfo({ nationalIdType, nationalIdNumber })
    const { hasPassword } = await during(login.checkHasPasswordFlag(nationalIdNumber, nationalIdType))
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
    const digits = await during(login.getPhoneByNationalId(nationalIdType, nationalIdNumber))
    if (!digits) throw new Error('No phone found for the national id')
    await requestCode(`${COUNTRY_CODE}${digits}`, during)
  }

  async function requestCode(phoneNumber: string, during: During) {
    setPhoneNumber(phoneNumber)
    const result = await during(login.sendLoginOtp(phoneNumber))
    // A phone without an account looks like any other: its codes are refused on the next screen.
    if (result.error && !result.cellphoneNotRegistered) throw new Error(result.description)
    navigation.navigate(
      isConsentScreenRelease
        ? NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_DATA_POLICY_TREATMENT
        : NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_OTP_CONFIRMATION,
    )
  }

  return { submit, isLoading }
}
