import { OriginationContext } from '@kuvo/feature-module-originations'
import { use } from 'react'
import { UpdateDeviceInformation } from '../data/adapters'
import { FEATURE_MODULE_ORIGINATIONS_UPDATE_DEVICE_INFORMATION_KEY } from '../data/keys'
import { useStageMutation } from '../data/useStageMutation'
import { iovationService } from './iovationService'

interface DeviceFacts {
  ipAddress: string
  userAgent: string
  blackboxId: string
}

export function useDeviceInformation() {
  const { applicationId, data } = use(OriginationContext)
  const updateDeviceInformationMutation = useStageMutation<DeviceFacts>(
    FEATURE_MODULE_ORIGINATIONS_UPDATE_DEVICE_INFORMATION_KEY,
    (facts, application) => UpdateDeviceInformation({ ...application, ...facts }),
  )
  return { applicationId, updateDeviceInformationMutation, data }
}

export const getBlackboxId = (subKey: string) => iovationService.getBlackboxId(subKey)
