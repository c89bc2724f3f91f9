import { useTheme } from '@kuvo/ui-theme'
import { createContext, type ReactNode, use } from 'react'
import { useAnimatedScrollHandler, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { chipBarAt, expandedTitleOpacityAt, SCROLL_THRESHOLD } from './headerRules'

function useScreen(hideExpandedTitle: boolean) {
  const theme = useTheme()
  const solid = theme.ColorBackgroundBaseDefault
  const weakest = theme.ColorBackgroundBaseWeakest
  const scrollY = useSharedValue(0)
  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(Math.max(0, contentOffset.y)))
  const headerStyle = useAnimatedStyle(() => {
    const isScrolled = scrollY.get() >= SCROLL_THRESHOLD
    return { backgroundColor: isScrolled ? solid : 'transparent', borderBottomWidth: isScrolled ? 1 : 0 }
  })
  const expandedTitleStyle = useAnimatedStyle(() => ({ opacity: expandedTitleOpacityAt(scrollY.get()) }))
  const collapsedTitleStyle = useAnimatedStyle(() => ({ opacity: scrollY.get() >= SCROLL_THRESHOLD ? 1 : 0 }))
  const chipBarStyle = useAnimatedStyle(() => {
    const { translateY, opacity, isScrolled } = chipBarAt(scrollY.get(), hideExpandedTitle)
    return {
      opacity,
      pointerEvents: opacity === 0 ? 'none' : 'auto',
      transform: [{ translateY }],
      backgroundColor: isScrolled ? 'transparent' : weakest,
    }
  })
  return { scrollHandler, headerStyle, expandedTitleStyle, collapsedTitleStyle, chipBarStyle }
}

const ScreenContext = createContext<ReturnType<typeof useScreen> | null>(null)

/** Lets the parts of a page follow its list, beside the screen's own work. */
export function ScreenContextProvider({
  hideExpandedTitle = true,
  children,
}: {
  /** The chips come with the header's ground, not before. */
  hideExpandedTitle?: boolean
  children: ReactNode
}) {
  return <ScreenContext value={useScreen(hideExpandedTitle)}>{children}</ScreenContext>
}

export function useScreenContext() {
  const context = use(ScreenContext)
  if (!context) throw new Error('The parts of a landing page stand inside its ScreenContextProvider')
  return context
}
