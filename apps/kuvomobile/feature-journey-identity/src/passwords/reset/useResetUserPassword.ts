import { getGraphQLErrors, useMutation } from '@kuvo/data-access-graphql'
import { AuthModuleGql, AuthModuleUtils, AuthRoutes, NationalIdLoginRoutes } from '@kuvo/feature-module-auth'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useNationalIdLoginContext } from '../../login/NationalIdLoginContext'

/** Sends the link with which a person sets a new password, and says whether it is on its way. */
export function useResetUserPassword() {
  const navigation = useKuvoNavigation()
  const { nationalIdInfo } = useNationalIdLoginContext()
  const [sendReset, { loading: isResetting }] = useMutation(AuthModuleGql.SEND_PASSWORD_RESET_WHATSAPP_MUTATION, {
    errorPolicy: 'all',
  })

  const sendPasswordResetWhatsapp = () => {
    const { nationalIdNumber = '', nationalIdType = '' } = nationalIdInfo ?? {}
    return sendReset({ variables: { input: { nationalIdNumber, nationalIdType } } })
  }

  async function handleResetPassword() {
    const show = (screen: string, params?: object) =>
      navigation.navigate(AuthRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_LOGIN, { screen, params })
    try {
      const answer = await sendPasswordResetWhatsapp()
      const [error] = getGraphQLErrors(answer)
      if (error || !answer.data?.resetPassword.initiated) throw new Error(error?.message ?? 'No reset was started')
      show(NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_PASSWORD_RESET_WHATSAPP)
    } catch (error) {
      void AuthModuleUtils.logException(error, 'Error sending the password reset')
      show(NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_INTERNAL_ERROR, {
        ampliParams: { error: 'whatsapp_reset_failed' },
      })
    }
  }

  return { sendPasswordResetWhatsapp, handleResetPassword, isResetting }
}
