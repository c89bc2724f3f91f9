import { ampli } from '@kuvo/data-access-analytics'
import { HTTP_HEADERS } from '@kuvo/data-access-request-client'
import { Envs } from '@kuvo/util-environment'
import { nativeApplicationVersion } from 'expo-application'
import { osName, osVersion, updateId } from './system'

/** What the backend learns of the phone and the app with every request; a fact that isn't known has no value. */
export const deviceHeaders = (): Record<string, string | null | undefined> => ({
  [HTTP_HEADERS.DEVICE_ID]: ampli.client.getDeviceId(),
  [HTTP_HEADERS.APP_VERSION]: nativeApplicationVersion,
  [HTTP_HEADERS.OTA_VERSION]: updateId,
  [HTTP_HEADERS.DEVICE_OS_NAME]: osName,
  [HTTP_HEADERS.DEVICE_OS_VERSION]: osVersion,
  [HTTP_HEADERS.GATEWAY_HASH]: Envs.API_GATEWAY_HASH,
})
