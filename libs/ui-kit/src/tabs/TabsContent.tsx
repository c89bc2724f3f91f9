import { motion, useReducedMotion } from '@kuvo/ui-theme'
import { type ReactNode, useLayoutEffect } from 'react'
import { useWindowDimensions } from 'react-native'
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
import { useTabsContext } from './context'

export interface TabsContentProps {
  value: string
  children?: ReactNode
  testID?: string
}

export function TabsContent({ value, ...rest }: TabsContentProps) {
  const { value: current } = useTabsContext()
  return value === current ? <ActivePanel {...rest} /> : null
}

/** Slides in from the side towards which the selection moved; with less motion it only fades in. */
function ActivePanel({ children, testID }: Omit<TabsContentProps, 'value'>) {
  const { direction } = useTabsContext()
  const { width } = useWindowDimensions()
  const isStill = useReducedMotion()
  const start = isStill ? 0 : direction * width
  const offset = useSharedValue(start)
  const opacity = useSharedValue(0)

  useLayoutEffect(() => {
    offset.set(start)
    offset.set(withSpring(0, { duration: 600, dampingRatio: 0.85 }))
    opacity.set(0)
    opacity.set(withTiming(1, { duration: isStill ? motion.duration.fade : 300, reduceMotion: ReduceMotion.Never }))
  }, [start, isStill, offset, opacity])

  const slide = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: offset.get() }],
  }))
  return (
    <Animated.View role="tabpanel" testID={testID} style={slide}>
      {children}
    </Animated.View>
  )
}
