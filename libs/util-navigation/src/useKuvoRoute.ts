import { type RouteProp, useRoute } from '@react-navigation/native'

/** The route with which the calling screen was opened: `useKuvoRoute<PurchaseDetailParams>().params`. */
export const useKuvoRoute = <Params extends object | undefined = undefined>() =>
  useRoute<RouteProp<Record<string, Params>>>()
