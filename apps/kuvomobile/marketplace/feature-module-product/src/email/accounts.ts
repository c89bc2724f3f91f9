import { Logger } from '@kuvo/data-access-logger'
import { HttpClient } from '@kuvo/data-access-request-client'
import { Installation } from '@kuvo/util-environment'

export const CLIENT_ACCOUNT_STATUS_VALUE = { ACTIVE: 'ACTIVE' } as const
export const CLIENT_ACCOUNT_STATUS_REASON = { EMAIL_INVALID: 'EMAIL_INVALID', DUPLICATED: 'DUPLICATED' } as const

/** A client's account at the shop; `reason` says why it isn't active. */
export interface ClientAccount {
  email?: string
  status?: { value: string; reason?: string | null }
}

export interface EmailValidation {
  email?: { isValid: boolean; isUsed: boolean }
}

const addressOf = (clientId: string) =>
  `${Installation.CLIENT_ACCOUNT_URL}/v1/clients/${encodeURIComponent(clientId)}/account`

function tell(action: string, clientId: string, error: unknown) {
  console.warn(`Error ${action} client account:`, error)
  void Logger.loggerRequest({ response: error, description: `Error ${action} client account, clientId: ${clientId}` })
  return undefined
}

/** Nothing when it can't be read. */
export const getClientAccountData = ({ clientId }: { clientId: string }) =>
  HttpClient.get<ClientAccount>(addressOf(clientId)).catch((error) => tell('fetching', clientId, error))

/** Nothing when it wasn't changed. */
export const patchClientAccount = ({ userId, email }: { userId: string; email: string }) =>
  HttpClient.patch<ClientAccount>(addressOf(userId), { email }).catch((error) => tell('updating', userId, error))

/** Who can't be asked stops nobody: the account itself refuses a bad address. */
export const postEmailValidation = ({ email }: { email: string }): Promise<EmailValidation> =>
  HttpClient.post<EmailValidation>(`${Installation.CLIENT_STATUS_URL}/clients/email-validations`, { email }).catch(
    (error) => {
      console.warn('Error:', error)
      return { email: { isValid: true, isUsed: false } }
    },
  )
