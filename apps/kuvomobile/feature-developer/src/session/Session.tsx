import { ampli } from '@kuvo/data-access-analytics'
import { getDefaultAuthToken } from '@kuvo/data-access-default-headers'
import { readTokenClaims } from '@kuvo/data-access-identity-provider'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { TraceIdContext } from '@kuvo/data-access-trace-id'
import { type SharedState, useAuth } from '@kuvo/shared-state'
import { Envs } from '@kuvo/util-environment'
import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application'
import { modelName, osName, osVersion } from 'expo-device'
import { updateId } from 'expo-updates'
import { use } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { Row } from '../Row'
import { useLatest } from '../useLatest'

const none = '–'

/** Who is here and with what. A token itself is never shown. */
export function Session({ journey }: { journey: string }) {
  const { id, fullName, role } = useAuth()
  const { appVersion, networkStatus } = useSelector((state: SharedState) => state.main)
  const { traceId } = use(TraceIdContext)
  const { latest } = useLatest(async () => ({
    sessionId: await AppStorage.getItem(StorageKeys.KUVO_SESSION_ID),
    tokenExpiry: expiryOf(getDefaultAuthToken()),
    deviceId: ampli.client.getDeviceId(),
  }))
  const facts: Record<string, string | null | undefined> = {
    Journey: journey,
    Person: id && `${fullName ?? ''}\n${id}`,
    Role: role,
    'Session id': latest?.sessionId,
    'Trace id': traceId,
    'Product token expires': latest?.tokenExpiry,
    'Device id': latest?.deviceId,
    Connection: networkStatus.isConnected ? 'online' : 'offline',
    'App version': nativeApplicationVersion && `${nativeApplicationVersion} (${nativeBuildVersion})`,
    'Version in the store': appVersion.lastStoreAppVersion,
    'Over-the-air update': updateId,
    Device: [modelName, osName, osVersion].filter(Boolean).join(' · '),
    Environment: Envs.APP_ENV,
  }
  return (
    <View>
      {Object.entries(facts).map(([name, fact]) => (
        <Row key={name} title={name} note={fact || none} />
      ))}
    </View>
  )
}

function expiryOf(token: string) {
  const expiry = Number(readTokenClaims(token)?.exp) * 1000
  if (!expiry) return undefined
  const minutes = Math.round((expiry - Date.now()) / 60_000)
  return `${new Date(expiry).toLocaleTimeString('es-CO', { hourCycle: 'h23' })}, in ${minutes} min`
}
