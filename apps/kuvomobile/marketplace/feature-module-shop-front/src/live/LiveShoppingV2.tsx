import { openInShop } from '@kuvo/shared-hooks'
import { MAIN_ACTIONS } from '@kuvo/shared-state'
import { EmptyState, OwnPage, Page, Touchable } from '@kuvo/ui-components'
import { Button, Icon, Loader } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { openURLExternally } from '@kuvo/utils'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { picklist } from 'valibot'
import { useShopPlaces } from '../home/useShopPlaces'
import { LiveShoppingCountdown } from './LiveShoppingParts'
import {
  FULLSCREEN_READY_EVENT,
  getLiveShoppingHtml,
  LIVE_SHOPPING_FULLSCREEN_SCRIPT,
  PLAYER_VIEW_DETECTED_EVENT,
} from './player'
import { readLinkedProduct } from './productLinks'
import { useLiveShoppingV2 } from './useLiveShoppingV2'

/** The broadcast while it runs; else when it begins, or that there is none. */
export function LiveShoppingV2() {
  const { hasBroadcast, countdownHours, countdownMinutes, isVideoEnabled, videoId } = useLiveShoppingV2()
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'live-shopping' })
  const { openFront } = useShopPlaces()
  if (isVideoEnabled) return <Player videoId={videoId} />
  return (
    <Page title={t('title')}>
      {hasBroadcast && <LiveShoppingCountdown hours={countdownHours} minutes={countdownMinutes} />}
      <EmptyState
        title={t(hasBroadcast ? 'soon.title' : 'none.title')}
        description={t(hasBroadcast ? 'soon.description' : 'none.description')}
        action={<Button.Primary onPress={openFront}>{t('shop')}</Button.Primary>}
      />
    </Page>
  )
}

const messages = picklist([FULLSCREEN_READY_EVENT, PLAYER_VIEW_DETECTED_EVENT])

/** After this the player shows as it is. */
const PATIENCE_MS = 15_000

function Player({ videoId }: { videoId: string }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'live-shopping' })
  const styles = useStyles()
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  const insets = useSafeAreaInsets()
  const dispatch = useDispatch()
  const [isReady, setReady] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [])
  useFocusEffect(
    useCallback(() => {
      dispatch(MAIN_ACTIONS.tabBarVisibility(false))
      return () => void dispatch(MAIN_ACTIONS.tabBarVisibility(true))
    }, [dispatch]),
  )

  async function openLink(address: string) {
    const product = await readLinkedProduct(address).catch(() => null)
    if (!isInSight()) return
    if (!product) return openURLExternally(address)
    openInShop(navigation, FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL, {
      productId: product.productId,
      sellerId: product.sellerId ?? undefined,
    })
  }

  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <OwnPage
        html={getLiveShoppingHtml(videoId)}
        script={LIVE_SHOPPING_FULLSCREEN_SCRIPT}
        messages={{
          schema: messages,
          onMessage: (message) => message === FULLSCREEN_READY_EVENT && setReady(true),
        }}
        onLinkElsewhere={(address) => void openLink(address)}
      />
      {!isReady && (
        <View role="status" aria-busy aria-label={t('loading')} style={styles.cover}>
          <Loader size="lg" />
        </View>
      )}
      <Touchable
        aria-label={t('close')}
        activeOpacity={0.8}
        onPress={navigation.goBack}
        style={[styles.close, { marginTop: insets.top + 16 }]}
      >
        <Icon name="close" intensity="strong" />
      </Touchable>
    </SafeAreaView>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, paddingBottom: 80, backgroundColor: theme.ColorBackgroundBaseDefault },
  cover: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  close: {
    position: 'absolute',
    top: 0,
    right: 16,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: '#e7eef4',
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
}))
