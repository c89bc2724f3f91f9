import { getGqlClientInstance } from '@kuvo/data-access-graphql'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { useMutation } from '@tanstack/react-query'
import { Platform } from 'react-native'
import { createUserSecureDevice } from '../data/createUserSecureDevice'
import { reportable } from '../events/reportable'
import { useSecureDevice } from './useSecureDevice'

/** The older road of `useRegisterSecureDevice`. */
export function useRegisterSecureDeviceLegacy() {
  const { getDeviceMetadata } = useSecureDevice()
  return useMutation({
    mutationFn: async () => {
      const { deviceId, deviceName } = await getDeviceMetadata()
      if (!deviceId) throw new Error('The phone has no identifier yet')
      return createUserSecureDevice({ gqlClient: getGqlClientInstance(), deviceId, deviceName, platform: Platform.OS })
    },
    onError: (error) => AppSessionMonitor.captureException(reportable(error)),
  })
}
