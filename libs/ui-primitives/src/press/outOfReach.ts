import type { ComponentProps } from 'react'
import type { View } from 'react-native'

/** For a view that is only there to be seen: no key and no screen reader gets to what it holds. */
export const outOfReach: ComponentProps<typeof View> = { 'aria-hidden': true }
