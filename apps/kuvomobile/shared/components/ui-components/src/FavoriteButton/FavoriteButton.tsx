import { Button, type ButtonProps, Icon, type IconProps } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated'

interface FavoriteButtonProps extends Omit<ButtonProps, 'children'> {
  /** In a list that uses its rows again, give the button its product’s id as `key`: it pops for a change only. */
  isChecked?: boolean
  isAnimated?: boolean
  iconProps?: Partial<IconProps>
}

export function FavoriteButton({
  isChecked = false,
  isAnimated = true,
  iconProps,
  style,
  ...rest
}: FavoriteButtonProps) {
  const styles = useStyles()
  const fill = useFill(isChecked, isAnimated)
  const heart = { color: 'ColorIconNewDefault', size: 'xs', ...iconProps } as const
  return (
    <Button
      colorScheme="neutral"
      accessibilityLabel="favorite-button"
      aria-selected={isChecked}
      {...rest}
      style={[styles.button, style]}
    >
      <Icon name="heart" {...heart} />
      <Animated.View style={[styles.fill, fill]}>
        <Icon name="heart-filled" {...heart} />
      </Animated.View>
    </Button>
  )
}

const swell = { duration: 250, easing: Easing.in(Easing.quad) }
const settle = { duration: 250, easing: Easing.out(Easing.quad) }

/** How much of the filled heart shows: past its full size and back on each change. */
function useFill(isChecked: boolean, isAnimated: boolean) {
  const level = useSharedValue(isChecked ? 1 : 0)
  const wasDrawn = useRef(false)
  useEffect(() => {
    if (!wasDrawn.current) {
      wasDrawn.current = true
      return
    }
    const target = isChecked ? 1 : 0
    level.set(isAnimated ? withSequence(withTiming(1.25, swell), withTiming(target, settle)) : target)
  }, [isChecked, isAnimated, level])
  return useAnimatedStyle(() => ({ opacity: level.get(), transform: [{ scale: level.get() }] }))
}

const useStyles = makeStyles((theme) => ({
  button: {
    width: theme.Size24,
    height: theme.Size24,
    minHeight: 0,
    paddingHorizontal: 0,
    borderRadius: theme.BorderRadiusRound8,
  },
  fill: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
}))
