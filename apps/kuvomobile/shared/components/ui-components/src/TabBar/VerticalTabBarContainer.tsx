import { Transition } from '@kuvo/ui-components-mobile-legacy'
import { KuvoV1Light } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { NAVBAR_HEIGHT } from '../layout/navbar'

/** The closed menu is a square as high as the bar beside it. */
export const VerticalTabMenuButtonHeight = NAVBAR_HEIGHT

/** A dark menu beside the bar; it opens upwards with `animation={{ height }}` and `animate`. */
export function VerticalTabBarContainer({
  animation = {},
  style,
  ...rest
}: Partial<ComponentProps<typeof Transition>>) {
  return <Transition animation={animation} {...rest} style={[styles.menu, style]} />
}

const styles = StyleSheet.create({
  menu: {
    width: VerticalTabMenuButtonHeight,
    height: VerticalTabMenuButtonHeight,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: KuvoV1Light.Spacing8,
    overflow: 'hidden',
    borderRadius: KuvoV1Light.BorderRadiusRound16,
    backgroundColor: '#333',
  },
})
