import { HTTP_HEADERS, HttpClient, Services } from '@kuvo/data-access-request-client'
import type { UserRole } from '@kuvo/shared-state'
import { Envs } from '@kuvo/util-environment'
import { logException } from '../events/log'
import { reportable } from '../events/reportable'
import { SessionRefused } from './SessionRefused'

export type KuvoToken = { userId: string; role: UserRole; kuvoToken: string }

/** A refused exchange must not wait for the renewal that it is part of. */
export const isTokenExchange = (address?: string) => address === exchangeAddress()

const exchangeAddress = () => `${Envs.IDENTITY_MANAGEMENT_CO_URI}/login`

/** Turns the identity provider's access token into the product token. */
export async function getKuvoToken(accessToken: string): Promise<KuvoToken> {
  try {
    return await getToken(accessToken)
  } catch (error) {
    void logException(error, `Error getting kuvo token using ${Services.IDENTITY_MANAGEMENT}`)
    throw error
  }
}

export async function getToken(accessToken: string): Promise<KuvoToken> {
  const { userId, role, kuvoTokenHeader } = await exchange(accessToken)
  return { userId, role, kuvoToken: parseKuvoToken(kuvoTokenHeader) }
}

/** Finds the product token in a text like "Path=/; kuvoauth=…; Secure". */
export function parseKuvoToken(header: string) {
  // Something other than the service has answered, such as the page of a network that wants a login.
  if (typeof header !== 'string') throw new Error('Invalid kuvoauth token')
  const part = header.split(';').find((piece) => piece.includes('kuvoauth'))
  const token = part?.split('=')[1]
  if (!token) throw new SessionRefused('Invalid kuvoauth token')
  return token
}

async function exchange(accessToken: string) {
  const headers = {
    [HTTP_HEADERS.AUTHORIZATION]: `Bearer ${accessToken}`,
    [HTTP_HEADERS.CONTENT_TYPE]: 'application/json',
  }
  try {
    return await HttpClient.post<Omit<KuvoToken, 'kuvoToken'> & { kuvoTokenHeader: string }>(
      exchangeAddress(),
      {},
      { headers },
    )
  } catch (error) {
    // The client's own error holds the request with its bearer.
    const { message, status } = reportable(error)
    throw status === 401 ? new SessionRefused(message, status) : reportable(error)
  }
}
