import { getGqlCommonHeaders } from '@kuvo/data-access-graphql'
import { HTTP_HEADERS } from '@kuvo/data-access-request-client'

const fact = (name: string) => getGqlCommonHeaders().get(name)

/** What a process is told of the phone it runs on: the same as goes out with every request. */
export const deviceContext = () => ({
  deviceId: fact(HTTP_HEADERS.DEVICE_ID) ?? '',
  osName: fact(HTTP_HEADERS.DEVICE_OS_NAME) ?? '',
  osVersion: fact(HTTP_HEADERS.DEVICE_OS_VERSION),
  appVersion: fact(HTTP_HEADERS.APP_VERSION),
})
