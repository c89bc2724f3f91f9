import { SilentIcons } from '@kuvo/ui-kit'
import { chosenState, TouchArea } from '@kuvo/ui-primitives'
import type { ComponentProps, ReactNode } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'

export interface TouchableProps extends Omit<ComponentProps<typeof Pressable>, 'children' | 'style'> {
  /** While pressed. */
  activeOpacity?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** What all rows, tiles and chips here are pressed through; it has no look but a fade under the finger. */
export function Touchable({ activeOpacity = 0.6, style, children, ...rest }: TouchableProps) {
  return (
    <Pressable
      role="button"
      {...rest}
      {...chosenState(rest)}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
    >
      <TouchArea />
      <SilentIcons value>{children}</SilentIcons>
    </Pressable>
  )
}
