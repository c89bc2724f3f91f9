import type { ComponentProps } from 'react'
import type { Pressable } from 'react-native'

type PressableProps = Pick<ComponentProps<typeof Pressable>, 'role' | 'accessibilityRole' | 'aria-selected'>

/** How a reader hears that something which can be pressed is the chosen one. */
export const chosenState = (_: PressableProps): object => ({})
