import { getGraphQLErrors, isGraphQLException } from '@kuvo/data-access-graphql'

const refusals = {
  QR_INVALID: 'invalid_qr',
  QR_UNSUPPORTED: 'unsupported_qr',
  QR_EXPIRED: 'expired_qr',
} as const

export type QrFailure = (typeof refusals)[keyof typeof refusals] | 'unavailable' | 'camera_unavailable'

/** Why a code has led to no payment. Without a reason that we know, another scan may help. */
export function qrFailureOf(error: unknown): QrFailure {
  const errors = isGraphQLException(error) ? getGraphQLErrors(error.result) : []
  const code = errors.map(({ extensions }) => String(extensions?.code)).find((code) => Object.hasOwn(refusals, code))
  return code ? refusals[code as keyof typeof refusals] : 'unavailable'
}
