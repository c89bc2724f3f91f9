/*
 * Draws the cart's tab icon with a count badge and, when an item is added, a picture of it that is
 * animated together with the cart. The parent sets `playAnimation` along with the new quantity; an
 * effect then reports the start and runs the animation on the UI thread. The badge has a count of
 * its own, which catches up through `handleUpdateAmount` during the animation, or at the next
 * render without the flag.
 */
import { Image, Typography } from '@kuvo/ui-components-mobile-legacy'
import { KuvoV2Light, withAlpha } from '@kuvo/ui-theme'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { ZoomIn } from 'react-native-reanimated'
import { scheduleOnUI } from 'react-native-worklets'
import { CustomBottomTabIcon } from './CustomBottomTabIcon'
import { useGetAnimatedCart } from './useGetAnimatedCart'

interface CustomCartBottomTabIconProps {
  focused: boolean
  focusedIcon: string
  defaultIcon: string
  itemQuantity: number
  /** An item was added and its animation hasn't run; until then the badge keeps its count. */
  playAnimation: boolean
  newItemImage?: string
  onStartAnimation?: () => void
}

export function CustomCartBottomTabIcon({
  itemQuantity,
  playAnimation,
  newItemImage,
  onStartAnimation,
  ...icon
}: CustomCartBottomTabIconProps) {
  const [badgeCount, setBadgeCount] = useState(itemQuantity)
  // Memoised because it goes into the animation hook, whose `startImageAnimation` is a dependency
  // of the effect below: a new function at each render could start the animation again.
  const handleUpdateAmount = useCallback(() => setBadgeCount(itemQuantity), [itemQuantity])
  const { startImageAnimation, itemImageAnimatedStyle, cartIconAnimatedStyle } = useGetAnimatedCart({
    handleUpdateAmount,
  })

  // An effect event calls the latest `onStartAnimation` without being a dependency, so a parent
  // that passes a new inline function at each render doesn't set off another start.
  const reportStart = useEffectEvent(() => onStartAnimation?.())
  useEffect(() => {
    // An emptied cart has nothing to animate, even while the flag is set.
    if (itemQuantity <= 0 || !playAnimation) return
    reportStart()
    scheduleOnUI(startImageAnimation)
  }, [itemQuantity, playAnimation, startImageAnimation])

  // Setting state while rendering makes React render again before anything is painted, so the old
  // count doesn't flash up. It ends after one pass, as both numbers are then equal. While the flag
  // is set this is skipped: going from 1 to 2, the badge stays at 1.
  if (!playAnimation && badgeCount !== itemQuantity) setBadgeCount(itemQuantity)

  return (
    <View style={styles.place}>
      {newItemImage ? (
        <Animated.View style={[styles.item, itemImageAnimatedStyle]}>
          <Image source={{ uri: newItemImage }} style={styles.picture} />
        </Animated.View>
      ) : null}
      <Animated.View style={[styles.cart, cartIconAnimatedStyle]}>
        <CustomBottomTabIcon {...icon} />
      </Animated.View>
      {badgeCount > 0 && (
        <Animated.View entering={ZoomIn} style={styles.badge}>
          <Typography variant="CaptionXsStrong" color="ColorTextInvertDefault">
            {badgeCount > 9 ? '9+' : badgeCount}
          </Typography>
        </Animated.View>
      )}
    </View>
  )
}

/**
 * Half of it, plus 1 for the border, centres the item over the cart: the box is 72 wide and moves
 * left by 36. By `zIndex` the item lies behind the cart, and the badge in front of both.
 */
const pictureSize = 70

const styles = StyleSheet.create({
  place: { position: 'relative' },
  item: {
    position: 'absolute',
    bottom: 40,
    left: '50%',
    marginLeft: -pictureSize / 2 - 1,
    zIndex: 1,
    borderWidth: 1,
    borderColor: KuvoV2Light.ColorBorderBaseWeak,
    borderRadius: KuvoV2Light.BorderRadiusRound8,
    boxShadow: `0px 0px 10px ${withAlpha(KuvoV2Light.ColorTextBaseStrong, 0.3)}`,
    pointerEvents: 'none',
  },
  picture: { width: pictureSize, height: pictureSize, borderRadius: KuvoV2Light.BorderRadiusRound8 },
  cart: { zIndex: 20 },
  badge: {
    position: 'absolute',
    top: -7,
    right: -7,
    zIndex: 30,
    width: KuvoV2Light.Size16,
    height: KuvoV2Light.Size16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: KuvoV2Light.BorderRadiusRoundFull,
    backgroundColor: KuvoV2Light.ColorBackgroundPrimaryDefault,
  },
})
