import { Logger } from '@kuvo/data-access-logger'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { useAuth } from '@kuvo/shared-state'
import { useCreateProductShoppingIntent, useCreateStoreShoppingIntent } from './createIntents'
import {
  KUVO_FINGERPRINT_PROVIDER,
  SHOP_INTENTIONS_DEEPLINK_COMPONENT,
  SHOP_INTENTIONS_DEEPLINK_ORIGIN,
  SI_CHANNEL,
  SI_SOURCE,
  type SIScreensDeeplink,
} from './vocabulary'

interface Way {
  /** What was pressed. */
  component?: string
  source?: SI_SOURCE
  channel?: SI_CHANNEL
  /** The screen, when a link opened it: it then stands for what was pressed. */
  linkedScreen?: SIScreensDeeplink
}
type StoreIntent = Way & { allySlug: string }
type ProductIntent = Way & { productId: string; sellerIds: string[] }

function wayOf({ component = '', source, channel, linkedScreen }: Way, usualSource: SI_SOURCE) {
  if (!linkedScreen) return { component, source: source ?? usualSource, channel: channel ?? SI_CHANNEL.MOBILE_APP }
  return {
    component: component || SHOP_INTENTIONS_DEEPLINK_COMPONENT[linkedScreen],
    source: source ?? SHOP_INTENTIONS_DEEPLINK_ORIGIN[linkedScreen],
    channel: channel ?? SI_CHANNEL.DEEPLINK,
  }
}

/** Nobody waits for it, so its failure is nobody's but ours. */
const quietly = (create: () => Promise<unknown>) => () => {
  create().catch((error) => {
    AppSessionMonitor.captureException(error, { tags: { module: 'shopping-intentions' } })
    void Logger.loggerRequest({ response: error, description: 'Error creating a shopping intent' })
  })
}

/** Records that somebody turned towards a store or a product: `fromStore.data({ allySlug, … }).generate()` */
export function useShoppingIntent() {
  const { createShoppingIntent } = useCreateStoreShoppingIntent()
  const { createProductShoppingIntent } = useCreateProductShoppingIntent()
  const { deviceId } = useAuth()
  const fingerprint = deviceId ? { provider: KUVO_FINGERPRINT_PROVIDER, value: deviceId } : undefined

  const fromStore = {
    data: ({ allySlug, ...way }: StoreIntent) => ({
      generate: quietly(() => createShoppingIntent({ allySlug, ...wayOf(way, SI_SOURCE.STORE), fingerprint })),
    }),
  }
  const fromProduct = {
    data: ({ productId, sellerIds, ...way }: ProductIntent) => ({
      generate: quietly(() =>
        createProductShoppingIntent({ productId, sellerIds, ...wayOf(way, SI_SOURCE.PRODUCT), fingerprint }),
      ),
    }),
  }
  return { fromStore, fromProduct }
}
