import { openInShop } from '@kuvo/shared-hooks'
import { OwnPage, type PageControls, Touchable } from '@kuvo/ui-components'
import { makeStyles, useReducedMotion } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useIsFocused } from '@react-navigation/native'
import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { LiveShoppingButton, LiveShoppingCountdown, LiveShoppingTag } from './LiveShoppingParts'
import { FIX_VIDEO_SIZE_SCRIPT, getLiveShoppingHtml } from './player'
import { useLiveShoppingV2 } from './useLiveShoppingV2'

const VIDEO_ASPECT_RATIO = 9 / 16
const VIDEO_WIDTH = 265
const VIDEO_HEIGHT = VIDEO_WIDTH / VIDEO_ASPECT_RATIO

/** The broadcast on the shop's front: when it begins, then a look at it. Either leads there. */
export function LiveShopping({ isInView }: { isInView: boolean }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'live-shopping' })
  const navigation = useKuvoNavigation()
  const { hasBroadcast, countdownHours, countdownMinutes, isVideoEnabled, videoId } = useLiveShoppingV2()
  const open = () => openInShop(navigation, FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_LIVE_SHOPPING)
  if (!hasBroadcast) return null
  if (isVideoEnabled) return <LiveShoppingVideo videoId={videoId} isInView={isInView} onPress={open} />
  return (
    <Touchable aria-label={t('open-countdown')} onPress={open}>
      <LiveShoppingCountdown hours={countdownHours} minutes={countdownMinutes} />
    </Touchable>
  )
}

interface LiveShoppingVideoProps {
  videoId: string
  isInView: boolean
  onPress: () => void
}

function LiveShoppingVideo({ videoId, isInView, onPress }: LiveShoppingVideoProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'live-shopping' })
  const styles = useStyles()
  const page = useRef<PageControls>(null)
  const isStill = useReducedMotion()
  const plays = useIsFocused() && isInView
  return (
    <View style={styles.block}>
      <View style={styles.band}>
        <LiveShoppingTag />
        {!isStill && (
          <Touchable aria-label={t('open')} onPress={onPress} style={styles.frame}>
            {/* The page scrolls under the finger, not the player. */}
            <View style={styles.video}>
              {plays && (
                <OwnPage
                  ref={page}
                  html={getLiveShoppingHtml(videoId)}
                  scrollEnabled={false}
                  onLoad={() => page.current?.run(FIX_VIDEO_SIZE_SCRIPT)}
                  onLinkElsewhere={() => {}}
                />
              )}
            </View>
          </Touchable>
        )}
        <LiveShoppingButton title={t('open')} onPress={onPress} />
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  block: { width: '100%', alignItems: 'center', marginBottom: theme.Spacing16 },
  band: {
    width: '100%',
    alignItems: 'center',
    gap: theme.Spacing8,
    paddingVertical: theme.Spacing16,
    backgroundColor: '#151d26',
  },
  frame: { width: VIDEO_WIDTH, height: VIDEO_HEIGHT, borderRadius: 16, overflow: 'hidden', backgroundColor: '#111014' },
  video: { flex: 1, pointerEvents: 'none' },
}))
