import { Envs, Installation } from '@kuvo/util-environment'

const ownServices = [
  Envs.BFF_GQL_URI,
  Envs.IDENTITY_MANAGEMENT_CO_URI,
  Envs.SSE_BASE_URL,
  Envs.LOGGER_API,
  Envs.PERFORMANCE_LOGGER_URL,
  Installation.CLIENT_ACCOUNT_URL,
  Installation.CLIENT_STATUS_URL,
]

/** Whether an address belongs to the company's own backend, which alone may see the user's bearer. */
export const isOwnService = (address: string) => {
  const origin = originOf(address)
  return origin !== undefined && ownServices.some((service) => originOf(service) === origin)
}

function originOf(address: string) {
  try {
    return new URL(address).origin
  } catch {
    return undefined
  }
}
