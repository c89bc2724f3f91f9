import { fetch as fetchNetworkState } from '@react-native-community/netinfo'

/** The state of the phone's connection, as events report it. The carrier is known on a mobile connection only. */
export async function getConnection() {
  const { details, isConnected, isInternetReachable, type } = await fetchNetworkState()
  return {
    carrier: (details && 'carrier' in details && details.carrier) || '',
    isConnected: Boolean(isConnected),
    connectionType: type,
    isInternetReachable: Boolean(isInternetReachable),
  }
}
