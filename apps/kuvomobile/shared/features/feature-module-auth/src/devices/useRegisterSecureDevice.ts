import { useMutation } from '@kuvo/data-access-graphql'
import { HTTP_HEADERS } from '@kuvo/data-access-request-client'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { v4 } from 'uuid'
import { AuthModuleGql } from '../data/AuthModuleGql'
import { useSecureDevice } from './useSecureDevice'

/** Registers this phone with the server. A failed registration is reported, and settles all the same. */
export function useRegisterSecureDevice() {
  // Memoised, the key would be the same for every registration.
  'use no memo'
  const idempotencyKey = v4()
  const { getDeviceMetadata } = useSecureDevice()
  const [register, { data }] = useMutation(AuthModuleGql.REGISTER_SECURE_DEVICE_MUTATION)

  async function handleDeviceRegistration() {
    const { deviceId, deviceName, deviceModel, installationTimestamp } = await getDeviceMetadata()
    const variables = {
      registerSecureDeviceInput: { deviceId, deviceName, deviceModel, installedAt: installationTimestamp },
    }
    try {
      if (!deviceId) throw new Error('The phone has no identifier yet')
      await register({ variables, context: { headers: { [HTTP_HEADERS.IDEMPOTENCY_KEY]: idempotencyKey } } })
    } catch (error) {
      const { message, name } = error as Error
      AppSessionMonitor.captureException('Error registering secure device', {
        extra: { errorMessage: message, errorName: name, variables: JSON.stringify(variables) },
      })
    }
  }

  return { handleDeviceRegistration, data: data?.registerSecureDevice }
}
