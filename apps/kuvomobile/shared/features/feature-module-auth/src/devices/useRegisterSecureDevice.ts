import { getGqlClientInstance, request } from '@kuvo/data-access-graphql'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import type { RegisterSecureDeviceMutation } from '@kuvo/shared-bff-util-documents'
import { useState } from 'react'
import { AuthModuleGql } from '../data/AuthModuleGql'
import { useSecureDevice } from './useSecureDevice'

/** Registers this phone with the server. A failed registration is reported, and settles all the same. */
export function useRegisterSecureDevice() {
  // Memoised, the key would be the same for every registration.
  'use no memo'
  const idempotencyKey = crypto.randomUUID()
  const { getDeviceMetadata } = useSecureDevice()
  const [data, setData] = useState<RegisterSecureDeviceMutation['registerSecureDevice']>()

  async function handleDeviceRegistration() {
    const { deviceId, deviceName, deviceModel, installationTimestamp } = await getDeviceMetadata()
    const variables = {
      registerSecureDeviceInput: { deviceId, deviceName, deviceModel, installedAt: installationTimestamp },
    }
    try {
      if (!deviceId) throw new Error('The phone has no identifier yet')
      const failure = 'Error registering secure device'
      const options = { variables, failure, idempotencyKey }
      const answer = await request(getGqlClientInstance(), AuthModuleGql.REGISTER_SECURE_DEVICE_MUTATION, options)
      setData(answer.registerSecureDevice)
    } catch (error) {
      const { message, name } = error as Error
      AppSessionMonitor.captureException('Error registering secure device', {
        extra: { errorMessage: message, errorName: name, variables: JSON.stringify(variables) },
      })
    }
  }

  return { handleDeviceRegistration, data }
}
